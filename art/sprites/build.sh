#!/usr/bin/env bash
# Creates all pictures of the interface: content/uiatlas, content/textures, content/icon.png, and the icons of the programs for Windows and macOS.
# Needs the Debian packages blender, python3-numpy, python3-scipy, python3-pil, python3-fonttools and imagemagick. Takes about half an hour.
set -euo pipefail
cd "$(dirname "$0")"
blender="blender -b --factory-startup --python-exit-code 1 -t ${THREADS:-0}"
/usr/bin/python3 glyphs.py
/usr/bin/python3 effects.py
/usr/bin/python3 ../backgrounds/relief.py
/usr/bin/python3 ../backgrounds/dusk.py
$blender -P icons.py
for set in home mascot welcome rewards festival_icons guild levels system; do $blender -P $set.py; done
$blender -P logo.py -- logo icon
/usr/bin/python3 program_icon.py
$blender -P ../backgrounds/scenes.py -- home home_box loading
SCALE=0.4 SAMPLES=24 $blender -P ../backgrounds/scenes.py -- home_beside room_beside loading_beside
SCALE=0.8 $blender -P ../backgrounds/theatre.py -- theatre
$blender -P ../backgrounds/theatre.py -- curtain valance
SCALE=0.4 SAMPLES=24 $blender -P ../backgrounds/theatre.py -- theatre_beside
/usr/bin/python3 composed.py
/usr/bin/python3 offers.py
/usr/bin/python3 wheel_light.py ../../content/uiatlas/turntable
/usr/bin/python3 pieces.py ../../content/uiatlas/bgalbum
