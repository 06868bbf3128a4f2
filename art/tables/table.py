"""Writes a configuration table as a text asset with the name of its row type, one row per line for readable diffs."""
import json
from pathlib import Path

FOLDER = Path(__file__).resolve().parents[2] / "content/data/config"


def write(row_type, rows):
    keys = [next(iter(row.values())) for row in rows]
    assert len(keys) == len(set(keys)), f"{row_type}: two rows with one key"
    assert len({tuple(row) for row in rows}) <= 1, f"{row_type}: rows with different columns"
    save(row_type, '{"Datas":[\n' + ",\n".join(map(text, rows)) + "\n]}\n")


def write_record(row_type, record):
    save(row_type, "{\n" + ",\n".join(f"{json.dumps(k)}: {text(v)}" for k, v in record.items()) + "\n}\n")


def write_products(products):
    """The store's product table: ids, types, and the game that sells them."""
    lines = [f'  <Product GameKey="{key}" productID="{key}" productType="{kind}" GameName="Ternalis"/>' for key, kind in products]
    content = "\n".join(['<Products ProductKey="ternalis">', *lines, "</Products>", ""])
    (FOLDER.parents[1] / "productconfigs.xml").write_text(content, encoding="utf-8")


def text(value):
    return json.dumps(value, ensure_ascii=False, separators=(", ", ": "))


def save(row_type, content):
    FOLDER.mkdir(parents=True, exist_ok=True)
    (FOLDER / f"{row_type.lower()}.json").write_text(content, encoding="utf-8")


def rows(columns, *values):
    """Rows from a list of column names and one tuple each."""
    names = columns.split()
    for value in values:
        assert len(value) == len(names), f"{value} does not fit {names}"
    return [dict(zip(names, value)) for value in values]


def gifts(*pairs):
    """A reward list from pairs (prop id, count)."""
    return [{"datas": list(pair)} for pair in pairs]
