namespace ZovGame;

/// <summary>The small cell of a hero: portrait, level and marks in the frame of his star.</summary>
public sealed class ItemHero : Component
{
    public required Image bg, backBack, career, element, icon;
    public required Text levelTitle;
    public required Node plusObj;

    public static ItemHero Make(Area at)
    {
        var cell = new ItemHero
        {
            backBack = Slot.Ground(),
            bg = Slot.Ground(),
            icon = Slot.Part(At.Centre(0, 0)),
            element = Slot.Mark(0),
            career = Slot.Mark(1),
            levelTitle = Skin.Title("", 23, At.Bottom(30, 5, 11), 0),
            plusObj = Skin.Icon("star_up", At.BottomRight(32, 32, 5, 5)).Node,
        };
        var slot = Slot.Of(cell.backBack, cell.bg,
            Slot.Bust(cell.icon, new(192, 290)), cell.element, cell.career, cell.levelTitle, cell.plusObj);
        return cell.On(at, slot, slot.Body);
    }

    public void Init(int creatureId, int star, int level)
    {
        var row = CreatureData.Get(creatureId);
        bg.SetStarBgFront(star);
        backBack.SetStarBgBack(star);
        career.SetCareerIcon(row.Career);
        element.SetEleIcon(row.Element);
        SetLevelTitle(level);
        plusObj.Active = star > 1 && star % 2 == 1;
        icon.SetHeroBigIconWithPathId(row.BigIconPath, true, row.Offset_Small);
    }

    public void SetLevelTitle(int level) => levelTitle.Value = $"Lv {level}";
}
