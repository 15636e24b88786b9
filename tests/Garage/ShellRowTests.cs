/*
 * Drives BaseSmoothDrag directly: Begin puts a Row with four children on a rail before a camera,
 * and the tests call CheckSpring, Pull, Release and Grab on it. The choice comes back through
 * Chosen, and Forward keeps the last value that Place got for an index. Place i is in the middle
 * when the local X of the row is -5 * i.
 */
using Game.Garage.Shells;

namespace Tests.Garage;

/// <summary>A row that one pushes with a finger.</summary>
public sealed class ShellRowTests
{
    sealed class Row : BaseSmoothDrag
    {
        public int Chosen { get; private set; } = -1;
        public Dictionary<int, float> Forward { get; } = [];

        protected override int ChildrenCount => 4;
        protected override void OnSetCurrentLocateIndex(int index) => Chosen = index;
        protected override void Place(int index, float offset, float forward) => Forward[index] = forward;
    }

    static Row Begin(float x)
    {
        Place(new("camera", at: new(0, 0, -10)) { new Camera() });
        Place(new("rail") { new("row", at: new(x, 0, 0)) { new Row().As(out var row) } });
        return row;
    }

    /// <summary>
    /// Speed shifts the aim by at most two units. From -7, speed -60 aims at -9, which is 1.8
    /// places and rounds to 2; speed 60 aims at -5, place 1. From -20 the aim of -22 lies beyond
    /// the end, so the last place, 3, is taken.
    /// </summary>
    [GameTest]
    [TestCase(-7, 60, 1, Description = "a throw carries it on by two units at most")]
    [TestCase(-7, -60, 2)]
    [TestCase(-7, 0, 1)]
    [TestCase(-7.6f, 0, 2)]
    [TestCase(5, 0, 0, Description = "one thing beyond the end")]
    [TestCase(-20, -60, 3)]
    public void When_one_lets_go_it_swings_to_the_nearest(float x, float speed, int index)
    {
        var row = Begin(x);
        row.CheckSpring(speed);
        Assert.That(row.Chosen, Is.EqualTo(index));
        Frames(24);
        // After 24 frames it is still on its way, after 26 it is exactly there.
        Assert.That(row.Object.LocalPosition.X, Is.Not.EqualTo(-5f * index).Or.EqualTo(x));
        Frames(2);
        Assert.That(row.Object.LocalPosition.X, Is.EqualTo(-5f * index));
        Assert.That(row.Forward[index], Is.EqualTo(-1), "it steps forward");
        Assert.That(row.Forward[(index + 2) % 4], Is.Zero);
    }

    [GameTest]
    public void It_goes_with_the_finger_and_one_place_beyond_its_ends()
    {
        var row = Begin(0);
        // Pull takes screen distances, so this is the width of one world unit on the screen.
        var unit = Camera.Main!.ToScreen(new(1, 0, 0)).X - Camera.Main.ToScreen(default).X;
        row.Pull(new(-3 * unit, 400));
        Assert.That(row.Object.LocalPosition.X, Is.EqualTo(-3).Within(0.01f));
        row.Pull(new(50 * unit, 0));
        Assert.That(row.Object.LocalPosition.X, Is.EqualTo(5));
        row.Pull(new(-90 * unit, 0));
        Assert.That(row.Object.LocalPosition.X, Is.EqualTo(-20));
        row.Release(default);
        Frames(10);
        // Ten frames are too few for the swing to end, so the row is caught while it moves.
        row.Grab();
        var held = row.Object.LocalPosition.X;
        Frames(10);
        Assert.That(row.Object.LocalPosition.X, Is.EqualTo(held), "a finger stops it");
    }
}
