#!/usr/bin/env bash
# Lets the workbench's bots play the levels and writes played.md: play.sh [levels, e.g. 1-100 or 8,20-30] [games of each hand] [hands, e.g. careful]
# Skips games of unchanged levels that were already played. PROCESSES sets the number of parallel games.
set -euo pipefail
cd "$(dirname "$0")"
dotnet build ../../tools/Workshop -c Release -v quiet --nologo
exec nice python3 play.py "$@"
