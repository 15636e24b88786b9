# Sourced by play and test.

# need PACKAGE...: installs what Debian's packages lack here, and says so in a line.
need() {
    command -v dpkg-query > /dev/null || return 0
    local missing=() package
    for package in "$@"; do
        grep -q '^installed' <<< "$(dpkg-query -W -f '${db:Status-Status}\n' "$package" "${package}t64" 2> /dev/null)" || missing+=("$package")
    done
    [ ${#missing[@]} -gt 0 ] || return 0
    local install="apt-get install -y --no-install-recommends" as_root="" log
    if [ "$(id -u)" != 0 ]; then
        if ! sudo -n true 2> /dev/null; then
            echo "Some system packages are missing. Please run: sudo apt-get update && sudo $install $(names "${missing[@]}")" >&2
            exit 1
        fi
        as_root=sudo
    fi
    echo "Installing ${missing[*]}"
    log=$(mktemp)
    { $as_root apt-get update && $as_root env DEBIAN_FRONTEND=noninteractive $install $(names "${missing[@]}"); } > "$log" 2>&1 || {
        tail -n 5 "$log" >&2
        echo "That failed. Please run: $as_root $install $(names "${missing[@]}")" >&2
        exit 1
    }
    rm "$log"
}

# names PACKAGE...: what they are called here. Newer releases have some of them under a name with t64 at its end, and others that pass for them.
names() {
    local package found=()
    for package in "$@"; do
        apt-cache show "${package}t64" > /dev/null 2>&1 && package+=t64
        found+=("$package")
    done
    echo "${found[*]}"
}

# build PROJECT: says something only if it fails.
build() {
    local said
    echo "Building ..."
    said=$(dotnet build "$1" -c Release -v q 2>&1) || { echo "$said"; exit 1; }
}

# What a window needs: software graphics for machines without a card, the X libraries, sound, and fonts for all six languages.
font_packages=(libfontconfig1 fonts-noto-cjk)
window_packages=(libgl1 libgl1-mesa-dri libglx-mesa0 libx11-6 libxrandr2 libxi6 libxcursor1 libxinerama1 libasound2 "${font_packages[@]}")
virtual_screen_packages=(xvfb xauth)

export DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_NOLOGO=1

if ! grep -qE '^[1-9][0-9]\.' <<< "$(dotnet --list-sdks 2> /dev/null)"; then
    echo "The .NET SDK 10 is missing: https://dotnet.microsoft.com/download" >&2
    exit 1
fi
export DOTNET_ROOT=${DOTNET_ROOT:-$(dirname "$(readlink -f "$(command -v dotnet)")")}
