# A new player's first evening, from the opening to the end of the guide, and the morning after, played with the mouse. Places are pixels of a window of 540 by 960.

night=3B2D63 gold=FFCB3D coin=FFB62E paper=FEF5E3 red_hair=E84730 teal=3FA7A3
machine=(300 340) collect_key=(430 745) go_on_key=(340 710) tea_cross=(498 161) harvest_cross=(478 135) offer_cross=(478 120)
fight_key=(270 795) wide_key=(270 900) first_card=(222 840) level_badge=(322 587) level_key=(395 888) back_key=(68 890)
found_key=(270 770) draw_tab=(378 905) free_key=(142 782) drawn_card=(270 665) home_tab=(54 905)
front_hair=60x40+255+480 back_hair=60x40+95+535
# Where the two of them stand in the line-up.
front_place=(360 410) back_place=(185 465)
# The heroes are numbered as they joined.
first_team='[1,2,3,4]' swapped_team='[4,2,3,1]'
second=10000000

# The stations, each told from a picture.
meadow() { has_patch "$1" 200x10+170+815 $gold 40 && has_patch "$1" 80x20+15+845 9C89CD 50 && has_patch "$1" 140x90+230+320 $teal 10; }
band() { meadow "$1" && has_patch "$1" $front_hair $red_hair 15 && ! has_patch "$1" $back_hair $red_hair 5; }
tea() { has_patch "$1" 400x40+70+365 FFB5A6 25 && has_patch "$1" 6x400+28+300 $paper 80; }
coins() { has_patch "$1" 135x42+165+64 $coin 0.5 && meadow "$1"; }
counted_up() { meadow "$1" && [ "$(digits "$1")" != "$(digits "$album-meadow.png")" ] && ! coins "$1"; }
hot() { has_patch "$1" 60x40+350+220 F67267 8; }
lifted() { has_patch "$1" 90x14+137+502 FFE07B 25; }
swapped() { meadow "$1" && has_patch "$1" $back_hair $red_hair 15 && ! has_patch "$1" $front_hair $red_hair 5; }
cold() { swapped "$1" && ! hot "$1"; }
offer() { has_patch "$1" 6x400+42+300 $paper 70 && has_patch "$1" 160x6+190+740 7FD66B 60; }
harvest() { has_patch "$1" 10x300+44+300 $paper 80 && has_patch "$1" 160x10+325+775 $gold 70 && has_patch "$1" 50x60+245+635 F2574F 3; }
reward() { has_patch "$1" 60x100+10+480 $night 95 && has_patch "$1" 200x8+170+726 $gold 90; }
line_up() { has_patch "$1" 200x6+170+930 $gold 80 && has_patch "$1" 30x40+100+890 403169 90 && has_patch "$1" 50x40+470+635 67C8F7 20; }
result() { has_patch "$1" 10x300+36+450 $paper 60 && has_patch "$1" 200x6+170+908 $gold 80; }
defeat() { result "$1" && ! victory "$1"; }
victory() { result "$1" && has_patch "$1" 30x20+105+150 $gold 90; }
shed() { has_patch "$1" 110x30+30+250 E58A7C 15 && has_patch "$1" 140x90+230+320 $teal 10; }
found() { dark "$1" && has_patch "$1" 200x6+170+790 $gold 70; }
card() { has_patch "$1" 30x30+255+650 E58BFF 10; }
snow() { has_patch "$1" 40x30+140+14 FF7466 60 && has_patch "$1" 200x6+170+910 $gold 70; }
# The guide has darkened all but the spot.
pointing() { dark "$1" && lit "$1" "${spot[@]}"; }
trained() { dark "$1" && lit "$1" "${back_key[@]}" && ! lit "$1" "${level_key[@]}"; }

dark() { [ "$(brightest "$1" 380x90+0+0)" -lt 55 ]; }

lit() { [ "$(brightest "$1" "30x30+$(($2 - 15))+$(($3 - 15))")" -gt 70 ]; }

brightest() { convert "$1[$2]" -alpha off -colorspace gray -format '%[fx:int(maxima * 100)]' info:; }

# The white of the gold counter, without the clouds that drift behind it.
digits() { convert "$1[70x24+215+31]" -alpha off -colorspace gray -threshold 90% -format %# info:; }

# The check-in comes at every start while a cup is full. It stays full: its batteries would change what the machine owes.
leave_the_tea() { close tea "${tea_cross[@]}"; }

# home_again STATION: once a day the starter pack offers itself on the way home.
home_again() { leave offer "${offer_cross[@]}"; sees "$1"; }

# A tap gives a tenth of what is missing, and the charge runs down meanwhile.
drum() { point "${machine[@]}" && xdotool click --repeat 8 --delay 80 1 && sees hot; }

# A tap's gold reaches the counter in the top bar.
earn() { eventually sees meadow && eventually reach counted_up "${machine[@]}"; }

# A light comes on where the hand may let go.
carry() {
    point "${front_place[@]}" && xdotool mousedown 1 && point "${back_place[@]}" && within 15 sees lifted
    local status=$?
    xdotool mouseup 1
    return $status
}

# Ticks of work between two collections, the first of which left a charge of the third stage and perhaps a running battery.
# The stages last 120, 180 and 300 s and work 1.5, 2 and 2.5 times as fast; a battery lasts 60 s and trebles that.
work_since() {
    local from=$1 charge=$2 battery_left=$(($3 + 60 * second - $1))
    echo $(($(stored Llastclicktime) - from + 240 * second + (charge - 300 * second) * 3 / 2 + (battery_left > 0 ? battery_left * 5 : 0)))
}

# paid_for TICKS GOLD_BEFORE: 18 gold a second, give or take the rounding.
paid_for() {
    local due=$(($1 * 18 / second)) paid=$(($(stored Sgold) - $2))
    echo "   $paid gold paid, $due due"
    ((paid >= due - 2 && paid <= due + 2))
}

# follow X Y: waits until the guide points there, and does as it says.
follow() { spot=("$@") && close pointing "$@"; }

# win LEVEL: a fight can outlast one wait on a slow machine, and one that is lost is tried again.
win() {
    local purse=$(stored Sgold) round
    for round in 1 2 3 4 5; do
        eventually fight_on "$1" && break
    done
    is_stored Imainlv = $(($1 + 1)) && is_stored Sgold -gt "$purse"
}

fight_on() {
    has_won "$1" && return
    leave defeat "${wide_key[@]}"
    leave meadow "${fight_key[@]}"
    leave line_up "${wide_key[@]}"
    false
}

has_won() { [[ $(stored Imainlv) -gt $1 ]]; }

go_home() { eventually sees victory && eventually leave result "${wide_key[@]}"; }

# Samples of 32 bits: some must be louder than a tenth of the loudest.
sounded() { awk '$1 > 0.1 { loud = 1; exit } END { exit !loud }' <(od -An -v -tf4 -w4096 "$1"); }

# Each step stands on those before it: after one has failed, the others are not tried.
step() { $lost || check "road: $1" "${@:2}" || lost=true; }

# start_road ALBUM [VARIABLE=VALUE ...]
start_road() { album=$work/road-$1 && start_game road LC_ALL=C "${@:2}" && has_size 540x960; }

the_opening() {
    step "a window opens" start_road evening SDL_AUDIO_DRIVER=disk SDL_AUDIO_DISK_OUTPUT_FILE="$work/sound"
    step "the machine stands before its shed" eventually sees shed
    spot=("${first_card[@]}")
    step "pats on it lead into the first fight, which waits for the special" eventually reach pointing "${machine[@]}"
    step "the special is fired" follow "${first_card[@]}"
    step "level 1 is won and paid" win 1
    step "the way leads home" go_home
}

the_guide() {
    step "the guide points at the machine" follow "${machine[@]}"
    step "at the fight key" follow "${fight_key[@]}"
    step "and at that of the line-up" follow "${wide_key[@]}"
    step "level 2 is won and paid" win 2
    step "the way leads home" go_home

    step "the guide opens Rhea's window" follow "${level_badge[@]}"
    step "she is raised until the guide is content" eventually reach trained "${level_key[@]}"
    step "and points at the way back" follow "${back_key[@]}"
    local purse=$(stored Sgold)
    step "a tap on the machine moves the counter in the top bar" earn
    step "the server gets the gold" eventually is_stored Sgold -gt "$purse"
    step "level 3 is won and paid" win 3
    step "the way leads home" go_home

    step "the guide points at the fight key again" follow "${fight_key[@]}"
    step "level 4 is won and paid" win 4
    step "its sword is shown" close found "${found_key[@]}"
    step "the way leads home" go_home

    step "the guide leads to the draws" follow "${draw_tab[@]}"
    step "and to the free one" follow "${free_key[@]}"
    step "a card is dealt and turned" close card "${drawn_card[@]}"
    step "Snow is introduced" eventually sees snow
    step "and greeted" eventually leave snow "${wide_key[@]}"
    step "the guide leads away from the card" follow "${wide_key[@]}"
    step "and home" follow "${home_tab[@]}"
    step "level 5 is won and paid" win 5
    step "the way leads home" go_home
}

# swap_ends TEAM: in the line-up, the only place where heroes can be dragged. It ends on the way home.
swap_ends() {
    step "the line-up opens" close meadow "${fight_key[@]}"
    step "a hero is carried to another's place" eventually carry
    step "the server has the new line-up" eventually is_stored OTeam = "$1"
    step "the way leads back" close line_up "${back_key[@]}"
}

first_evening() {
    step "the check-in opens by itself and is closed" leave_the_tea
    step "the band and the machine stand in the meadow" eventually sees band
    step "the first battery went into the machine" eventually is_stored Lbatterystarttime -gt 0
    step "and is gone from the stock" eventually is_stored Ibattery = 0
    swap_ends "$swapped_team"
    step "and home, where the two have swapped" eventually home_again swapped
    step "taps heat the machine until it offers a play" eventually drum
    step "it closes cleanly" close_game
    step "the last taps' charge was saved" is_stored Llastcrazytime -gt $((540 * second))
    step "there was something to hear" sounded "$work/sound"
}

next_morning() {
    local purse=$(stored Sgold) evening=("$(stored Llastclicktime)" "$(stored Llastcrazytime)" "$(stored Lbatterystarttime)")
    # Only the calendar moves: frames and time-outs keep their own clock, and the build its files' times.
    # The night ends midway between two boxes: one that came due later would bring the harvest's window back.
    later=(LD_PRELOAD="$(faketime -m -f +0 printenv LD_PRELOAD)" FAKETIME=+550m DONT_FAKE_MONOTONIC=1 FAKETIME_FORCE_MONOTONIC_FIX=0 NO_FAKE_STAT=1)
    step "the next morning a window opens" start_road morning "${later[@]}"
    step "the check-in opens by itself and is closed" leave_the_tea
    step "the harvest opens by itself" eventually sees harvest
    step "and can be put off" close harvest "${harvest_cross[@]}"
    step "the machine is cold, and the band stands as it was left" eventually sees cold
    step "a tap opens the harvest, with its boxes" eventually reach harvest "${machine[@]}"
    step "nothing is paid before it is collected" is_stored Sgold = "$purse"
    step "it is collected" eventually leave harvest "${collect_key[@]}"
    step "and saved" eventually is_stored Sgold -gt "$purse"
    step "the night is paid to the coin" paid_for "$(work_since "${evening[@]}")" "$purse"
    step "the night's boxes are shown" close reward "${go_on_key[@]}"

    swap_ends "$first_team"
    step "and home, where the band stands as at first" eventually home_again band

    purse=$(stored Sgold)
    step "the process is killed" kill_game
    step "a window opens again" start_road after-crash "${later[@]}"
    step "the check-in opens by itself and is closed" leave_the_tea
    step "the meadow is back" eventually sees band
    step "a tap moves the counter again" earn
    step "it closes cleanly again" close_game
    step "no gold was lost" is_stored Sgold -gt "$purse"
    step "and the night was not paid twice" is_stored Sgold -lt $((purse + 18 * 3600))
}

play_the_road() {
    lost=false
    the_opening
    $lost || the_guide
    $lost || first_evening
    $lost || next_morning
    has_ended || kill_game
    check "road: no error was logged" not logged '^[0-9:.]* Error '
    rm -f "$work/sound"
}
