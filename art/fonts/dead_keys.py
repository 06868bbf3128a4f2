"""Writes content/fonts/dead_keys: how accents and letters combine while typing.

Linux has its own list with thousands of characters, but reading it would take a tenth of the start time."""
import unicodedata
from pathlib import Path

FILE = Path(__file__).resolve().parents[2] / "content/fonts/dead_keys"
LETTERS = [*range(0xC0, 0x250), *range(0x386, 0x3CF), *range(0x1E00, 0x1F00)]
# The mark: its key, and the character after the compose key.
MARKS = {
    0x300: ("grave", "grave"), 0x301: ("acute", "apostrophe"), 0x302: ("circumflex", "asciicircum"), 0x303: ("tilde", "asciitilde"),
    0x304: ("macron", "minus"), 0x306: ("breve", "U"), 0x307: ("abovedot", "period"), 0x308: ("diaeresis", "quotedbl"), 0x309: ("hook", "question"),
    0x30A: ("abovering", "o"), 0x30B: ("doubleacute", "equal"), 0x30C: ("caron", "c"), 0x31B: ("horn", "plus"), 0x323: ("belowdot", "exclam"),
    0x327: ("cedilla", "comma"), 0x328: ("ogonek", "semicolon"),
}
ALONE = {"acute": "´", "grave": "`", "circumflex": "^", "tilde": "~", "diaeresis": "¨", "cedilla": "¸"}
JOINED = {"ae": "æ", "AE": "Æ", "oe": "œ", "OE": "Œ", "ss": "ß", "/o": "ø", "/O": "Ø", "/l": "ł", "/L": "Ł", "/d": "đ", "/D": "Đ", "th": "þ", "TH": "Þ", "dh": "ð", "DH": "Ð"}


def key_of(letter):
    """The name of the key that types a letter."""
    if letter.isascii():
        return letter
    case, name = unicodedata.name(letter).removeprefix("GREEK ").split(" LETTER ")
    return "Greek_" + (name if case == "CAPITAL" else name.lower())


def sequences():
    """Key sequences and their letters. If a sequence occurs twice, the first one counts."""
    composed = []
    for code in LETTERS:
        letter, *marks = unicodedata.normalize("NFD", chr(code))
        if marks and all(ord(mark) in MARKS for mark in marks) and (letter.isascii() or "GREEK" in unicodedata.name(letter)):
            composed.append((chr(code), key_of(letter), [MARKS[ord(mark)] for mark in marks]))
    for letter, key, marks in composed:
        yield [f"dead_{dead}" for dead, _ in marks] + [key], letter
        if len(marks) == 1:
            yield ["Multi_key", marks[0][1], key], letter
    for letter, key, marks in composed:
        yield [f"dead_{dead}" for dead, _ in reversed(marks)] + [key], letter
    for mark, sign in ALONE.items():
        yield [f"dead_{mark}", "space"], sign
        yield [f"dead_{mark}", f"dead_{mark}"], sign
    for (first, second), letter in JOINED.items():
        yield ["Multi_key", "slash" if first == "/" else first, second], letter
        if first == "/":
            yield ["dead_stroke", second], letter


made = {}
for keys, letter in sequences():
    made.setdefault(" ".join(f"<{key}>" for key in keys), letter)
FILE.write_text("".join(f'{keys} : "{letter}"\n' for keys, letter in sorted(made.items())))
