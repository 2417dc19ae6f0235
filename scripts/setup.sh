# Sourced by the commands at the top of the tree: installs, builds and bakes what is missing, and nothing else.
set -euo pipefail
top=$(cd "$(dirname "${BASH_SOURCE[0]}")/.." && pwd)
export DOTNET_NOLOGO=1 DOTNET_CLI_TELEMETRY_OPTOUT=1

stop() {
    echo "$*" >&2
    exit 1
}

# has NAME: whether a program or a shared library is there.
has() {
    case $1 in
        *.so.*) [[ $(PATH=$PATH:/sbin:/usr/sbin ldconfig -p) == *"$1 "* ]] ;;
        *) command -v "$1" >/dev/null ;;
    esac
}

# need NAME=PACKAGE ...: installs the packages of what is not there. Where it may not, it says so in one line and fails.
need() {
    local pair missing=() apt=(env DEBIAN_FRONTEND=noninteractive apt-get -qq)
    for pair; do has "${pair%=*}" || missing+=("${pair#*=}"); done
    [ ${#missing[@]} -gt 0 ] || return 0
    [ "$(id -u)" = 0 ] || apt=(sudo -n "${apt[@]}")
    if has apt-get && "${apt[@]}" --version >/dev/null 2>&1; then
        echo "Installing ${missing[*]}" >&2
        "${apt[@]}" update >/dev/null || true
        "${apt[@]}" install -y --no-install-recommends "${missing[@]}" >/dev/null && return 0
    fi
    echo "Please install these packages, or what your system calls them: ${missing[*]}" >&2
    return 1
}

need_window() {
    [ "$(uname)" != Linux ] || need libX11.so.6=libx11-6 libXext.so.6=libxext6 libXcursor.so.1=libxcursor1 libXi.so.6=libxi6 \
        libXrandr.so.2=libxrandr2 libXfixes.so.3=libxfixes3 libGL.so.1=libgl1 libEGL.so.1=libegl1 libpulse.so.0=libpulse0
}

# build PROJECT debug|release: asking the compiler takes seconds even when nothing changed, so the files' times are asked first.
build() {
    local stamp=$top/artifacts/built/${1//\//-}-$2 said
    if [ -f "$stamp" ] && [ -z "$(cd "$top" && find src tests benchmarks content ./*.props ./*.json ./*.slnx -newer "$stamp" -print -quit)" ]; then return; fi
    echo "Building $1" >&2
    mkdir -p "${stamp%/*}"
    touch "$stamp.begun"
    said=$(cd "$top" && dotnet build "$1" -c "$([ "$2" = release ] && echo Release || echo Debug)" -v q 2>&1) || stop "$said"
    mv "$stamp.begun" "$stamp"
}

bake() {
    # The first bake fetches the fonts.
    [ -d "$top/.cache/fonts" ] || need npm=npm
    build src/Baker debug
    dotnet "$top/artifacts/bin/Baker/debug/Baker.dll" >&2
}

has dotnet || stop "Please install the .NET 10 SDK."
