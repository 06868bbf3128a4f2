"""Writes the language table from one file per language. en.txt defines the keys; translations may be missing in the others."""
import json
import re
import sys
from pathlib import Path

HERE = Path(__file__).resolve().parent
sys.path.append(str(HERE.parent / "tables"))
from table import FOLDER, rows, write  # noqa: E402

COLUMNS = "zh_cn en zh_tw ja ko ru sp fr po ge It Ma".split()
APOSTROPHE = re.compile(r"(?<=\w)'(?=\w)")
# Columns of other tables that contain text keys.
USED = {"PropsConfig": "describe language", "ShopMessageConfig": "Title Hot", "CardConfig": "Name", "ActivityConfig": "ActivityDescribe", "ExchangeConfig": "AwardPropDescribe"}


def read(language):
    texts = {}
    for number, line in enumerate((HERE / f"{language.lower()}.txt").read_text(encoding="utf-8").splitlines(), 1):
        if line.strip() and not line.startswith("#"):
            key, found, text = line.partition(" = ")
            if key in texts:
                sys.exit(f"{language.lower()}.txt:{number}: '{key}' stands there twice")
            texts[key] = APOSTROPHE.sub("’", text.strip() if found else key.strip())
    return texts


def holes(text):
    return sorted(re.findall(r"XX|YY|ZZ|\{\d\}|\\n", text))


english = read("en")
table = {column: read(column) for column in COLUMNS}
for column, texts in table.items():
    for key in texts.keys() - english.keys():
        sys.exit(f"{column.lower()}.txt: '{key}' is not in en.txt")
    missing = [key for key in english if key not in texts]
    if missing:
        print(f"{column.lower()}.txt: English stands in for {len(missing)}: {', '.join(missing[:8])}")
    for key, text in texts.items():
        if holes(text) != holes(english[key]):
            sys.exit(f"{column.lower()}.txt: '{key}' has other places to fill than the English text")
write("LanguageConfig", rows("id " + " ".join(COLUMNS), *[(key, *(table[column].get(key, english[key]) for column in COLUMNS)) for key in english]))

for name, columns in USED.items():
    for row in json.loads((FOLDER / f"{name.lower()}.json").read_text())["Datas"]:
        for column in columns.split():
            for key in row[column] if isinstance(row[column], list) else [row[column]]:
                if key and key not in english:
                    sys.exit(f"{name}: the text '{key}' is missing from en.txt")
print(len(english), "texts in", len(COLUMNS), "languages")
