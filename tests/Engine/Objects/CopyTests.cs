/*
 * Tests that a copied component becomes independent of its source, and that Assets.Faults names
 * fields which a template leaves unusable. Template.Make builds a component through its Tree
 * method; Cell is a complete example and Torn a deliberately faulty one.
 */
namespace Engine.Tests;

public sealed class CopyTests : StageTest
{
    [Fact]
    public void ACopyLeadsIntoItselfAndStartsFresh()
    {
        var outside = new Text { Value = "outside" }.On(At.Fill());
        var cell = Template.Make<Cell>();
        cell.Node.Parent = Game.Stage.Scene;
        // One reference into the tree and one out of it: the first must lead to the copy's own
        // label, the second to the same text as before.
        cell.Others = [cell.Label, outside];
        cell.Number = 7;
        cell.Take();

        var copy = cell.Copy();

        Assert.Equal(7, copy.Number);
        Assert.NotSame(cell.Label, copy.Label);
        Assert.Equal([copy.Label, outside], copy.Others);
        Assert.Equal(0, copy.Taken);
        copy.Button.Press!();
        // The source was taken once above. The copied Press must call the copy's Take; still bound
        // to the source, it would give (2, 0).
        Assert.Equal((1, 1), (cell.Taken, copy.Taken));
        Assert.Equal("Cell(Clone)", copy.Node.Name);
    }

    [Fact]
    public void AForgottenFieldIsNamed()
    {
        Assert.Empty(Assets.Faults(Template.Make<Cell>().Node));
        Assert.Equal(["Torn: Torn.Label is empty", "Torn: Button.Press holds a lambda with values of its own"], Assets.Faults(Template.Make<Torn>().Node));
    }

    sealed class Cell : Component
    {
        public required Text Label;
        public required Button Button;
        public List<Text> Others = [];
        public int Number;

        public int Taken { get; private set; }
        public void Take() => Taken++;

        /// <summary>
        /// The fields are assigned while the tree is built. Press names a method of the component
        /// itself, which a copy can bind to its own instance.
        /// </summary>
        protected override Node Tree() => new("Cell", this, At.Fill(), Label = new Text().On(At.Fill()), Button = new Button { Press = Take }.On(At.Fill()));
    }

    // The compiler sees it too, in a class that is not public.
#pragma warning disable CS0649
    sealed class Torn : Component
    {
        /// <summary>
        /// Left empty on purpose and reported; Hint is empty as well, but its nullable type allows
        /// that.
        /// </summary>
        public required Text Label;
        public Text? Hint;

        protected override Node Tree()
        {
            int number = 3;
            // The lambda captures a local variable, which is the second fault expected.
            return new("Torn", this, new Button { Press = () => number++ });
        }
    }
}
