#!/usr/bin/python3
"""Draws the program's pictures into resources/images, where they are kept: a build needs none of this.

Needs the Debian packages librsvg2-bin, ffmpeg and fonts-urw-base35.
"""

import subprocess
import tempfile
from pathlib import Path

import artwork
from symbols import OPTION_PAGES, STRIPS, SYMBOLS

IMAGES = Path(__file__).resolve().parents[2] / "images"
FIELD = 64

# Legible on light and on dark toolbars alike.
TOOLBAR = {"ink": "#727d91", "red": "#e0443c", "green": "#2fa35c", "blue": "#2f8ee0", "amber": "#e09a1a"}


def one_colour(colour):
    return dict.fromkeys(TOOLBAR, colour)


def style_sheet(colours):
    accents = "".join(f".{name}{{stroke:{colour}}}.solid.{name},.tint.{name},.veil.{name}{{fill:{colour}}}"
                      for name, colour in colours.items())
    ink = colours["ink"]
    return (f"path,circle,rect,ellipse{{fill:none;stroke:{ink};stroke-width:5;"
            "stroke-linecap:round;stroke-linejoin:round}"
            f".solid{{fill:{ink}}}.tint{{fill:{ink};fill-opacity:.18}}.veil{{fill-opacity:.35}}"
            f"{accents}"
            ".edgeless{stroke:none}.fine{stroke-width:4}.thick{stroke-width:7.5}"
            ".key{stroke-width:9;stroke-linecap:butt}.faded{opacity:.45}")


def svg(width, height, body, colours, pixel_height=None):
    scale = (pixel_height or height) / height
    return (f'<svg xmlns="http://www.w3.org/2000/svg" width="{width * scale:g}" height="{height * scale:g}" '
            f'viewBox="0 0 {width} {height}"><style>{style_sheet(colours)}</style>{body}</svg>')


def write_png(name, source):
    subprocess.run(["rsvg-convert", "-o", IMAGES / name], input=source.encode(), check=True)


def draw_strip(name, tiles):
    body = "".join(f'<g transform="translate({FIELD * index} 0)">{SYMBOLS[tile]}</g>'
                   for index, tile in enumerate(tiles) if tile)
    write_png(f"{name}@2x.png", svg(FIELD * len(tiles), FIELD, body, TOOLBAR))


def draw_symbol(name, symbol, colours=None, pixels=FIELD):
    write_png(name, svg(FIELD, FIELD, SYMBOLS[symbol], colours or TOOLBAR, pixels))


def draw_about_picture():
    with tempfile.TemporaryDirectory() as folder:
        source = Path(folder) / "about.png"
        subprocess.run(["rsvg-convert", "-o", source], check=True,
                       input=svg(497, 314, artwork.about_picture(), TOOLBAR, 628).encode())
        subprocess.run(["ffmpeg", "-v", "error", "-y", "-i", source, "-pix_fmt", "yuvj444p", "-q:v", "2",
                        "-update", "1", IMAGES / "tsl-dlg@2x.jpg"], check=True)


def main():
    IMAGES.mkdir(exist_ok=True)
    for name, tiles in STRIPS.items():
        draw_strip(name, tiles)
    for name, symbol in OPTION_PAGES.items():
        draw_symbol(f"icohd_{name}_512@2x.png", symbol, one_colour("#cbd0d9"), 2 * FIELD)
        draw_symbol(f"icohd_{name}_512_h@2x.png", symbol, one_colour("#ffffff"), 2 * FIELD)
    draw_symbol("swap@2x.png", "swap")
    draw_symbol("icohd_previewPlayback@2x.png", "preview")
    draw_symbol("dockdock-32.png", "float", pixels=32)
    for name, kind in artwork.SPECTRUM_TYPES.items():
        write_png(f"{name}@2x.png", svg(FIELD, FIELD, artwork.spectrum_type(*kind), TOOLBAR))
    write_png("custom-color.png", svg(FIELD, FIELD, artwork.COLOUR_FIELD, TOOLBAR))
    write_png("transcribecursor32.png", svg(32, 32, artwork.TRANSCRIBE_CURSOR, TOOLBAR))
    write_png("WindowsMouseCursor.png", svg(12, 19, artwork.MOUSE_CURSOR, TOOLBAR, 4 * 19))
    write_png("tessaline-video.png", svg(256, 256, artwork.application_icon(), TOOLBAR))
    draw_about_picture()


if __name__ == "__main__":
    main()
