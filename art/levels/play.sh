#!/usr/bin/env bash
# Lets the workbench's hands play the levels and writes played.md: play.sh [levels, as 1-100 or 8,20-30] [games of each hand] [hands, as careful]
# Only games that are new, or whose level has changed, are played. PROCESSES says how many at once.
set -euo pipefail
cd "$(dirname "$0")"
dotnet build ../../tools/Workshop -c Release -v quiet --nologo
exec nice python3 play.py "$@"
