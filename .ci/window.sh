# The real program on a virtual screen: what a road in .ci/run is made of. Needs $top, and $work for its files.

open_screen() {
    Xvfb -displayfd 3 -noreset -screen 0 1280x1080x24 3>"$work/display" 2>/dev/null &
    eventually test -s "$work/display"
    export DISPLAY=:$(<"$work/display")
    unset WAYLAND_DISPLAY
    # Only under a window manager are focus, clicks and the close button what they are for a player.
    openbox >/dev/null 2>&1 &
    eventually xdotool get_desktop >/dev/null 2>&1
}

# eventually COMMAND ...: tries until it works, for a minute at most.
eventually() {
    local end=$((SECONDS + 60))
    until "$@"; do
        [ $SECONDS -lt $end ] || return 1
        sleep 0.2
    done
}

# start_game NAME [VARIABLE=VALUE ...]: the same name is the same saved game.
start_game() {
    data=$work/$1
    env GILDWERK_DATA="$data" SDL_AUDIO_DRIVER=dummy "${@:2}" "$top/play" &
    game=$!
    eventually find_window
}

find_window() { window=$(xdotool search --onlyvisible --name '^Gildwerk$' 2>/dev/null); }

resize() { xdotool windowsize "$window" "$1" "$2" && eventually has_size "$1x$2"; }

has_size() { [[ $(xdotool getwindowgeometry "$window") == *"Geometry: $1" ]]; }

# look OPERATOR ...: takes a picture of the window and prints what the image tool makes of it.
look() { timeout 20 import -window "$window" "$data.png" && convert "$data.png" "$@" info:; }

# More than a bare background, and some of it gold.
shows_the_game() {
    [ "$(look -format %k)" -gt 16 ] &&
        [ "$(look -sample 25% -fx 'r > 0.8 && g > 0.55 && b < 0.5' -format '%[fx:mean > 0.002]')" = 1 ]
}

# has_colour X Y RRGGBB
has_colour() { [ "$(look -alpha off -depth 8 -format "%[hex:p{$1,$2}]")" = "$3" ]; }

logged() { grep -h "$1" "$data"/logs/*.log; }

has_ended() { ! kill -0 "$game" 2>/dev/null; }

# As a player would. Fails when it does not end by itself, or ends badly.
close_game() {
    timeout 10 xdotool windowactivate --sync "$window" key alt+F4
    eventually has_ended || kill -KILL "$game"
    wait "$game"
}

kill_game() {
    kill -KILL "$game"
    wait "$game" 2>/dev/null
    has_ended
}

point() { xdotool mousemove --window "$window" "$1" "$2"; }

click() { point "$1" "$2" && xdotool click 1; }

# has_patch PICTURE WIDTHxHEIGHT+X+Y RRGGBB PERCENT: at least so much of the area has nearly that colour.
has_patch() {
    [ "$(convert "$1[$2]" -alpha off -fuzz 8% -fill black +opaque "#$3" -fill white -opaque "#$3" -format "%[fx:mean * 100 >= $4]" info:)" = 1 ]
}

# sees STATION: takes a picture, of which the function STATION approves. The last one stays, with $album before its name.
sees() { timeout 20 import -window "$window" "$album-$1.png" && "$1" "$album-$1.png"; }

# What is over in a second would slip between two judgements, so a camera takes pictures meanwhile. It gives up after its last frame.
start_film() {
    mkdir "$work/film"
    for ((frame = 1000; frame < 1400; frame++)); do
        import -window "$window" "ppm:$work/film/next" && mv "$work/film/next" "$work/film/$frame.ppm" && sleep 0.1
        [ -d "$work/film" ] || break
    done 2>/dev/null &
    camera=$!
}

stop_film() { mv "$work/film" "$work/spent" && wait "$camera"; rm -rf "$work/spent"; }

# filmed STATION: finds it among the pictures taken so far, after the station that was found before.
filmed() {
    local frame
    for frame in "$work"/film/*.ppm; do
        [ -f "$frame" ] || break
        "$1" "$frame" && convert "$frame" "$album-$1.png" && return
        rm "$frame"
    done
    return 1
}

# stored KEY: what the server keeps under a key of the player's document.
stored() { sqlite3 -readonly -cmd '.timeout 5000' "$data/server.db" "SELECT value FROM documents WHERE key = '$1' AND player > 10000"; }

# is_stored KEY TEST VALUE
is_stored() { test "$(stored "$1")" "$2" "$3"; }
