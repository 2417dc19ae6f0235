/*
 * Asks the player to confirm that the chosen hero takes the chosen slot, showing his values at his
 * own level beside those at the shared one. Show packs both sides, the hero's id and the slot into
 * the frame's arguments, and Init unpacks them and wires the buttons. Confirming hands the rest of
 * the arguments to the event module, while leaving goes back to the selection list.
 */
namespace ZovGame;

/// <summary>A hero at his own level and at the shared one.</summary>
[Template("Prefabs/ui/HeroResonanceAskFrame")]
public sealed class HeroResonanceAskFrame : Popup
{
    public required HeroResonanceDetail BeforeDetail, AfterDetail;
    public required Text LevelBefore, LevelAfter;
    public required Button OKBtn, CancelBtn;

    public TextEx Title => title;

    protected override (string, string?)? Quip => ("marlo", "ui_resonance_quip");

    protected override Node Tree() => Frame("Resonance_info",
        HeroResonanceDetail.Levels(out LevelBefore, out LevelAfter),
        HeroResonanceDetail.Comparison(out BeforeDetail, out AfterDetail),
        Skin.Row(At.Top(124), 30,
            CancelBtn = Skin.Key("cancel", Lacquer.Sky, At.Centre(370, 124)),
            OKBtn = Skin.Key("ui_resonance_join", Lacquer.Sun, At.Centre(370, 124))));

    public static void Show(HeroDetailUIData before, HeroDetailUIData after, int spaceId) => ShowFrame(FrameEnum.HeroResonanceAskFrame,
        [EventEnum.HERO_RESONANCE, "Resonance_info", before, after, "Resonance_success", before.rhdata.id, spaceId]);

    public override void Init(object[] objects)
    {
        // The indexes here are one higher than in the array built by Show: the event stands at 1,
        // the title at 2 and the two sides at 3 and 4. A change of that order must be made in both
        // places.
        var (before, after) = ((HeroDetailUIData)objects[3], (HeroDetailUIData)objects[4]);
        Title.Value = (string)objects[2];
        LevelBefore.Value = $"{before.rhdata.level}";
        LevelAfter.Value = $"{ResonanceModule.Instance.LevelResonance}";
        LevelAfter.Color = ResonanceModule.Instance.ColorLv;
        BeforeDetail.Init(before);
        AfterDetail.Init(after);
        AfterDetail.SetResonanceColor();
        CancelBtn.Clicked += Leave;
        OKBtn.Clicked += () =>
        {
            // The tail from 3 on carries before, after, the title of the success, the hero's id
            // and the slot's id, in that order.
            EventModule.Instance.HandleEvent((EventEnum)objects[1], objects[3..]);
            Hide();
        };
    }

    protected override void Leave()
    {
        // A second tap on the list's "Join" falls beside this shorter paper.
        if (ZovFrameManager.Instance!.StillCloses()) return;
        Hide();
        ShowFrame(FrameEnum.ResonanceSelectUI);
    }
}
