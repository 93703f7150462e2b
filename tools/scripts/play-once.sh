#!/usr/bin/env bash
# Plays the published game by script in a real window on a display of its own, with three starts on the same saves: the title,
# a new school, and that school continued. Fails on an exit code other than 0, an error line in the log, or a screenshot in
# one colour. Usage: play-once.sh FOLDER-FOR-RESULTS
set -uo pipefail
here=$(cd "$(dirname "${BASH_SOURCE[0]}")/../.." && pwd)
results=$1
source "$here/tools/scripts/install.sh"

command -v Xvfb >/dev/null || { echo "the game was not played: Xvfb is missing"; exit 1; }
exec 7>"$results/display"
Xvfb -displayfd 7 -screen 0 1280x1024x24 -nolisten tcp >/dev/null 2>&1 &
server=$!
trap 'kill "$server" 2>/dev/null' EXIT
for _ in $(seq 100); do [ -s "$results/display" ] && break; sleep 0.1; done
[ -s "$results/display" ] || { echo "no display could be started"; exit 1; }

# The threads of the driver that draws in software ruin the heap now and then, which ends the game.
export LP_NUM_THREADS=0
for script in first-minute new-school continue; do
    sed "s|@|$results|" "$here/tools/scripts/$script.txt" >"$results/script"
    # In the foreground, or the game would outlive this script when that is stopped.
    DISPLAY=:$(cat "$results/display") SDL_VIDEO_DRIVER=x11 LANG=C LANGUAGE= timeout --foreground -k 10 120 \
        dotnet "$game_program" \
        --script "$results/script" --user-data "$results/user" >"$results/log" 2>&1
    code=$?
    if [ "$code" -ne 0 ]; then echo "$script: the game ended with code $code"; tail -n 20 "$results/log"; exit 1; fi
    if grep -n ' ERROR ' "$results/log"; then exit 1; fi
done
grep -q '^_language_pack=.English' "$results/user/preferences" || { echo "without a language it did not start in English"; exit 1; }
for picture in "$results"/*.png; do
    [ -s "$picture" ] || { echo "no screenshot was made"; exit 1; }
    # A picture in one colour shrinks to next to nothing.
    [ "$(wc -c <"$picture")" -gt 4000 ] || { echo "$(basename "$picture") is empty"; exit 1; }
done
