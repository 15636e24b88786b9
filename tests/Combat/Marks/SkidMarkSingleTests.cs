/*
 * Lays prints one by one into a single strip and checks when it takes them, when it refuses and
 * how they fade. Begin fetches the strip from a fresh pool, and Lay puts a print on the x axis.
 * Tuples are evaluated from left to right, so a Count written after Lay already includes its
 * effect.
 */
using Game.Combat.Marks;

namespace Tests.Combat.Marks;

public class SkidMarkSingleTests
{
    SkidMarkPool pool = null!;
    SkidMarkSingle mark = null!;

    [GameTest]
    public void Prints_are_half_a_metre_apart_and_a_leap_or_a_pause_ends_the_strip()
    {
        Begin();
        // True means that the strip goes on, not that a print was added: 0.4 is too near to the
        // first one.
        Assert.That((Lay(0), Lay(0.4f), Count), Is.EqualTo((true, true, 1)));
        Assert.That((Lay(1), Count), Is.EqualTo((true, 2)));
        // A leap of 1.6 is refused and leaves the strip as it was, so 2, only 1 beyond the last
        // print, is still accepted.
        Assert.That((Lay(2.6f), Count), Is.EqualTo((false, 2)));
        Assert.That((Lay(2), Count), Is.EqualTo((true, 3)));
        Frames(51);
        Assert.That((Lay(3), Count), Is.EqualTo((false, 3)));
    }

    [GameTest]
    public void A_strip_that_has_hardly_begun_begins_elsewhere()
    {
        Begin();
        Lay(0);
        // With only one print there is nothing to break off, so the leap moves that print instead
        // of being refused.
        Assert.That((Lay(9), Count, mark.IsLaid), Is.EqualTo((true, 1, false)));
        Lay(10);
        Assert.That(mark.band.Points.Select(point => (point.Place.X, point.Along, point.Side)), Is.EqualTo(new[] { (9, 0, Vector3.UnitZ), (10, 1, Vector3.UnitZ) }));
    }

    [GameTest]
    public void The_newest_fifty_are_shown()
    {
        Begin();
        for (var x = 0; x < 60; x++)
            Lay(x);
        // Of the prints 0 to 59 the oldest ten are dropped, so the first is now at 10.
        Assert.That((Count, mark.band.Points[0].Place.X), Is.EqualTo((50, 10)));
    }

    [GameTest]
    public void Prints_fade_in_turn_and_the_strip_can_be_used_again()
    {
        Begin();
        mark.onMarkerBackToPool += () => Probe.Write("back");
        for (var x = 0; x < 6; x++)
            Lay(x, intensity: 0.6f);
        // Nothing fades for 149 frames. After 225 the oldest three are weaker, the first most of
        // all, and by 301 the strip is back in its pool.
        Frames(149);
        Assert.That(mark.band.Points.Select(point => point.Strength), Is.All.EqualTo(0.6f));
        Frames(76);
        Assert.That(mark.band.Points.Select(point => MathF.Round(point.Strength, 1)), Is.EqualTo(new[] { 0.3f, 0.4f, 0.5f, 0.6f, 0.6f, 0.6f }).Within(0.11f));
        AssertJournal("");
        Frames(76);
        AssertJournal("back");
        // IsActive is read before the pool is asked, as asking wakes the strip up again, emptied.
        // While it is in use the pool must hand out another.
        Assert.That((mark.Object.IsActive, pool.GetAEmptySkidMarkNew(0.2f)), Is.EqualTo((false, mark)));
        Assert.That((Count, mark.Object.IsActive, pool.GetAEmptySkidMarkNew(0.2f) != mark), Is.EqualTo((0, true, true)));
    }

    int Count => mark.band.Points.Count;

    void Begin()
    {
        pool = Place(new("marks") { new SkidMarkPool() }).Get<SkidMarkPool>();
        mark = pool.GetAEmptySkidMarkNew(0.35f);
    }

    bool Lay(float x, float intensity = 1) => mark.AddSkidMark(new(x, 0, 0), Vector3.UnitY, intensity);
}
