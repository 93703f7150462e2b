# Sourced by play and check: makes sure that the machine has what the game needs.

need_dotnet() {
    dotnet --list-sdks 2>/dev/null | grep '^[1-9][0-9]\.' >/dev/null && return
    echo "The .NET SDK 10 is missing: see https://dotnet.microsoft.com/download" >&2
    exit 1
}

# Those of the named Debian packages that are not installed. Newer systems end some of the names in "t64".
missing_packages() {
    local package
    for package; do
        [[ $(dpkg-query -W -f='${Status}\n' "$package" "${package}t64" 2>/dev/null) == *"ok installed"* ]] || echo "$package"
    done
}

# Installs packages that are missing. Usage: install_packages "THOSE THE GAME CANNOT START WITHOUT" "THE OTHERS"
install_packages() {
    if ! command -v dpkg-query >/dev/null || ! command -v apt-get >/dev/null; then
        [ -e "$game_program" ] || echo "If something is missing, install what these Debian packages hold: $*" >&2
        return 0
    fi
    local needed useful package said names=() root=()
    needed=$(missing_packages $1)
    useful=$(missing_packages $2)
    [ -n "$needed$useful" ] || return 0
    if [ "$(id -u)" -ne 0 ]; then
        # Nobody is asked for a password for what the game can do without.
        root=(sudo)
        [ -n "$needed" ] || root=(sudo -n)
    fi
    echo "Installing" $needed $useful >&2
    # A source that cannot be read may have nothing to do with these packages.
    "${root[@]}" apt-get -qq update >/dev/null 2>&1 || true
    for package in $needed $useful; do
        apt-cache show "${package}t64" >/dev/null 2>&1 && package+=t64
        names+=("$package")
    done
    # Behind sudo the variable has to be set anew.
    said=$("${root[@]}" env DEBIAN_FRONTEND=noninteractive apt-get -qq install -y --no-install-recommends "${names[@]}" 2>&1) && return
    echo "That failed: $(tail -n 1 <<<"$said")" >&2
    echo "Please do it by hand: apt-get install ${names[*]}" >&2
    [ -z "$needed" ] || exit 1
}

# Builds the game into game_program. Only publishing compiles it to the machine's own code.
publish_game() {
    dotnet publish "$sources/src/Foothill.Desktop" -c Release -o "$(dirname "$game_program")" -nologo -v q
}

sources=$(cd "$(dirname "${BASH_SOURCE[0]}")/../.." && pwd)
game_program=$sources/out/game/Foothill.Desktop.dll
game_packages="libfontconfig1 libgl1-mesa-dri libegl1 libgl1"
# Sound, and screens that change.
more_packages="libpulse0 libasound2 libxrandr2"
