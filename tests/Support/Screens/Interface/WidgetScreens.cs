/*
 * Lays the interface widgets out on one canvas, in their different states, without a player or a
 * server conversation. Widgets first builds the tree from the small factory methods below, then
 * attaches it to the scene, fills the list and runs one frame. Only after that does it apply
 * focus, selection and pointer states, which need live widgets and cannot be given as properties.
 * Slots supplies the cells of the scrolling list.
 */
namespace Support;

static class WidgetScreens
{
    static readonly Color Word = Color.Hex(0x4A3A5E), Quiet = Color.Hex(0x927F95), Trough = Color.Hex(0x4E4070), Sand = Color.Hex(0xF6E8CB);

    /// <summary>Every widget in every state.</summary>
    [Screen("widgets")]
    static Game Widgets(Sitting _)
    {
        var game = Game.Empty();
        var coin = game.Stage.Assets.Sprite("Icons/gold");
        // These three are kept in variables because their states are set from outside, after or
        // apart from their making; the other keys are made in place.
        Button held = Key("held", Lacquer.Sun), hovered = Key("hovered", Lacquer.Sun), off = Key("off", Lacquer.Sun);
        off.Interactable = false;
        // Both fields are filled here, while the third one on the same paper stays empty and so
        // shows its placeholder.
        InputField selected = Field(At.TopLeft(440, 84, 36, 70)), written = Field(At.TopLeft(440, 84, 36, 170));
        selected.Value = "Sir Pickle";
        written.Value = "Bo 勇者";
        // The list is named because Build and Offset are called on it once the canvas is in the
        // scene.
        var list = new RecyclingList { Columns = 3, Gap = new(26), Padding = 20, Source = new Slots(coin) }.On(At.Fill());
        var canvas = new Node("canvas", new Canvas(), new ZovCanvusSettings(), new RoundFill { Color = Color.Hex(0x8FC3DE) }.On(At.Fill()),
            new Grid { Cell = new(232, 100), Gap = new(28), Padding = new(34, 36, 34) }.On(At.Top(420),
                Key("sun", Lacquer.Sun), Key("sky", Lacquer.Sky), Key("leaf", Lacquer.Leaf), Key("coral", Lacquer.Coral),
                Key("plum", Lacquer.Plum), Key("cream", Lacquer.Cream), Key("faded", Lacquer.Leaf, new Group { Alpha = 0.5f }),
                Key("grey", Lacquer.Coral, new Group { Look = Look.Grey }),
                hovered, held, off, new Plate { Lacquer = Lacquer.Sky, Pressed = true }.On(new Area())),
            Paper("Fields", At.TopLeft(512, 400, 34, 480), selected, written, Field(At.TopLeft(440, 84, 36, 270))),
            Paper("Choices", At.TopRight(468, 400, 34, 480), Tabs(), Bar(0.62f, 190, handle: true), Bar(0.35f, 262, handle: false), Bar(1, 322, handle: false)),
            Paper("Pictures", At.Top(400, 960, 34), new Grid { Cell = new(142), Gap = new(18, 10), Padding = new(35, 66, 35) }.On(At.Fill(),
                Picture(new() { Sprite = coin }), Picture(new() { Sprite = coin, Color = Lacquer.Coral.Face }),
                Picture(new() { Sprite = coin, Look = Look.Grey }),
                Picture(new() { Sprite = coin, Shadow = Lacquer.Ink.Fade(0.3f), ShadowOffset = new(6, -10) }),
                Picture(new() { Sprite = coin, Filled = 0.6f, Filling = Filling.Upwards }),
                Picture(new() { Sprite = coin, Filled = 0.7f, Filling = Filling.Clockwise }),
                new Mask { Radius = 71 }.On(new Area(), new RoundFill { Color = Lacquer.Plum.Face }.On(At.Fill()),
                    new Image { Sprite = coin }.On(At.Centre(170, 170, 24, -30))),
                new RawImage { Picture = coin.Sheet.Image }.On(new Area()),
                new Node("sliced", new Area(), new Image { Sprite = game.Stage.Assets.Sprite("Kit/panel") }.On(At.Inset(8, 8, -150, 8))),
                new Node("gap", new Area()),
                new Node("small", new Area(), new Plate { Lacquer = Lacquer.Leaf, Lip = 5, Shadow = false }.On(At.Centre(42, 42, -50)),
                    new Plate { Lacquer = Lacquer.Coral, Lip = 6, Radius = 99 }.On(At.Centre(70, 70, 30))),
                new RoundFill { Color = Lacquer.Ink.Fade(0.72f), Radius = 28 }.On(new Area()))),
            Paper("List", At.TopLeft(512, 440, 34, 1440),
                new RoundFill { Color = Sand, Radius = 24 }.On(At.Inset(28, 62, 28, 36), new Mask { Radius = 24 }, list)),
            new Group { Alpha = 0.6f }.On(At.TopRight(468, 440, 34, 1440),
                Paper("Fading", At.Fill(), new Stack { Gap = 24, Padding = new(50, 74, 50), CrossAlign = 0.5f }.On(At.Fill(),
                    Key("one", Lacquer.Sun), Key("picture", Lacquer.Sky), Key("of all", Lacquer.Leaf)))));
        canvas.Parent = game.Stage.Scene;
        // 500 cells in three columns make 167 rows, the last with two cells. The offset comes
        // after Build, so that there is content to scroll through.
        list.Build(500);
        list.Offset = 4000;
        game.Frame();

        selected.Focus();
        // With the caret at the end of "Sir Pickle", six steps left with Shift held select the six
        // letters of "Pickle".
        for (int i = 0; i < 6; i++) game.Stage.Keyboard.Press(Engine.Key.Left, shift: true);
        // One pointer cannot be in two places, so the buttons are told directly.
        hovered.Enter(game.Stage.Pointer);
        // The pointer enters before it presses, as it would in play, and no release follows, so
        // the button stays held for the picture.
        held.Enter(game.Stage.Pointer);
        held.Down(game.Stage.Pointer);
        return game;
    }

    /// <summary>
    /// The group may be null, as it is for the plain keys, and is then passed to On as it is. Given
    /// a group, the whole key is faded or greyed, plate and title together.
    /// </summary>
    static Button Key(string word, Lacquer lacquer, Group? group = null) =>
        new Button().On(At.Centre(300, 92), group, new Plate { Lacquer = lacquer }, Title(word, lacquer));

    /// <summary>
    /// The outline is mixed from the lip of the lacquer underneath and ink, so pass the lacquer of
    /// the plate that the title stands on, or the edge will not match it.
    /// </summary>
    static Text Title(string word, Lacquer on, float size = 44) =>
        new Text
        {
            Value = word,
            Size = size,
            Lettering = Lettering.Edged with { Edge = 0.1f, EdgeColor = on.Lip.Mix(Lacquer.Ink, 0.62f) }
        }.On(At.Inset(16, 0, 16, 10));

    /// <summary>
    /// The title plate is added after the content, which makes it the last child. Keep it there so
    /// that content reaching up to the top edge does not cover it.
    /// </summary>
    static Plate Paper(string title, Area at, params ReadOnlySpan<Thing?> content) => new Plate { Radius = 40, Lip = 8, Gloss = false }.On(
        [at, .. content, new Plate { Lacquer = Lacquer.Plum, Radius = 30 }.On(At.Spot(Anchor.Top, 290, 86), Title(title, Lacquer.Plum))]);

    /// <summary>
    /// Changes the image it is given instead of copying it, so hand it a new one for each cell.
    /// </summary>
    static Image Picture(Image image)
    {
        image.KeepAspect = true;
        return image.On(new Area());
    }

    /// <summary>
    /// The two texts are needed twice: as properties, so that the field can write to them, and as
    /// children, so that they are in the tree. They share the same inset, size and alignment, so
    /// typed words appear exactly where the placeholder stood.
    /// </summary>
    static InputField Field(Area at)
    {
        var field = new InputField
        {
            Label = new Text { Size = 38, Align = 0, Color = Word }.On(At.Inset(24, 0, 24)),
            Placeholder = new Text { Value = "Your name", Size = 38, Align = 0, Color = Quiet }.On(At.Inset(24, 0, 24)),
        };
        return field.On(at, new RoundFill { Color = Sand, Radius = 20, Line = 2, LineColor = Lacquer.Sand.Lip }, field.Placeholder, field.Label);
    }

    /// <summary>
    /// Both toggles point to the one group, which also hangs on the tabs' own node. The tab named
    /// "on" starts chosen and the other does not.
    /// </summary>
    static Node Tabs()
    {
        var group = new ToggleGroup();
        return new("tabs", At.Top(84, 72), group, new Stack { Across = true, Gap = 20, Align = 0.5f }, Tab("on", true), Tab("off", false));

        // The mark is the look of the chosen state: a full plate with its own title, laid last
        // over the quiet plate and text. It has to be a child as well as the Mark, since the
        // toggle is only given its node.
        Toggle Tab(string word, bool on)
        {
            var mark = new Plate { Lacquer = Lacquer.Sun, Radius = 22, Lip = 8, Shadow = false }.On(At.Fill(), Title(word, Lacquer.Sun, 36));
            return new Toggle { Group = group, IsOn = on, Mark = mark.Node }.On(
                At.Centre(186, 84), new Plate { Lacquer = Lacquer.Sand, Radius = 22, Lip = 6, Shadow = false },
                new Text { Value = word, Size = 36, Color = Quiet, Lettering = Lettering.Display }.On(At.Inset(bottom: 6)), mark);
        }
    }

    /// <summary>
    /// The handle flag decides more than the knob: with it the bar is sky blue and can be dragged,
    /// without it the bar is leaf green, cannot be used and has a null Handle. So Bar(0.62f, 190,
    /// true) is a slider and Bar(1, 322, false) a full progress bar.
    /// </summary>
    static Slider Bar(float value, float down, bool handle)
    {
        var fill = new Plate { Lacquer = handle ? Lacquer.Sky : Lacquer.Leaf, Radius = 99, Lip = 7, Shadow = false }.On(At.Fill());
        var knob = handle ? new Plate { Radius = 99, Lip = 6 }.On(At.Centre(58, 58)) : null;
        return new Slider { Value = value, Interactable = handle, Fill = fill.Node.Area, Handle = knob?.Node.Area }
            .On(At.Top(34, down, 42), new RoundFill { Color = Trough, Radius = 99, Line = 5 }, fill, knob);
    }

    /// <summary>
    /// Splits a cell's making from its filling. GetCell ignores the index and leaves colour and
    /// number unset, so whatever depends on the index belongs in Fill; otherwise a cell used again
    /// for another index would keep its old look.
    /// </summary>
    sealed class Slots(Sprite icon) : ICells
    {
        static readonly Lacquer[] Lacquers = [Lacquer.Sky, Lacquer.Plum, Lacquer.Leaf, Lacquer.Coral];

        public Node GetCell(int index) => new("slot", At.Centre(116, 116), new Plate { Radius = 26, Lip = 8 },
            new Image { Sprite = icon, KeepAspect = true }.On(At.Inset(18, 12, 18, 28)),
            new Text { Size = 30, Align = 1, Lettering = Lettering.Edged }.On(At.Bottom(40, 8, 10)));

        /// <summary>
        /// The lacquers repeat every four cells: index 5 gives 5 % 4 = 1, which is Plum, with the
        /// text "5". Get and GetBelow rely on the plate and the text that GetCell put there.
        /// </summary>
        public void Fill(Node cell, int index)
        {
            cell.Get<Plate>()!.Lacquer = Lacquers[index % Lacquers.Length];
            cell.GetBelow<Text>()!.Value = $"{index}";
        }

        /// <summary>
        /// Cells handed back are destroyed and not pooled here, so GetCell can build a new one
        /// without looking for a spare.
        /// </summary>
        public void Return(Node cell) => cell.Destroy();
    }
}
