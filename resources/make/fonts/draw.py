#!/usr/bin/python3
"""Makes the program's two fonts in resources/fonts, where they are kept: a build needs none of this.

TessalineMusic.ttf holds a sharp (U+F023) and a flat (U+F062), centred on the baseline.
TessalineAccidentals.ttf is DejaVu Sans, cut down to the letters of the program's languages, with accidentals
of its own that stay legible at 9 points.

Needs the Debian packages python3-fonttools and fonts-dejavu-core.
"""

from pathlib import Path

from fontTools import subset
from fontTools.fontBuilder import FontBuilder
from fontTools.pens.ttGlyphPen import TTGlyphPen
from fontTools.ttLib import TTFont

FONTS = Path(__file__).resolve().parents[2] / "fonts"
DEJAVU = "/usr/share/fonts/truetype/dejavu/DejaVuSans.ttf"
KEPT_CHARACTERS = [*range(0x20, 0x7F), *range(0xA0, 0x180), *range(0x391, 0x3CA), *range(0x2010, 0x2027), 0x2030,
                   0x20AC, *range(0x2190, 0x2196), 0x2212, 0x221E, 0x2248, 0x2260, 0x2264, 0x2265,
                   0x266D, 0x266E, 0x266F]


def contour(pen, points):
    """Corners are (x, y), controls of a quadratic curve (x, y, "curve"). Clockwise fills."""
    pen.moveTo(points[0])
    controls = []
    for point in points[1:]:
        if len(point) == 3:
            controls.append(point[:2])
        elif controls:
            pen.qCurveTo(*controls, point)
            controls = []
        else:
            pen.lineTo(point)
    if controls:
        pen.qCurveTo(*controls, points[0])
    pen.closePath()


def glyph(*contours):
    pen = TTGlyphPen(None)
    for points in contours:
        contour(pen, points)
    return pen.glyph()


def bar(left, right, bottom, top, rise=0):
    return [(left, bottom), (left, top), (right, top + rise), (right, bottom + rise)]


def sharp(width, height, stem, beam, rise, bottom=0):
    """Two upright stems and two rising beams. Upper and lower half are the same."""
    inset = round(width * 0.24)
    # The right stem stands higher by as much as the beams rise between the stems.
    lift = round(rise * (width - 2 * inset - stem) / width)
    third = height * 0.31
    beams = [round(bottom + height / 2 + side * (third / 2 + beam / 4) - beam / 2 - rise / 2) for side in (-1, 1)]
    return glyph(bar(inset, inset + stem, bottom, bottom + height - lift),
                 bar(width - inset - stem, width - inset, bottom + lift, bottom + height),
                 *(bar(0, width, level, level + beam, rise) for level in beams))


def natural(width, height, stem, beam, rise, bottom=0):
    third = height * 0.31
    beams = [round(bottom + height / 2 + side * (third / 2 + beam / 4) - beam / 2 - rise / 2) for side in (-1, 1)]
    return glyph(bar(0, stem, beams[0], bottom + height), bar(width - stem, width, bottom, beams[1] + beam + rise),
                 *(bar(0, width, level, level + beam, rise) for level in beams))


def flat(width, height, stem, weight, bottom=0):
    """A stem with a bowl that ends in a point. `weight` is the bowl's thickness at its right side."""
    bowl = round(height * 0.52)
    shoulder = round(bowl * 0.76)

    def at(x, y):
        return round(x), round(bottom + y)

    def bend(x, y):
        return (*at(x, y), "curve")

    thin = weight * 0.6
    return glyph(
        [at(0, 0), at(0, height), at(stem, height), at(stem, shoulder),
         bend(stem + (width - stem) * 0.25, bowl), at(stem + (width - stem) * 0.55, bowl),
         bend(width, bowl), at(width, bowl * 0.64), bend(width, bowl * 0.3), at(0, 0)],
        [at(stem, bowl * 0.17 + thin * 0.5), bend(width - weight, bowl * 0.42), at(width - weight, bowl * 0.64),
         bend(width - weight, bowl - thin), at(stem + (width - stem) * 0.45, bowl - thin),
         bend(stem + (width - stem) * 0.2, bowl - thin), at(stem, shoulder - thin * 1.3)])


def make_music_font():
    builder = FontBuilder(1000, isTTF=True)
    builder.setupGlyphOrder([".notdef", "space", "sharp", "flat"])
    builder.setupCharacterMap({0x20: "space", 0xF023: "sharp", 0xF062: "flat"})
    empty = TTGlyphPen(None).glyph()
    builder.setupGlyf({
        ".notdef": glyph(bar(0, 300, -150, 150), [(30, -120), (270, -120), (270, 120), (30, 120)]),
        "space": empty,
        "sharp": sharp(width=200, height=490, stem=26, beam=62, rise=48, bottom=-245),
        "flat": flat(width=165, height=480, stem=26, weight=54, bottom=-215)})
    builder.setupHorizontalMetrics({".notdef": (300, 0), "space": (250, 0), "sharp": (200, 0), "flat": (165, 0)})
    builder.setupHorizontalHeader(ascent=500, descent=-500)
    builder.setupNameTable({"familyName": "Tessaline Music", "styleName": "Regular", "version": "Version 1.0",
                            "uniqueFontIdentifier": "TessalineMusic-1", "fullName": "Tessaline Music",
                            "psName": "TessalineMusic-Regular"})
    builder.setupOS2(sTypoAscender=500, sTypoDescender=-500, usWinAscent=500, usWinDescent=500, fsType=0)
    builder.setupPost()
    builder.font["head"].created = builder.font["head"].modified = 0
    builder.font.recalcTimestamp = False
    builder.save(FONTS / "TessalineMusic.ttf")


def make_text_font():
    font = TTFont(DEJAVU, recalcTimestamp=False)
    options = subset.Options(hinting=True, layout_features=["kern", "mark", "ccmp"],
                             name_IDs=[0, 1, 2, 3, 4, 5, 6, 13, 14], notdef_outline=True, drop_tables=["FFTM", "MATH"])
    subsetter = subset.Subsetter(options)
    subsetter.populate(unicodes=KEPT_CHARACTERS)
    subsetter.subset(font)

    # As tall as the capitals with a little over, upright parts as heavy as those of the letters.
    characters = font.getBestCmap()
    drawn = {0x266F: (sharp(width=980, height=1740, stem=130, beam=190, rise=150, bottom=-120), 980),
             0x266E: (natural(width=560, height=1740, stem=130, beam=190, rise=110, bottom=-120), 560),
             0x266D: (flat(width=640, height=1620, stem=150, weight=180, bottom=0), 640)}
    side = 150
    for character, (outline, width) in drawn.items():
        name = characters[character]
        outline.coordinates.translate((side, 0))
        outline.recalcBounds(font["glyf"])
        font["glyf"][name] = outline
        font["hmtx"][name] = (width + 2 * side, side)

    names = {1: "Tessaline Accidentals", 3: "TessalineAccidentals-1", 4: "Tessaline Accidentals",
             6: "TessalineAccidentals-Regular"}
    for record in list(font["name"].names):
        if record.nameID in names:
            record.string = names[record.nameID]
    font.save(FONTS / "TessalineAccidentals.ttf")


if __name__ == "__main__":
    FONTS.mkdir(exist_ok=True)
    make_music_font()
    make_text_font()
