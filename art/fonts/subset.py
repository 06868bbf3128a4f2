"""Reduces a font of the Noto Sans CJK collection to the characters that the game needs.

    subset.py COLLECTION FAMILY CHARACTERS OUTPUT      FAMILY e.g. "Noto Sans CJK SC Black", CHARACTERS: sc, jp or kr

Keeps only the outlines, as TrueType curves, because the game uses neither hinting nor glyph substitution.
"""
import sys
from fontTools import subset
from fontTools.pens.cu2quPen import Cu2QuPen
from fontTools.pens.ttGlyphPen import TTGlyphPen
from fontTools.ttLib import TTCollection, newTable


def decodable(codec, leads, trails):
    """All characters of a two-byte code page in the given ranges."""
    return [c for a in leads for b in trails for c in bytes((a, b)).decode(codec, 'ignore')]


HIGH = range(0xA1, 0xFF)
COMMON = ([chr(c) for c in range(0x20, 0x7F)] + [chr(c) for c in range(0xA0, 0x180)]
          + list('–—‘’“”„…•‹›€™−×÷≈≤≥←↑→↓■□▲△▼▽◆◇○◎●★☆♥♪♫✓✕')
          + [chr(c) for c in (*range(0x3000, 0x3020), *range(0xFF01, 0xFFEF))])
KANA = [chr(c) for c in range(0x3041, 0x3100)]
SETS = {
    # all of GB 2312, and the 5,401 most common traditional characters
    'sc': lambda: [*decodable('gb2312', HIGH, HIGH), *decodable('big5', range(0xA4, 0xC7), [*range(0x40, 0x7F), *HIGH])],
    # all of JIS X 0208: both levels of kanji
    'jp': lambda: decodable('euc_jp', range(0xA1, 0xF5), HIGH),
    # KS X 1001: the 2,350 common syllables and the single letters, without hanja
    'kr': lambda: decodable('euc_kr', range(0xA1, 0xC9), HIGH) + [chr(c) for c in range(0x3131, 0x318F)],
}


def to_truetype(font, tolerance=1):
    """Converts cubic outlines to quadratic ones, with an error of at most a thousandth of the font size."""
    shapes, order = font.getGlyphSet(), font.getGlyphOrder()
    font['loca'], font['glyf'] = newTable('loca'), newTable('glyf')
    font['glyf'].glyphOrder, font['glyf'].glyphs = order, {}
    for name in order:
        pen = TTGlyphPen(shapes)
        shapes[name].draw(Cu2QuPen(pen, tolerance, reverse_direction=True))
        font['glyf'][name] = pen.glyph()
    del font['CFF ']
    maxp = font['maxp']
    maxp.tableVersion = 0x00010000
    for field in 'maxZones maxTwilightPoints maxStorage maxFunctionDefs maxInstructionDefs maxStackElements maxSizeOfInstructions'.split():
        setattr(maxp, field, 0)
    font['post'].formatType = 3
    font.sfntVersion = '\0\1\0\0'


def main(collection, family, characters, output):
    fonts = TTCollection(collection).fonts
    font = next(f for f in fonts if f['name'].getDebugName(4) == family)
    options = subset.Options(hinting=False, layout_features=[], name_IDs=[0, 1, 2, 3, 4, 5, 6, 13, 14], notdef_outline=True,
                             drop_tables=['GSUB', 'GPOS', 'GDEF', 'BASE', 'VORG', 'vhea', 'vmtx', 'DSIG'])
    cut = subset.Subsetter(options)
    cut.populate(text=''.join({*COMMON, *KANA, *SETS[characters]()}))
    cut.subset(font)
    to_truetype(font)
    font.flavor = None
    font.save(output)
    print(output, len(font.getBestCmap()), 'characters')


main(*sys.argv[1:])
