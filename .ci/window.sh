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

# within SECONDS COMMAND ...: tries until it works or the time is over.
within() {
    local end=$((SECONDS + $1))
    until "${@:2}"; do
        [ $SECONDS -lt $end ] || return 1
        sleep 0.2
    done
}

# eventually COMMAND ...: a loaded machine may need minutes for what else takes a second.
eventually() { within 180 "$@"; }

# start_game NAME [VARIABLE=VALUE ...]: the same name is the same saved game.
start_game() {
    data=$work/$1
    env GILDWERK_DATA="$data" SDL_AUDIO_DRIVER=dummy "${@:2}" "$top/play" &
    game=$!
    eventually find_window
}

# hold_save NAME: as a game does whose window has just closed. It lets go when the next one waits for it.
hold_save() {
    mkdir -p "$work/$1"
    (flock 9 && eventually test -d "$work/$1/logs" && sleep 0.5) 9>"$work/$1/running" &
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

# As a logout does, which asks twice.
log_out() {
    kill -TERM "$game" && kill -HUP "$game"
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

photograph() { timeout 20 import -window "$window" "$album-$1.png"; }

# sees STATION: takes a picture, of which the function STATION approves. The last one stays, with $album before its name.
sees() { photograph "$1" && "$1" "$album-$1.png"; }

lacks() { photograph "$1" && ! "$1" "$album-$1.png"; }

# reach STATION X Y: clicks unless the station is there already.
reach() { sees "$1" || { click "$2" "$3" && within 3 sees "$1"; }; }

# leave STATION X Y: clicks if the station is there. A click can get lost, but a second one would hit what the first has brought, so it comes late.
leave() { lacks "$1" || { click "$2" "$3" && within 15 lacks "$1"; }; }

# close STATION X Y: waits for it first.
close() { eventually sees "$1" && eventually leave "$@"; }

# stored KEY: what the server keeps under a key of the player's document.
stored() { sqlite3 -readonly -cmd '.timeout 5000' "$data/server.db" "SELECT value FROM documents WHERE key = '$1' AND player > 10000"; }

# is_stored KEY TEST VALUE
is_stored() { test "$(stored "$1")" "$2" "$3" 2>/dev/null; }
