/*
 * Builds switches for elements and careers and reports their changes to the owner. When the
 * component is created, Wire hooks up the toggles below both groups. A change sends the switch's
 * number and state to the element or career handler and then calls the finish handler, so an owner
 * can note the choice first and refresh afterwards. Each handler has a single slot, read when a
 * switch changes: it may be registered late, and a second registration replaces the first.
 */
namespace ZovGame;

/// <summary>The filter above a list of heroes: a switch for each element and each career.</summary>
public sealed class HeroScreen : Component
{
    public const float Height = 140;

    const float Place = 78;

    public required Node elementGroup, careerGroup;

    Action<int, bool>? _selectElement, _selectCareer;
    Action? _onScreenFinish;

    /// <summary>
    /// Filled by Wire in WhenCreated, in the order in which the toggles are found below the group.
    /// </summary>
    public List<Toggle> elements { get; } = [];
    public List<Toggle> careers { get; } = [];

    /// <summary>For a place 1016 wide.</summary>
    public static HeroScreen Make(Area at)
    {
        // The elements take 5 * 78 = 390 from 26 to 416, the careers 7 * 78 = 546 from 444 to 990.
        // The divider at 428 stands in the gap between.
        var filter = new HeroScreen
        {
            elementGroup = Switches(At.Left(5 * Place, 26), PathTools.EleIconNames),
            careerGroup = Switches(At.Right(7 * Place, 26), PathTools.CareerIconNames),
        };
        return filter.On(at, Skin.Paper(At.Fill(), filter.elementGroup,
            new Node("Divider", At.Left(5, 5 * Place + 38, 32), new RoundFill { Color = Lacquer.Sand.Lip, Radius = 3 }),
                filter.careerGroup));
    }

    /// <summary>The elements alone, one above the other, for a place 600 high.</summary>
    public static HeroScreen Column(Area at)
    {
        // The career group is empty but must exist, because WhenCreated searches both groups for
        // toggles.
        var filter =
            new HeroScreen { elementGroup = Switches(At.Fill(), PathTools.EleIconNames), careerGroup = new("careerGroup", At.Fill()) };
        filter.elementGroup.Get<Stack>()!.Across = false;
        return filter.On(at, Skin.Paper(At.Fill(), filter.elementGroup, filter.careerGroup));
    }

    protected override void WhenCreated()
    {
        Wire(elementGroup, elements, (number, on) => _selectElement?.Invoke(number, on));
        Wire(careerGroup, careers, (number, on) => _selectCareer?.Invoke(number, on));
    }

    public void RegToggleHandlerElement(Action<int, bool> action) => _selectElement = action;
    public void RegToggleHandlerCareer(Action<int, bool> action) => _selectCareer = action;
    public void RegScreenFinishHandler(Action action) => _onScreenFinish = action;

    /// <summary>
    /// The first icon gets no switch. Adding 1 makes up for the skipped entry, so each number
    /// equals the icon's index in the array: icons[1] reports 1.
    /// </summary>
    static Node Switches(Area at, string[] icons) => Skin.Row(at, 0, [.. icons.Skip(1).Select((icon, i) => Switch(icon, i + 1))]);

    public static Toggle Switch(string icon, int number)
    {
        var ring = new Node("Chosen", At.Centre(Place - 2, Place - 2, y: 4), new Pop(),
            new RoundFill { Color = Lacquer.Sun.Face, Radius = Place, Line = 4, LineColor = Lacquer.Sun.Lip, Catches = false });
        return new Toggle { Mark = ring }.On(At.Centre(Place, Height - 20), new Image(), new CarryMsg { index = number }, new ToggleSound(),
            ring, Skin.Picture(SpriteResMgr.Instance.GetHeroItemSprite(icon), At.Centre(68, 68, y: 3)));
    }

    void Wire(Node group, List<Toggle> toggles, Action<int, bool> select)
    {
        toggles.AddRange(group.AllBelow<Toggle>());
        foreach (var toggle in toggles)
            toggle.Changed += on =>
            {
                // The number comes from the CarryMsg that Switch put on the same node. A toggle
                // without one would fail here.
                select(toggle.Node.Get<CarryMsg>()!.index, on);
                _onScreenFinish?.Invoke();
            };
    }
}
