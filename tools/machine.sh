# What a bare Debian machine needs besides the .NET SDK. Sourced by ./play and ./test.

install_packages() {
    local missing=()
    for package in "$@"; do
        dpkg-query -W -f '${Status}' "$package" 2>/dev/null | grep -q 'ok installed' || missing+=("$package")
    done
    [ ${#missing[@]} -eq 0 ] && return
    local sudo=()
    [ "$(id -u)" -eq 0 ] || sudo=(sudo)
    echo "Installing ${missing[*]}"
    "${sudo[@]}" apt-get update -qq
    DEBIAN_FRONTEND=noninteractive "${sudo[@]}" apt-get install -y -qq --no-install-recommends "${missing[@]}" >/dev/null
}

need_window_system() {
    command -v apt-get >/dev/null || return 0
    install_packages libgl1 libgl1-mesa-dri libglx-mesa0 libx11-6 libxrandr2 libxinerama1 libxcursor1 libxi6
}

need_sound() {
    command -v apt-get >/dev/null || return 0
    ls /usr/lib/*/libasound.so.2 >/dev/null 2>&1 && return
    # Younger systems have it under another name.
    install_packages libasound2t64 2>/dev/null || install_packages libasound2 || echo "The game will be silent."
}

need_virtual_screen() {
    command -v apt-get >/dev/null || return 0
    install_packages xvfb xauth
}
