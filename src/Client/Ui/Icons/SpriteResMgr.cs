/*
 * Keeps icon pictures in memory and hands them out. Init loads the card and creature sheets into
 * one dictionary keyed by path, and the hero item atlas into another; the getters for these only
 * look up, so they return null until it has run. Creature frames are instead fetched on the first
 * request and kept by folder. A reset replaces the instance, and the new one stays empty until its
 * own Init.
 */
namespace ZovGame;

/// <summary>
/// Serves the pictures of icons and cards by path, or by name out of one atlas. What is missing, or asked for before the login, is null.
/// </summary>
public sealed class SpriteResMgr
{
    const string HeroItems = ConfigInGame.PathHeroItems, Cards = "Images/PreBattleFrame",
        Creatures = "Images/l_icon/creature_icon", Small = "Images/UI_icon_611/";
    const string Bottom = "_bottom";
    const int IdleFrames = 4, LongestBareName = 18, LongestName = 30;

    readonly Dictionary<string, Sprite> spritesDic = [];
    readonly Dictionary<string, IReadOnlyList<Sprite>> herosDic = [];
    readonly Dictionary<string, Atlas> _dictCachedSpriteAtlas = [];

    static SpriteResMgr() => Boot.Resetting += () => Instance = new();

    public static SpriteResMgr Instance { get; private set; } = new();

    static Assets Assets => Stage.Current.Assets;

    public void Init()
    {
        LoadSprites(Cards, "battle_herocard");
        LoadSprites(Cards, "battle_herocard_mask");
        LoadSprites(Creatures, "icon_hero");
        LoadHeroBottomSprites(Creatures, "icon_hero_bottom");
        LoadSprites(Creatures, "icon_monster");
        LoadSprites(Creatures, "icon_boss");
        LoadSprites("Images/Arena", "iconbadge");
        LoadSpriteAtlas(HeroItems);
    }

    public void LoadSprites(string root, string sourceName) => Load(root, sourceName, "");

    /// <summary>
    /// The ending keeps these keys apart from those of icon_hero, which has the same root and may
    /// hold sprites of the same names.
    /// </summary>
    public void LoadHeroBottomSprites(string root, string sourceName) => Load(root, sourceName, Bottom);

    public void LoadSpriteAtlas(string root)
    {
        if (Assets.Find<Atlas>(root) is { } atlas) _dictCachedSpriteAtlas.TryAdd(root, atlas);
    }

    public Sprite? GetSprite(string path) => spritesDic.GetValueOrDefault(path);

    public Sprite? GetHeroBottomSprite(string path) => GetSprite(path + Bottom);

    public Sprite[] GetHeroIdleSprites(CreatureData creature) => [.. GetHeroFrames(creature).Take(IdleFrames)];

    /// <summary>The frames of standing, then those of the creature's motions.</summary>
    public IReadOnlyList<Sprite> GetHeroFrames(CreatureData creature)
    {
        string folder = creature.PrefabPath.Replace("Animation/ani_prefabs", "Ase");
        return herosDic.GetValueOrDefault(folder) ?? (herosDic[folder] = Assets.Sprites(folder));
    }

    /// <summary>Takes a bare name, or a path as the tables write it.</summary>
    public Sprite? GetHeroItemSprite(string? resName)
    {
        if (resName == null) return null;
        // The prefix has 19 characters, so a name of up to 18 cannot contain it.
        // "Images/UI_icon_611/abc" becomes "abc".
        if (resName.Length > LongestBareName) resName = resName.Replace(Small, "");
        // Measured after the first cut. This prefix has 28 characters, so it is removed only when
        // at least three others come with it.
        if (resName.Length > LongestName) resName = resName.Replace(Creatures + "/", "");
        return GetAtlasSprite(HeroItems, resName);
    }

    public Sprite? GetAtlasSprite(string path, string resName) => _dictCachedSpriteAtlas.GetValueOrDefault(path)?[resName];

    void Load(string root, string sheet, string ending)
    {
        // The key leaves out the sheet, and TryAdd keeps what is there, so among sheets of one
        // root the first loaded wins a shared name.
        foreach (var sprite in Assets.Sprites($"{root}/{sheet}")) spritesDic.TryAdd($"{root}/{sprite.Name}{ending}", sprite);
    }
}
