"""The program's symbols: SVG elements on a field of 64 units, drawn as lines of even weight.

Classes, which the style sheet in draw.py colours: "solid" fills a shape in its line colour, "tint" fills it
faintly, "fine" is a thinner line, "faded" a paler one; "red", "green", "blue" and "amber" are the accents.
Symbols are shown from 16 pixels upwards: lines that shall stay apart keep a distance of 10 units.
"""

from math import cos, pi, sin


def path(data, classes="", transform=""):
    attributes = f' class="{classes}"' if classes else ""
    attributes += f' transform="{transform}"' if transform else ""
    return f'<path{attributes} d="{data}"/>'


def dot(x, y, radius, classes="solid"):
    """A disc whose outer edge is `radius` away from its centre."""
    return f'<circle class="{classes} edgeless" cx="{x}" cy="{y}" r="{radius}"/>'


def ring(x, y, radius, classes=""):
    return f'<circle class="{classes}" cx="{x}" cy="{y}" r="{radius}"/>'


def box(x, y, width, height, radius=3, classes=""):
    return f'<rect class="{classes}" x="{x}" y="{y}" width="{width}" height="{height}" rx="{radius}"/>'


def group(transform, *parts):
    return f'<g transform="{transform}">{"".join(parts)}</g>'


def plus(x, y, arm=8, classes="green"):
    return path(f"M{x - arm} {y}h{2 * arm}M{x} {y - arm}v{2 * arm}", classes)


def cross(x, y, arm=7, classes="red"):
    return path(f"M{x - arm} {y - arm}l{2 * arm} {2 * arm}M{x + arm} {y - arm}l{-2 * arm} {2 * arm}", classes)


def gear():
    teeth, outer, inner = 8, 26, 19
    corners = []
    for tooth in range(teeth):
        for radius, offset in ((inner, -0.29), (outer, -0.17), (outer, 0.17), (inner, 0.29)):
            angle = 2 * pi * (tooth + offset) / teeth
            corners.append(f"{32 + radius * sin(angle):.1f} {32 - radius * cos(angle):.1f}")
    return path("M" + "L".join(corners) + "z") + ring(32, 32, 7.5)


MIRRORED = "matrix(-1 0 0 1 64 0)"
UPSIDE_DOWN = "matrix(1 0 0 -1 0 64)"
HALF_TURN = "rotate(180 32 32)"
# From "frequency to the right" to "frequency upwards": for a level that grows upwards, and for passing time.
LEVEL_TURNED = "matrix(0 -1 -1 0 64 64)"
TIME_TURNED = "matrix(0 1 -1 0 64 0)"

LENS = ring(27, 27, 20) + path("M42 42l14 14")
FLAG = path("M14 57V9") + path("M14 9h34l-8 11 8 11H14", "tint")
THUMB = path("M26 54V31L35 8c5 0 8 3 8 8l-2 11h11a5 5 0 0 1 5 6l-4 18a5 5 0 0 1-5 4H30z", "tint")
TO_MARKER = (path("M10 57V8") + path("M10 8h24l-6 8 6 8H10", "tint")
             + path("M57 43H25M35 32L24 43l11 11", "blue"))
SPEAKER = path("M7 24h9l15-13v42L16 40H7z", "tint")
DISK = path("M8 11a3 3 0 0 1 3-3h33l12 12v33a3 3 0 0 1-3 3H11a3 3 0 0 1-3-3z") + path("M19 55V37h26v18M20 9v12h19V9")
NODE_PATH = path("M18 42L33 22") + ring(14, 48, 7) + ring(38, 16, 7, "tint")
PEAKS = "M7 55L18 11L27 43L35 25L43 48L49 39L57 55"
SPECTRUM = path(PEAKS, "blue tint")
SPECTROGRAM = path("M8 48q6-7 12 0t12 0t12 0t12 0", "blue") + path(
    "M8 32q6-7 12 0t12 0t12 0t12 0M8 16q6-7 12 0t12 0t12 0t12 0")
KEYS = box(7, 13, 50, 38) + path("M24 33v18M40 33v18") + path("M24 14v16M40 14v16", "key")
UNDO = path("M23 8L8 23l15 15M9 23h29a16 16 0 0 1 0 32H20")
NOTE = ('<ellipse class="solid edgeless" cx="20" cy="48" rx="12" ry="9.5" transform="rotate(-22 20 48)"/>'
        + path("M29 46V8c2 11 19 11 16 27"))
WINDOW = box(7, 10, 50, 44, 4)

SYMBOLS = {
    # Files and editing
    "new": path("M13 10a3 3 0 0 1 3-3h20l15 15v32a3 3 0 0 1-3 3H16a3 3 0 0 1-3-3z") + path("M35 8v15h15"),
    "open": path("M7 50V15a3 3 0 0 1 3-3h13l7 8h20a3 3 0 0 1 3 3v6") + path("M7 52l9-23h42l-9 23z", "tint"),
    "save": DISK,
    "save-all": path("M20 7h25l12 12v25") + group(
        "translate(-1.5 13.5) scale(.78)", DISK.replace("<path", '<path style="stroke-width:6.4"')),
    "cut": path("M18 8l23 33M46 8L23 41") + ring(17, 48, 8.5) + ring(47, 48, 8.5),
    "copy": path("M43 15V10a3 3 0 0 0-3-3H11a3 3 0 0 0-3 3v32a3 3 0 0 0 3 3h5") + box(21, 20, 35, 37, 3, "tint"),
    "paste": path("M21 12h-7a3 3 0 0 0-3 3v39a3 3 0 0 0 3 3h36a3 3 0 0 0 3-3V15a3 3 0 0 0-3-3h-7")
             + box(22, 7, 20, 11, 3, "solid") + path("M22 33h20M22 44h13"),
    "delete": path("M8 17h48M24 16V8h16v8") + path("M14 18l3 36a3 3 0 0 0 3 3h24a3 3 0 0 0 3-3l3-36M27 29v16M37 29v16"),
    "undo": UNDO,
    "redo": group(MIRRORED, UNDO),

    # Views and windows
    "spectrogram": group(TIME_TURNED, group("matrix(0 -1 1 0 0 64)", SPECTROGRAM)),
    "spectrogram-across": group(TIME_TURNED, SPECTROGRAM),
    "spectrum": SPECTRUM,
    "spectrum-upright": group(LEVEL_TURNED, SPECTRUM),
    "gear": gear(),
    "zoom-in": LENS + path("M18 27h18M27 18v18"),
    "zoom-out": LENS + path("M18 27h18"),
    "zoom-selection": LENS + box(20.5, 19.5, 13, 15, 1, "solid blue"),
    "zoom-all": LENS + path("M16 27h22M21 21l-6 6 6 6M33 21l6 6-6 6", "fine"),
    "tile-stacked": WINDOW + path("M7 32h50"),
    "tile-beside": WINDOW + path("M32 10v44"),
    "maximise": WINDOW + path("M8 16h48", "thick"),
    "second-window": path("M14 45H10a3 3 0 0 1-3-3V11a3 3 0 0 1 3-3h32a3 3 0 0 1 3 3v4")
                     + box(21, 23, 36, 33, 3, "tint") + path("M22 28h34", "thick"),
    "lock": box(11, 28, 42, 29, 4, "tint") + path("M20 27v-7a12 12 0 0 1 24 0v7") + dot(32, 42, 5),

    # Help, notes, loop
    "help": ring(32, 32, 25, "blue") + path("M23.5 25.5a8.5 8.5 0 1 1 12 7.8c-2.5 1.2-3.5 2.7-3.5 5.2", "blue")
            + dot(32, 47.5, 3.8, "solid blue"),
    "staff": path("M6 12h52M6 22h52M6 32h52M6 42h52M6 52h52", "fine")
             + '<ellipse class="solid blue edgeless" cx="28" cy="42" rx="9.5" ry="7.5" transform="rotate(-20 28 42)"/>'
             + path("M35 40V9", "blue"),
    "transcribe": path("M45 8l11 11-28 28-14 3 3-14z", "tint") + path("M37 16l11 11")
                  + dot(45, 54, 6, "solid blue") + path("M49 53V37l8 4", "blue fine"),
    "loop": "".join(group(turn, path("M9 33v-5a13 13 0 0 1 13-13h32M45 6l9 9-9 9")) for turn in ("", HALF_TURN)),

    # Markers
    "marker": FLAG,
    "marker-add": FLAG + plus(46, 47, 9),
    "marker-delete": FLAG + cross(46, 48, 8),
    "marker-previous": TO_MARKER,
    "marker-next": group(MIRRORED, TO_MARKER),
    "marker-range": box(12, 19, 40, 18, 0, "solid blue edgeless") + path("M12 8v48M52 8v48"),
    "marker-auto": FLAG + dot(46, 48, 10, "solid red"),
    "thumb-up": box(7, 29, 9, 27, 2, "solid green") + THUMB,
    "thumb-down": group(UPSIDE_DOWN, box(7, 29, 9, 27, 2, "solid red") + THUMB),

    # Transport
    "play": path("M17 10v44l35-22z", "solid green"),
    "stop": box(14, 14, 36, 36, 2, "solid"),
    "record": dot(32, 32, 22, "solid red"),
    "to-start": path("M11 11v42", "thick") + path("M52 13v38L24 32z", "solid"),
    "to-end": group(MIRRORED, path("M11 11v42", "thick") + path("M52 13v38L24 32z", "solid")),
    "camera": box(6, 16, 35, 32, 5, "tint") + path("M41 29l16-9v24l-16-9"),

    # Vowel chart
    "node-add": NODE_PATH + plus(47, 46, 9),
    "node-delete": NODE_PATH + cross(47, 47, 8),
    "node-delete-none": '<g class="faded">' + NODE_PATH + cross(47, 47, 8, "") + "</g>",
    "rulers-delete": path("M8 14h48M8 31h20M8 48h20") + cross(46, 41, 10),
    "matrix": "".join(dot(x, y, 7, "solid blue" if (x, y) in ((32, 14), (50, 32), (14, 50)) else "solid")
                      for x in (14, 32, 50) for y in (14, 32, 50)),

    # Overtone sliders
    "speaker": SPEAKER + path("M41 23a13 13 0 0 1 0 18M49 13a27 27 0 0 1 0 38"),
    "speaker-off": SPEAKER + cross(49, 32, 8),
    "sliders": path("M14 8v48M32 8v48M50 8v48") + box(8, 34, 12, 9, 2, "solid blue edgeless")
               + box(26, 16, 12, 9, 2, "solid blue edgeless") + box(44, 27, 12, 9, 2, "solid blue edgeless"),
    "pin": path("M21 8h22M25 8v18l-10 12h34L39 26V8", "") + path("M32 39v18"),
    "note": NOTE,
    "hertz": path("M8 12v40M30 12v40M8 32h22M39 29h17L39 52h17"),
    "sharp": path("M24 12v45M40 7v45") + path("M12 27l40-9M12 46l40-9", "thick"),
    "transparent": box(7, 7, 33, 33, 3) + box(24, 24, 33, 33, 3, "blue veil"),
    "note-lines": box(7, 8, 19, 48, 2) + path("M8 24h8M8 40h8", "key") + path("M26 16h31M26 32h31M26 48h31", "blue"),
    "snap": path("M9 9h13v23a10 10 0 0 0 20 0V9h13v23a23 23 0 0 1-46 0z")
            + path("M9 9h13v9H9zM42 9h13v9H42z", "solid red"),

    # Scales and levels
    "linear": path("M9 8v47h48") + path("M19 45L52 12", "blue"),
    "logarithmic": path("M9 8v47h48") + path("M19 45C21 24 32 14 54 13", "blue"),
    "keys-across": KEYS,
    "keys-upright": group("rotate(-90 32 32)", KEYS),
    "brightness": ring(32, 32, 11, "amber tint") + "".join(
        path("M32 7v5", "amber", f"rotate({45 * ray} 32 32)") for ray in range(8)),
    "contrast": ring(32, 32, 24) + path("M32 8a24 24 0 0 1 0 48z", "solid"),
    "microphone": box(22, 6, 20, 33, 10, "tint") + path("M11 29v1a21 21 0 0 0 42 0v-1M32 51v7M22 58h20"),

    # Only on the pages of the options dialog
    "waveform": path("M8 27v10M18 18v28M28 8v48M38 21v22M48 14v36M57 28v8"),
    "palette": path("M32 7a25 25 0 1 0 0 50c5 0 7-4 5-8s0-8 5-8h7a8 8 0 0 0 8-8C57 18 46 7 32 7z")
               + dot(19, 33, 4.5) + dot(26, 20, 4.5) + dot(41, 21, 4.5),
    "pointer": path("M14 8l39 19-17 5-7 17z", "tint") + path("M37 33l16 20"),
    "keyboard": box(6, 15, 52, 34, 4) + path("M17 26h.1M27 26h.1M37 26h.1M47 26h.1M22 38h20", "thick"),
    "fonts": path("M7 51L21 13l14 38M12 39h18") + ring(47, 41, 9) + path("M56 31v20"),

    # Single pictures
    "swap": path("M8 22h47M44 11l11 11-11 11") + group(HALF_TURN, path("M8 22h47M44 11l11 11-11 11")),
    "float": path("M17 44H9V9h35v8", "thick") + path("M21 21h34v34H21z", "thick"),
    "preview": ring(32, 32, 25) + path("M26 21v22l17-11z", "solid green"),
}

STRIPS = {
    "hiresEdit": ["new", "open", "save", "cut", "copy", "paste", "delete", "undo", "redo"],
    "hiresMainframe": ["spectrogram", "spectrum-upright", "gear", "zoom-in", "zoom-out", "zoom-selection", "zoom-all",
                       "tile-stacked", "tile-beside", "maximise", "second-window", "lock", None, None,
                       "spectrogram-across", "spectrum"],
    "hiresMenuImages": [None, "help", None, None, "save-all", None, "staff", None, "transcribe", "loop"],
    "hiresMarkersWide": ["marker-add", "thumb-up", "thumb-down", "marker-delete", "marker-previous", "marker-next"],
    "hiresMarkerTypeFilter": ["marker-range", "marker", "marker-auto"],
    "hiresTransportVideo": ["to-start", "play", "stop", "record", "to-end", "camera"],
    "hiresTransportVowelChart": ["play", "stop", "record", "node-add", "node-delete-none", "node-delete",
                                 None, "rulers-delete", "matrix"],
    "hiresSliders": ["speaker", "speaker-off", "pin", "sliders", "note", "hertz", "sharp", "transparent",
                     "note-lines", "snap"],
    "hiresScale": ["linear", "logarithmic", "keys-upright", "keys-across"],
    "hiresCalibration": [None, "brightness", "contrast"],
    "microphone": ["microphone"],
}

OPTION_PAGES = {
    "record_opt": "microphone", "playback_opt": "speaker", "analyzer_opt": "waveform", "analyzer_view": "spectrogram",
    "colorscheme": "palette", "scale": "keys-across", "notes": "note", "ambitus": "staff", "navigation": "pointer",
    "keyboard": "keyboard", "fonts": "fonts", "advanced_settings": "gear",
}
