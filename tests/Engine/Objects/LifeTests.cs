/*
 * Checks when nodes and components are created, enabled, started, disabled and destroyed, and what
 * handlers may do meanwhile. A Talker writes each of these calls into Heard, and News returns the
 * lines since the last time, so the expected lists fix the order exactly. Hang puts nodes on the
 * stage at once, Destroy waits for the frame, and DestroyNow does not.
 */
namespace Engine.Tests;

public sealed class LifeTests : StageTest
{
    [Fact]
    public void HandlersRunInTheirOrder()
    {
        // An inactive node hears nothing when it joins the scene, not even that it was created.
        var node = new Node("a", new Talker(Heard, "a"), new Node("b", new Talker(Heard, "b"))) { Active = false, Parent = Game.Stage.Scene };
        Assert.Empty(Heard);

        node.Active = true;
        // Each stage goes through the whole tree, parent first, before the next begins. A child
        // can thus count on its parent's siblings being created when it is enabled.
        Assert.Equal(["a created", "b created", "a enabled", "b enabled"], News());
        Game.Frame();
        Assert.Equal(["a started", "b started", "a frame", "b frame", "a late", "b late"], News());
        node.Children[0].Active = false;
        node.Children[0].Active = true;
        // Switching a node off and on again does not create or start it a second time.
        Assert.Equal(["b disabled", "b enabled"], News());

        // The node lives through one more frame and hears it in full before it goes.
        node.Destroy();
        Assert.True(node.Exists());
        Game.Frame();
        Assert.False(node.Exists());
        Assert.Equal(["a frame", "b frame", "a late", "b late", "a disabled", "b disabled", "a destroyed", "b destroyed"], News());
    }

    [Fact]
    public void AParentDestroyedAtOnceTakesLeavingChildrenWithIt()
    {
        var child = new Node("child", new Talker(Heard, "child"));
        var top = Hang(child);
        News();

        // The child leaves the list at once but is still waiting to be destroyed. Its parent must
        // take it along, and the next frame must not destroy it again.
        child.Destroy();
        Assert.Empty(top.Children);
        top.DestroyNow();
        Assert.Equal(["child disabled", "child destroyed"], News());
        Game.Frame();
        Assert.Empty(Heard);
    }

    [Fact]
    public void AHandlerCanNotWakeANodeThatIsBeingDestroyed()
    {
        var node = Hang();
        // The tuple assigns from left to right, so the handler switches the node off and then on
        // again while it is being disabled.
        node.Add(new Talker(Heard, "a") { OnDisabled = () => (node.Active, node.Active) = (false, true) });
        News();

        node.DestroyNow();

        Assert.Equal(["a disabled", "a destroyed"], News());
    }

    [Fact]
    public void WhatIsDestroyedComesBackIntoNoTree()
    {
        var bullet = new Node("bullet");
        var leaving = new Node("leaving");
        var (field, pool) = (Hang(bullet), Hang(leaving));
        // The handler tries to save the bullet by moving it into the pool. This, reordering a
        // leaving node and giving a destroyed one a new parent must all have no effect.
        bullet.Add(new Talker(Heard, "bullet") { OnDisabled = () => bullet.Parent = pool });
        News();

        leaving.Destroy();
        leaving.MoveToEnd();
        field.DestroyNow();
        field.Parent = pool;

        Assert.Equal(["bullet disabled", "bullet destroyed"], Heard);
        Assert.Empty(pool.Children);
    }

    [Fact]
    public void AChildThatMovesOutWhileItsParentLeavesTheStageStaysOnIt()
    {
        var child = new Node("child");
        var top = Hang(child);
        // The child moves to Kept while its old parent is being taken off the stage. It must not
        // be taken off with the rest, so its component stays live.
        child.Add(new Talker(Heard) { OnDisabled = () => child.Parent = Game.Stage.Kept });

        top.Parent = null;

        Assert.Equal((Game.Stage, true), (child.Stage, child.Components[0].Live));
    }

    [Fact]
    public void WhatIsMadeInTheMiddleOfAFrameStartsBeforeItHearsAnythingElse()
    {
        // The first Talker writes into a list of its own and serves only to run the action inside
        // a frame. Over two frames the new one hears a single frame and late, both after its
        // start.
        Hang(new Talker([])).After(0, () => Hang(new Talker(Heard, "a")));

        Game.Frame();
        Game.Frame();

        Assert.Equal(["a created", "a enabled", "a started", "a frame", "a late"], Heard);
    }

    [Fact]
    public void ASceneThatIsMissingIsReportedOnceAndTheOldOneStays()
    {
        var old = Hang();
        Game.Stage.Open("nowhere");

        // Open itself does not throw; the frame does, and the one after it must pass quietly.
        Assert.Contains("nowhere", Assert.Throws<AggregateException>(Game.Frame).Message);
        Game.Frame();

        Assert.True(old.ActiveInTree);
    }

    [Fact]
    public void AHandlerThatThrowsDoesNotStopItsNeighbours()
    {
        var node = Hang(new Talker([]) { OnDisabled = () => throw new InvalidOperationException() }, new Talker(Heard, "b"));
        // Two handlers of the same component throw, and the neighbour must still be disabled. The
        // exceptions wait for the next frame.
        node.Components[0].OnceDisabled(() => throw new InvalidOperationException());

        node.Active = false;

        Assert.Equal("b disabled", Heard[^1]);
        Assert.Throws<AggregateException>(Game.Frame);
    }

    [Fact]
    public void ANewSceneReplacesAllButWhatIsKept()
    {
        var old = Hang();
        var kept = new Node("kept one") { Parent = Game.Stage.Kept };
        Game.Stage.Assets.Add("logo", () => new Node("logo", new Node("picture")));

        // The change of scene waits for the frame, so the old one still exists right after the
        // call.
        Game.Stage.Open("logo");
        Assert.True(old.Exists());
        Game.Frame();

        Assert.False(old.Exists());
        Assert.True(kept.ActiveInTree);
        Assert.True(Game.Stage.Root.Find("logo/picture")!.ActiveInTree);
    }
}
