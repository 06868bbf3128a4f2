#!/usr/bin/env bash
# Creates the fonts in content/fonts. Needs npm and the Debian packages fonts-noto-cjk-extra and python3-fonttools.
#
#   fredoka-700, fredoka-600   English, German, French, Spanish, Italian, Portuguese, and every digit: headings, body
#   nunito-900                 other Latin and all Cyrillic languages
#   noto-sans-sc|jp|kr-900     Chinese, Japanese, Korean, reduced to the characters in use
#
# All under the SIL Open Font License 1.1, whose text is beside each family.
set -euo pipefail
here=$(cd "$(dirname "$0")" && pwd)
out=$(cd "$here/../../content/fonts" && pwd)
work=$(mktemp -d); trap 'rm -rf "$work"' EXIT

latin() { # PACKAGE FAMILY WEIGHT=FILE…
  local name=$1 family=$2; shift 2
  mkdir "$work/$family"
  (cd "$work" && tar xzf "$(npm pack --silent "$name")" -C "$family")
  cp "$work/$family/package/LICENSE_FONT" "$out/$family.license.txt"
  for face; do cp "$work/$family/package/${face#*=}" "$out/$family-${face%%=*}.ttf"; done
}
latin @expo-google-fonts/fredoka fredoka 600=600SemiBold/Fredoka_600SemiBold.ttf 700=700Bold/Fredoka_700Bold.ttf
latin @expo-google-fonts/nunito nunito 900=900Black/Nunito_900Black.ttf

black=/usr/share/fonts/opentype/noto/NotoSansCJK-Black.ttc
for face in sc jp kr; do
  /usr/bin/python3 "$here/subset.py" "$black" "Noto Sans CJK ${face^^} Black" $face "$out/noto-sans-$face-900.ttf"
done
{ echo "© 2014-2021 Adobe (http://www.adobe.com/)."; echo
  sed -n '/This Font Software is licensed/,$p' "$out/fredoka.license.txt"; } > "$out/noto-sans.license.txt"
chmod 644 "$out"/*
