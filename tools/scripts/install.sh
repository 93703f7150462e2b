# Sourced by play and check: makes sure that the machine has what the game needs.
# Usage: need_packages PACKAGE...   (Debian names; elsewhere the missing things are named)

need_dotnet() {
    dotnet --list-sdks 2>/dev/null | grep '^[1-9][0-9]\.' >/dev/null && return
    echo "The .NET SDK 10 is missing: see https://dotnet.microsoft.com/download" >&2
    exit 1
}

need_packages() {
    local missing=() package
    if ! command -v dpkg-query >/dev/null || ! command -v apt-get >/dev/null; then
        echo "If something is missing, install what these Debian packages hold: $*" >&2
        return
    fi
    for package; do
        dpkg-query -W -f='${Status}' "$package" 2>/dev/null | grep -q 'ok installed' || missing+=("$package")
    done
    [ ${#missing[@]} -eq 0 ] && return
    echo "Installing ${missing[*]}" >&2
    # Behind sudo the variable has to be set anew.
    local apt=(env DEBIAN_FRONTEND=noninteractive apt-get -qq)
    [ "$(id -u)" -eq 0 ] || apt=(sudo "${apt[@]}")
    if ! { "${apt[@]}" update && "${apt[@]}" install -y --no-install-recommends "${missing[@]}"; } >/dev/null 2>&1; then
        echo "These packages could not be installed, please do it by hand: ${missing[*]}" >&2
        exit 1
    fi
}

# Builds the game into game_program. Only publishing compiles it to the machine's own code. Usage: publish_game ROOT
publish_game() {
    dotnet publish "$1/src/Foothill.Desktop" -c Release -o "$1/$(dirname "$game_program")" -nologo -v q
}

game_program=out/game/Foothill.Desktop.dll
game_packages="libfontconfig1 libgl1-mesa-dri libegl1 libgl1"
