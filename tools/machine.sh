# What a bare machine needs besides the .NET SDK. Sourced by ./play and ./test. On Debian it is installed, elsewhere the missing libraries are named.

# The SDK's greeting, its certificate for web servers and its checks of workloads would only take time.
export DOTNET_NOLOGO=true DOTNET_GENERATE_ASPNET_CERTIFICATE=false DOTNET_CLI_WORKLOAD_UPDATE_NOTIFY_DISABLE=true DOTNET_SKIP_WORKLOAD_INTEGRITY_CHECK=true

missing=()

is_debian() { command -v apt-get >/dev/null; }

has_dotnet() { dotnet --list-sdks 2>/dev/null | grep '^10\.' >/dev/null; }

need_dotnet() {
    # Microsoft's script installs it there.
    has_dotnet || PATH=~/.dotnet:$PATH
    has_dotnet && return
    # Ubuntu has a package, but beside an older .NET from another source it could break both.
    if ! command -v dotnet >/dev/null && apt-cache show dotnet-sdk-10.0 &>/dev/null; then
        missing+=(dotnet-sdk-10.0)
        return
    fi
    echo "The .NET 10 SDK is missing. This command installs it in your home folder:" >&2
    echo "wget -O- https://dot.net/v1/dotnet-install.sh | bash -s -- --channel 10.0" >&2
    echo "Or choose another way: https://dot.net/download" >&2
    exit 1
}

# Takes pairs of a library and its Debian package, both as patterns: some are called differently in each version.
need_libraries() {
    local known
    known=$(PATH=$PATH:/sbin:/usr/sbin ldconfig -p 2>/dev/null) || return 0
    while [ $# -gt 0 ]; do
        grep -qE "^\s$1" <<<"$known" || if is_debian; then missing+=("$2"); else missing+=("${1//\\/}"); fi
        shift 2
    done
}

# For .NET itself, and to fetch the libraries of the game.
need_basics() {
    need_libraries 'libicuuc\.so' '^libicu[0-9]+$' 'libssl\.so\.3' '^libssl3(t64)?$'
    ! is_debian || [ -e /etc/ssl/certs/ca-certificates.crt ] || missing+=(ca-certificates)
}

need_window_system() {
    need_libraries 'libGL\.so\.1' libgl1 'libGLX_(mesa|nvidia)\.so' libglx-mesa0 'libX11\.so\.6' libx11-6 'libXrandr\.so\.2' libxrandr2 \
        'libXinerama\.so\.1' libxinerama1 'libXcursor\.so\.1' libxcursor1 'libXi\.so\.6' libxi6
}

need_virtual_screen() {
    command -v xvfb-run >/dev/null || missing+=(xvfb)
    command -v xauth >/dev/null || missing+=(xauth)
}

need_sound() {
    need_libraries 'libasound\.so\.2' '^libasound2(t64)?$'
}

install_missing() {
    [ ${#missing[@]} -eq 0 ] && return
    local sudo=()
    if ! is_debian; then
        echo "Please install these: ${missing[*]}" >&2
        return 1
    fi
    echo "Installing ${missing[*]}"
    if [ "$(id -u)" -ne 0 ]; then
        sudo=(sudo)
        # On Debian, many players may not use sudo.
        if ! command -v sudo >/dev/null || ! sudo true; then
            echo "Please run this as root: apt-get update; apt-get install ${missing[*]@Q}" >&2
            return 1
        fi
    fi
    # It also fails if only a source of other packages is out of date.
    "${sudo[@]}" apt-get update -qq || true
    "${sudo[@]}" env DEBIAN_FRONTEND=noninteractive apt-get install -y -qq --no-install-recommends "${missing[@]}" >/dev/null
    missing=()
}

# The game also starts without it.
install_sound() {
    missing=()
    need_sound
    install_missing || echo "Until then the game is silent."
}
