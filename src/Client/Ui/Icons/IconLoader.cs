namespace ZovGame;

/// <summary>A reward icon with an entrance.</summary>
public interface IconInterface
{
    void Init(ItemObj item, bool canClick);
    /// <summary>In seconds.</summary>
    float GetAnimationTime();
    void PlayAnimation();
}

/// <summary>Keeps the place of a reward, and fills it with the icon of a hero or of an item.</summary>
public sealed class IconLoader : Component
{
    public const string HeroTemplate = ConfigInGame.IconHeroPath, ItemTemplate = ConfigInGame.IconItemPath;

    /// <summary>A window's own icons, in place of the built-in ones.</summary>
    public Node? iconhero, iconitem;

    public IconInterface? icon { get; private set; }

    /// <summary>For tight rows: its icons have no name below them.</summary>
    public static IconLoader Nameless(Area at)
    {
        var hero = Template.Make<IconHero>();
        var item = Template.Make<IconItem>();
        hero.text.Node.Active = item.linedown.Node.Active = hero.Node.Active = item.Node.Active = false;
        return new IconLoader { iconhero = hero.Node, iconitem = item.Node }.On(at, hero, item);
    }

    public void Init(ItemObj item, bool canClick)
    {
        bool isHero = item.ItemType == ItemData.ItemEnum.Creature;
        var made = iconhero != null
            ? ObjTools.CopyObject(Node, isHero ? iconhero : iconitem!)
            : ObjTools.CreateFromTemplate(Node, isHero ? HeroTemplate : ItemTemplate)!;
        made.Active = true;
        icon = made.Get<IconInterface>()!;
        icon.Init(item, canClick);
        made.Area!.Anchored = default;
    }

    /// <summary>For a hidden template in a row: puts a filled copy beside it for each stack.</summary>
    public void ShowCopies(List<ItemObj> stacks)
    {
        foreach (var stack in stacks)
        {
            var copy = this.Copy();
            copy.Node.Active = true;
            copy.Init(stack, canClick: true);
        }
    }

    public float GetAnimationTime() => icon!.GetAnimationTime();

    public void PlayAnimation() => icon!.PlayAnimation();
}
