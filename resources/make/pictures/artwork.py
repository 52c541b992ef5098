"""The larger and the coloured pictures: application icon, about picture, cursors, spectrum types."""

from math import exp, pi, sin

CURVE = "M5 55C14 54 14 12 21 12S27 42 33 42 38 27 43 27 50 54 59 55"

# Name: fill ("", "one" colour or "many"), outline.
SPECTRUM_TYPES = {
    "spectrum_outline_no_fill": ("", True),
    "spectrum_monochrome_fill": ("one", False),
    "spectrum_outline_and_monochrome_fill": ("one", True),
    "spectrum_fill_no_outline": ("many", False),
    "spectrum_outline_and_fill": ("many", True),
}


def gradient(name, stops, direction='x1="0" y1="0" x2="0" y2="1"'):
    colours = "".join(f'<stop offset="{offset}" stop-color="{colour}"/>' for offset, colour in stops)
    return f'<linearGradient id="{name}" {direction}>{colours}</linearGradient>'


def spectrum_type(fill, outline):
    body = gradient("level", ((0, "#e0443c"), (0.35, "#f0a830"), (0.7, "#35a8a0"), (1, "#3a64c8")))
    if fill:
        colour = "#9aa5b8" if fill == "one" else "url(#level)"
        body += f'<path style="fill:{colour};stroke:none" d="{CURVE}z"/>'
    if outline:
        body += f'<path d="{CURVE}"/>'
    return body


COLOUR_FIELD = (
    gradient("hue", ((0, "#e0443c"), (0.25, "#f0b030"), (0.5, "#3cab5e"), (0.75, "#2f8ee0"), (1, "#9a4fd0")),
             'x1="0" y1="0" x2="1" y2="0"')
    + '<rect style="fill:url(#hue)" x="7" y="7" width="50" height="50" rx="7"/>')

# The pencil's point is the hot spot in the top left corner. White edges keep it visible on dark spectrograms.
TRANSCRIBE_CURSOR = """
<path style="fill:#fff;stroke:#fff;stroke-width:3.6" d="M1.6 1.6L9.5 4.2L25 19.7L19.7 25L4.2 9.5Z"/>
<g>
  <path style="fill:#fff;stroke:#1c212b;stroke-width:1.4" d="M.7 .7L9.5 4.2L25 19.7L19.7 25L4.2 9.5Z"/>
  <path style="fill:#1c212b;stroke:none" d="M.7 .7L5.5 2.6L2.6 5.5Z"/>
  <path style="fill:none;stroke:#1c212b;stroke-width:1.4" d="M9.5 4.2L4.2 9.5M21.5 16.2L16.2 21.5"/>
</g>
<g style="stroke-linejoin:round">
  <path style="stroke:#fff;stroke-width:5" d="M24.5 11V3.5l4 2.5M22.5 11.5h.1"/>
  <circle style="fill:#fff;stroke:#fff;stroke-width:2.5" cx="22.3" cy="11.2" r="2.8"/>
  <path style="stroke:#2f8ee0;stroke-width:2" d="M24.5 11V3.5l4 2.5"/>
  <circle style="fill:#2f8ee0;stroke:none" cx="22.3" cy="11.2" r="3"/>
</g>
"""

MOUSE_CURSOR = ('<path style="fill:#fff;stroke:#000;stroke-width:1;stroke-linejoin:miter" '
                'd="M.5 1.2V16.3L4 12.9L6.3 18.2L8.7 17.2L6.4 12H11.2Z"/>')


def overtone_line(number, width, base, spacing, swing, periods, step=2):
    """One partial of a tone with vibrato: its swing grows with its number, as it does in the voice."""
    points = []
    for x in range(0, width + 1, step):
        onset = 1 - exp(-4 * x / width)
        vibrato = swing * onset * sin(2 * pi * periods * x / width)
        points.append(f"{x} {base - number * (spacing + vibrato):.2f}")
    return "M" + "L".join(points)


def application_icon():
    lines = "".join(
        f'<path style="stroke:{colour};stroke-width:{weight};fill:none" '
        f'd="{overtone_line(number, 256, 252, 50, 7, 2)}"/>'
        for number, colour, weight in ((1, "#ffc247", 22), (2, "#ff8a4a", 19), (3, "#ee5a78", 16), (4, "#a65fd0", 13)))
    return (gradient("night", ((0, "#343d50"), (1, "#171c27")))
            + '<clipPath id="tile"><rect x="8" y="8" width="240" height="240" rx="54"/></clipPath>'
            + '<rect style="fill:url(#night);stroke:none" x="8" y="8" width="240" height="240" rx="54"/>'
            + f'<g clip-path="url(#tile)">{lines}</g>')


def about_picture():
    """497 x 314 units. The credits cover the middle: title above it, the voice shows through and below it."""
    colours = ("#ffc247", "#ffa648", "#ff8a4a", "#f7705f", "#ee5a78", "#cc5ca4",
               "#a65fd0", "#8466d8", "#6a6fd8", "#5676d0")
    # Two formants make some partials stronger.
    strengths = (0.95, 0.9, 0.95, 0.75, 0.5, 0.35, 0.45, 0.6, 0.5, 0.3)
    lines = "".join(
        f'<path style="stroke:{colour};stroke-opacity:{strength};stroke-width:{1.2 + 2.6 * strength:.2f};fill:none" '
        f'd="{overtone_line(number + 1, 497, 322, 24, 1.1, 6)}"/>'
        for number, (colour, strength) in enumerate(zip(colours, strengths)))
    return (gradient("night", ((0, "#2c3446"), (1, "#141923")))
            + '<rect style="fill:url(#night);stroke:none" width="497" height="314"/>' + lines
            + f'<svg x="17" y="13" width="38" height="38" viewBox="0 0 256 256">{application_icon()}</svg>'
            + '<text x="65" y="40" style="font-family:URW Gothic;font-size:24px;letter-spacing:.4px;fill:#fff">'
              'Tessaline <tspan style="fill:#ffb347">Video</tspan></text>')
