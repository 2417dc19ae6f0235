/*
 * Celebrates a hero who has just joined the resonance. Init fills the comparison and the camp
 * scene, then starts a tween that drops his figure onto the log. When the fall ends, the tween
 * starts Roll, which counts his level up to the shared one with sparks and sounds and plays a
 * special pose. Both run on real time.
 */
namespace ZovGame;

/// <summary>The newcomer drops onto his log by the fire, and his level rolls up to the shared one.</summary>
[Template("Prefabs/ui/HeroResonanceShowFrame")]
public sealed class HeroResonanceShowFrame : Popup
{
    const float SeatX = -190, SeatY = 120, Drop = 420, DropDelay = 0.25f, DropSeconds = 0.3f, RollSeconds = 1;
    const int Ticks = 12;

    public required StageMark Icon_;
    public required RoundFill BG;
    public required Image CareerIcon;
    public required Text Name, CareerText, LevelTxt, LevelBefore, LevelAfter;
    public required HeroResonanceDetail oldPart, newPart;
    public required Particles Sparks;
    public required Button OkBtn;

    public TextEx Title => title;

    protected override Node Tree() => Frame("Resonance_success",
        HeroManagePage.Framed(At.Top(500, 0, 50),
            BG = new RoundFill().On(At.Fill()), Campfire.Camp(),
            Campfire.Log(At.Spot(Anchor.Bottom, 283, 108, x: SeatX, y: SeatY - 30)),
            Icon_ = StageMark.Make(At.Spot(Anchor.Bottom, 0, 0, x: SeatX, y: SeatY + Drop), height: 380),
            Campfire.Make(x: 110, y: 90),
            new Node("Landing", At.Spot(Anchor.Bottom, 0, 0, x: SeatX, y: SeatY + 100), Sparks = LittleStage.Sparks(speed: 900)),
            Name = Skin.Title("", 48, At.TopRight(400, 60, x: 24, y: 16)),
            Skin.Row(At.TopRight(400, 52, x: 24, y: 74), 10,
                CareerIcon = Skin.Picture(null, At.Centre(48, 48)), CareerText = HeroStarUpShowFrame.Caption()),
            LevelTxt = Skin.Title("", 76, At.TopRight(400, 90, x: 24, y: 124))),
        HeroResonanceDetail.Levels(out LevelBefore, out LevelAfter),
        HeroResonanceDetail.Comparison(out oldPart, out newPart),
        OkBtn = Skin.Key("ui_continue", Lacquer.Sun, At.Top(124, 0, 220)));

    protected override void WhenEnabled() => StorageModule.PageStream += "K";

    protected override void WhenDisabled() => StorageModule.PageStream += "J";

    public override void Init(object[] objects)
    {
        // Before and after are expected at 1 and 2 and the title at 3; index 0 isn't read.
        var (before, after) = ((HeroDetailUIData)objects[1], (HeroDetailUIData)objects[2]);
        var hero = before.rhdata;
        var creature = CreatureData.Get(hero.c);
        int shared = ResonanceModule.Instance.LevelResonance;
        Title.Value = (string)objects[3];
        oldPart.Init(before);
        oldPart.SetBeforeResonance(hero);
        newPart.Init(after);
        newPart.SetResonanceColor();
        LevelBefore.Value = $"{hero.level}";
        LevelAfter.Value = $"{shared}";
        LevelAfter.Color = LevelTxt.Color = ResonanceModule.Instance.ColorLv;
        // The integer division lets two neighboring values share a color: 4 and 5 both pick entry
        // 2. The table must therefore reach to half the highest value.
        BG.Color = HeroDetailUI.ColotBg[hero.s / 2].Mix(Hues.Night, 0.6f);
        Icon_.Show(hero.c);
        Name.Value = creature.Name;
        CareerIcon.SetCareerIcon(creature.Career);
        CareerText.Value = PathTools.CareerNames[creature.Career];
        OkBtn.Clicked += Leave;

        // Starts at his own level, since Roll writes the shared one only with its last tick.
        LevelTxt.Value = UITools.Level(hero.level);
        // The height falls from 120 + 420 = 540 at share 0 to 120 at share 1, where the log lies.
        this.Tween(DropSeconds, share => Icon_.Node.Area!.Anchored = new(SeatX, SeatY + Drop * (1 - share)), Eases.InQuad,
            then: () => Run(Roll(hero.level, shared)), delay: DropDelay, real: true);
    }

    IEnumerator<Wait> Roll(int from, int to)
    {
        Sparks.Emit(12);
        AudioModule.Instance.Sound_Custom("log_sit");
        // Takes one tick per level but at most 12. From 3 to 40 there are 12, the first showing 3
        // + 37 * 1 / 12 = 6 and the last exactly 40; from 3 to 5 there are two, showing 4 and 5.
        // The lower bound of 1 keeps the final level shown even when the two are equal.
        int ticks = Math.Clamp(to - from, 1, Ticks);
        for (int tick = 1; tick <= ticks; tick++)
        {
            yield return Wait.RealSeconds(RollSeconds / Ticks);
            LevelTxt.Value = UITools.Level(from + (to - from) * tick / ticks);
            // Each tick sounds a semitone higher, so a full roll of 12 ends an octave up at pitch
            // 2. The cast matters: integer division would give 0 until the last tick.
            AudioModule.Instance.Sound_Custom("level_tick", pitch: MathF.Pow(2, (float)tick / Ticks));
        }
        Sparks.Emit(30);
        AudioModule.Instance.Sound_Custom("campfire");
        var figure = Icon_.Figure;
        figure?.Play("special");
        yield return Wait.RealSeconds(1);
        // Looks at the figure again, because it may have gone during the second of waiting.
        figure.OrNull()?.Play("idle");
    }
}
