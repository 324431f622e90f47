"""Makes the client's fonts and the table of its icons.

Needs fontTools and Brotli (`apt-get install python3-fonttools python3-brotli`); run it from the
repository's root after a change of icons.json. What it makes is committed.
"""

import json
import re
from copy import deepcopy
from pathlib import Path

from fontTools.fontBuilder import FontBuilder
from fontTools.misc.transform import Transform
from fontTools.pens.transformPen import TransformPen
from fontTools.pens.ttGlyphPen import TTGlyphPen
from fontTools.subset import Options, Subsetter
from fontTools.ttLib import TTFont
from fontTools.ttLib.tables._g_l_y_f import GlyphCoordinates

from riyal import HEIGHT as RIYAL_HEIGHT
from riyal import WIDTH as RIYAL_WIDTH
from riyal import riyal

PACKAGES = Path("node_modules")
PHONE = Path("src/assets/fonts")
BROWSER = Path("public/fonts")

RIYAL_SIGN = 0x65020
LATIN = [*range(0x20, 0x180), *range(0x2000, 0x2070), 0x20AC, 0x2122, 0x2212, 0x2248, 0x2264, 0x2265, RIYAL_SIGN]
ARABIC = [*range(0x600, 0x700), *range(0x750, 0x780), *range(0xFB50, 0xFE00), *range(0xFE70, 0xFEFF)]

# The family's own weights lie unevenly: its regular is nearly as dark as its medium, and titles would
# not stand out. So ours lie between its drawings, given as weight and stroke of the riyal sign.
FACES = {"Light": (300, 96), "Regular": (360, 112), "Medium": (465, 136), "SemiBold": (570, 160)}
DRAWN = {300: "300Light", 400: "400Regular", 500: "500Medium", 600: "600SemiBold"}


def load(file):
    """Without the time of the build in it, so that the same drawings give the same file."""
    return TTFont(PACKAGES / file, recalcTimestamp=False)


def load_drawn(weight):
    return load(f"@expo-google-fonts/readex-pro/{DRAWN[weight]}/ReadexPro_{DRAWN[weight]}.ttf")


def load_weight(weight):
    """The face between two drawn ones; their outlines have the same points."""
    below = weight // 100 * 100
    font = load_drawn(below)
    if weight == below:
        return font
    darker, share = load_drawn(below + 100), (weight - below) / 100

    def between(first, second):
        return round(first + (second - first) * share)

    for name in font.getGlyphOrder():
        glyph, other = font["glyf"][name], darker["glyf"][name]
        if glyph.isComposite():
            for part, target in zip(glyph.components, other.components):
                part.x, part.y = between(part.x, target.x), between(part.y, target.y)
        elif glyph.numberOfContours > 0:
            points = zip(glyph.coordinates, other.coordinates)
            glyph.coordinates = GlyphCoordinates([(between(a[0], b[0]), between(a[1], b[1])) for a, b in points])
        pairs = zip(font["hmtx"][name], darker["hmtx"][name])
        font["hmtx"][name] = tuple(between(a, b) for a, b in pairs)
    for name in font.getGlyphOrder():
        font["glyf"][name].recalcBounds(font["glyf"])
    return font


def draw_riyal(pen, stroke, height, left, bottom):
    scale = height / RIYAL_HEIGHT
    for contour in riyal(stroke):
        points = [(round(left + x * scale), round(bottom + height - y * scale)) for x, y in contour]
        pen.moveTo(points[0])
        for point in points[1:]:
            pen.lineTo(point)
        pen.closePath()


def add_riyal(font, stroke):
    pen = TTGlyphPen(None)
    draw_riyal(pen, stroke, 700, 40, 0)
    width = round(80 + RIYAL_WIDTH * 700 / RIYAL_HEIGHT)
    add_glyph(font, "riyalsign", pen.glyph(), width, RIYAL_SIGN)


def add_glyph(font, name, glyph, width, code):
    font.setGlyphOrder([*font.getGlyphOrder(), name])
    font["glyf"].glyphs[name] = glyph
    glyph.recalcBounds(font["glyf"])
    font["hmtx"][name] = (width, getattr(glyph, "xMin", 0))
    map_code(font, name, code)


def map_code(font, name, code):
    for table in font["cmap"].tables:
        if table.isUnicode() and (code <= 0xFFFF or table.format == 12):
            table.cmap[code] = name


def cover_all_planes(font):
    tables = font["cmap"].tables
    if any(table.format == 12 for table in tables):
        return
    wide = deepcopy(next(table for table in tables if table.format == 4 and table.platformID == 3))
    cls = type(wide).__mro__[1].getSubtableClass(12)
    full = cls(12)
    full.platformID, full.platEncID, full.language = 3, 10, 0
    full.format, full.reserved, full.length, full.nGroups = 12, 0, 0, 0
    full.cmap = dict(wide.cmap)
    tables.append(full)


def align_digits(font):
    """Digits of one width, so that a running clock doesn't move the text around it. They are copies,
    because kerning would pull the originals together again."""
    glyphs, cmap = font["glyf"], font.getBestCmap()
    for digits in ("0123456789", "٠١٢٣٤٥٦٧٨٩"):
        names = [cmap[ord(digit)] for digit in digits]
        width = round(sorted(font["hmtx"][name][0] for name in names)[-3])
        for digit, name in zip(digits, names):
            pen = TTGlyphPen(None)
            shift = (width - font["hmtx"][name][0]) / 2
            font.getGlyphSet()[name].draw(TransformPen(pen, Transform(1, 0, 0, 1, round(shift), 0)))
            add_glyph(font, f"{name}.clock", pen.glyph(), width, ord(digit))


def subset(font, codes):
    options = Options(layout_features=["*"], name_IDs=[0, 1, 2, 4, 6, 13, 14], notdef_outline=True, hinting=False)
    options.drop_tables += ["DSIG", "meta", "STAT"]
    subsetter = Subsetter(options)
    subsetter.populate(unicodes=codes)
    subsetter.subset(font)
    return font


def center_in_line(font):
    """Puts capitals and digits in the middle of a line, as browsers round it. The line holds the dots
    below a last Arabic letter: a field cuts what reaches out of it, and one name reads like another."""
    font["hhea"].ascent = font["OS/2"].sTypoAscender = 1219
    font["hhea"].descent = font["OS/2"].sTypoDescender = -490
    font["hhea"].lineGap = font["OS/2"].sTypoLineGap = 0


def rename(font, family, style):
    """The licence keeps a changed font from passing for the original."""
    for name_id, text in ((1, f"{family} {style}"), (4, f"{family} {style}"), (6, f"{family}-{style}".replace(" ", ""))):
        font["name"].setName(text, name_id, 3, 1, 0x409)


def save(font, name):
    font.save(PHONE / f"{name}.ttf")
    font.flavor = "woff2"
    font.save(BROWSER / f"{name}.woff2")


def build_texts():
    for style, (weight, stroke) in FACES.items():
        font = load_weight(weight)
        cover_all_planes(font)
        align_digits(font)
        add_riyal(font, stroke)
        center_in_line(font)
        rename(font, "Kelvo Text", style)
        save(subset(font, LATIN + ARABIC), f"Text-{style}")


def build_fallback_texts():
    for style, folder in {"Regular": "400Regular", "Medium": "500Medium", "SemiBold": "600SemiBold", "Bold": "700Bold"}.items():
        font = load(f"@expo-google-fonts/onest/{folder}/Onest_{folder}.ttf")
        save(subset(font, LATIN), f"Onest-{style}")


STYLES = {"Duotone": "d", "Solid": "s", "Brands": "b", "Custom": "c"}
SOURCES = {"r": "regular/Phosphor", "d": "duotone/Phosphor-Duotone", "s": "fill/Phosphor-Fill", "b": "fill/Phosphor-Fill", "c": "regular/Phosphor", "bold": "bold/Phosphor-Bold"}
EM = 1024


class Glyphs:
    """The drawings of one style, found by name."""

    def __init__(self, source):
        folder = PACKAGES / "@phosphor-icons/web/src" / source.split("/")[0]
        self.font = load(f"@phosphor-icons/web/src/{source}.ttf")
        self.set = self.font.getGlyphSet()
        self.cmap = self.font.getBestCmap()
        self.codes = {}
        for icon in json.loads((folder / "selection.json").read_text())["icons"]:
            for name in re.split(r",\s*", icon["properties"]["name"]):
                name = re.sub(r"-(duotone|fill|bold)$", "", name)
                self.codes[name] = icon["properties"].get("codes") or [icon["properties"]["code"]]

    def draw(self, pen, name, layer, transform):
        code = self.codes[name][layer]
        self.set[self.cmap[code]].draw(TransformPen(pen, transform))


def get_transform(part, middle):
    """Around the middle of the picture."""
    transform = Transform().translate(EM / 2, middle - part.get("down", 0) * EM)
    transform = transform.rotate(part.get("turn", 0) * 3.14159265 / 180)
    scale = part.get("scale", 1)
    return transform.scale(-scale if part.get("mirror") else scale, scale).translate(-EM / 2, -middle)


def build_icons():
    icons = json.loads(Path("scripts/fonts/icons.json").read_text())
    sources = {key: Glyphs(source) for key, source in SOURCES.items()}
    ascent, descent = (getattr(sources["r"].font["hhea"], side) for side in ("ascent", "descent"))
    middle = (ascent + descent) / 2
    glyphs, cmap, texts = {".notdef": TTGlyphPen(None).glyph()}, {}, {}
    for name, parts in icons.items():
        style = next((key for suffix, key in STYLES.items() if name.endswith(suffix)), "r")
        texts[name] = style
        # The strongly drawn layer comes first in our texts and last in the source.
        for layer in (1, 0) if style == "d" else (0,):
            pen = TTGlyphPen(None)
            if parts == "riyal":
                draw_riyal(pen, 118, 800, (EM - 800 * RIYAL_WIDTH / RIYAL_HEIGHT) / 2, middle - 400)
            else:
                for index, part in enumerate([parts] if isinstance(parts, str) else parts):
                    part = {"glyph": part} if isinstance(part, str) else part
                    if index > 0 and style == "d" and layer == 0:
                        continue
                    sources[part.get("source", style)].draw(pen, part["glyph"], layer, get_transform(part, middle))
            code = 0xE000 + len(cmap)
            glyphs[f"u{code:X}"] = pen.glyph()
            cmap[code] = f"u{code:X}"
            texts[name] += f"\\u{code:x}"
    builder = FontBuilder(EM, isTTF=True)
    builder.font.recalcTimestamp = False
    builder.updateHead(created=0, modified=0)
    builder.setupGlyphOrder(list(glyphs))
    builder.setupCharacterMap(cmap)
    builder.setupGlyf(glyphs)
    builder.setupHorizontalMetrics({name: (EM, getattr(glyph, "xMin", 0)) for name, glyph in builder.font["glyf"].glyphs.items()})
    builder.setupHorizontalHeader(ascent=ascent, descent=descent)
    builder.setupOS2(sTypoAscender=ascent, sTypoDescender=descent, sTypoLineGap=0, usWinAscent=ascent, usWinDescent=-descent)
    builder.setupNameTable({"familyName": "Kelvo Icons", "styleName": "Regular", "psName": "KelvoIcons-Regular"})
    builder.setupPost(keepGlyphNames=False)
    save(builder.font, "Icons")
    write_icon_table(texts)


def write_icon_table(texts):
    rows = "".join(f"  {name}: '{text}',\n" for name, text in texts.items())
    Path("src/design-system/Icon/IconEnum.ts").write_text(
        "/** Made by scripts/fonts/build.py. Key of the style, then one glyph (two for two-tone icons). */\n"
        f"export const IconEnum = {{\n{rows}}} as const;\n"
    )


if __name__ == "__main__":
    for folder in (PHONE, BROWSER):
        folder.mkdir(parents=True, exist_ok=True)
    build_texts()
    build_fallback_texts()
    build_icons()
