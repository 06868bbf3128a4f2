"""Converts content/icon.png to the icon formats of Windows (.ico) and macOS (.icns), in all sizes."""
import io, os, struct
from PIL import Image

here = os.path.dirname(os.path.abspath(__file__))
picture = Image.open(f'{here}/../../content/icon.png')
folder = f'{here}/../../src/Ternalis.Desktop/Package'


def packed(side):
    data = io.BytesIO()
    picture.resize((side, side), Image.LANCZOS).save(data, 'PNG', optimize=True)
    return data.getvalue()


def ico(sides):
    pictures = [packed(side) for side in sides]
    place = 6 + 16 * len(sides)
    entries = b''
    for side, data in zip(sides, pictures):
        entries += struct.pack('<BBBBHHII', side % 256, side % 256, 0, 0, 1, 32, len(data), place)
        place += len(data)
    return struct.pack('<HHH', 0, 1, len(sides)) + entries + b''.join(pictures)


def icns(kinds):
    parts = b''.join(kind + struct.pack('>I', len(data) + 8) + data for kind, data in ((kind, packed(side)) for kind, side in kinds))
    return b'icns' + struct.pack('>I', len(parts) + 8) + parts


for name, data in (('ternalis.ico', ico((16, 24, 32, 48, 64, 128, 256))),
                   ('ternalis.icns', icns(((b'ic11', 32), (b'ic12', 64), (b'ic07', 128), (b'ic08', 256), (b'ic09', 512))))):
    with open(f'{folder}/{name}', 'wb') as file:
        file.write(data)
