namespace ZovGame;

/// <summary>One skill of a hero as a row that can be chosen: picture, name, step, and the way to its next step.</summary>
public sealed class SkillDetailItem : Component
{
    public const float Height = 92;

    const int GroupDigits = 4;
    const float IconPlace = 72;

    public required Text NameText, LvText, BarPercent;
    public required Image IconImg, Bar;
    public required Toggle Toggle;

    /// <summary>What the window writes for the chosen row.</summary>
    public string DetailStr { get; private set; } = "";

    /// <summary>For a place on paper of its <see cref="Height"/>.</summary>
    public static SkillDetailItem Make(Area at)
    {
        var chosen = new Node("Chosen", At.Fill(3),
            new RoundFill { Color = Hues.PaleGold, Radius = 22, Line = 5, LineColor = Lacquer.Sun.Lip, Catches = false });
        var row = new SkillDetailItem
        {
            IconImg = Slot.Part(At.Centre(IconPlace, IconPlace)),
            NameText = Skin.Label("", 36, At.Inset(104, 10, 384, 10), align: 0),
            LvText = Skin.Label("", 32, At.Right(104, 270, 10), align: 1),
            Bar = new Image { Sprite = Art.Kit("bar_leaf"), Catches = false }.On(At.Fill()),
            BarPercent = Skin.Title("", 28, At.Fill()),
            Toggle = new() { Mark = chosen },
        };
        return row.On(at, new Image { Sprite = Art.Kit("well") }, row.Toggle, new ToggleSound { On = "ui_tab" },
            chosen,
            new Node("Icon", At.Spot(Anchor.Left, 0, 0, x: 52), row.IconImg),
            row.NameText,
            row.LvText,
            new Node("Trough", At.Spot(Anchor.Right, 228, 42, x: -138),
                new Image { Sprite = Art.Kit("bar_back"), Catches = false }, row.Bar, row.BarPercent));
    }

    /// <param name="lv">The hero's level.</param>
    public void Init(int skillgroupid, int lv)
    {
        Node.Active = skillgroupid != 0;
        if (skillgroupid == 0) return;
        var group = SkillGroupData.Get(skillgroupid);
        // Below its first threshold a group has no skill yet, and shows the one to come.
        int skill = IDTools.GetSkillID(skillgroupid, Math.Max(lv, group.LvArray[0]));
        NameText.Value = SkillData.Get(skill).Name;
        LvText.Value = UITools.Level(int.Parse($"{skill}"[GroupDigits..]));
        IconImg.SetPicture(group.Icon);
        IconImg.Node.Scale = new(new Vector2(IconPlace / IconImg.Node.Area!.Width), 1);

        var thresholds = DataTools.Array2ListClearZero(group.LvArray).ConvertAll(threshold => (int)threshold);
        int index = Math.Min(thresholds.Count(threshold => threshold <= lv), thresholds.Count - 1);
        int next = thresholds[index], prev = thresholds[Math.Max(index - 1, 0)];
        int level = Math.Min(lv, thresholds[^1]);
        DetailStr = SkillTools.GetSkillDesc(skillgroupid, level);
        BarPercent.Value = $"{level}/{next}";
        Bar.Filled = next == prev ? 1 : (float)(level - prev) / (next - prev);
    }
}
