/*
 * Checks that an object's place in the world and its place in its parent agree after the parent is
 * changed, flattened or moved. The tests build small trees with Place, change something and read
 * the result without letting a frame pass, so the values must be right at once. AssertNear
 * compares by distance, since turning and scaling leave rounding errors.
 */
namespace Tests.Objects;

public class PlaceTests
{
    static void AssertNear(Vector3 found, Vector3 expected) => Assert.That(Vector3.Distance(found, expected), Is.LessThan(1e-4f), $"{found}, not {expected}");

    [GameTest]
    public void A_new_parent_leaves_the_world_as_it_is_or_the_place_in_the_parent()
    {
        var (thing, parent) = (Place(new("a", at: new(1, 2, 3), turn: new(10, 20, 30))), Place(new("b", at: new(5, 0, 0), turn: new(0, 90, 0), scale: new(2, 2, 2))));
        var degrees = thing.Degrees;
        thing.SetParent(parent);
        AssertNear(thing.Position, new(1, 2, 3));
        AssertNear(thing.Degrees, degrees);
        AssertNear(thing.Scale, Vector3.One);
        // The parent is twice as large, so the local scale must become 1 / 2 to keep the world
        // scale at 1.
        AssertNear(thing.LocalScale, new(0.5f));
        // Without keepPlace the local values stay, so the local 0.5 now shows as the world scale.
        thing.SetParent(Scene.Active, keepPlace: false);
        AssertNear(thing.Position, thing.LocalPosition);
        AssertNear(thing.Scale, new(0.5f));
    }

    [GameTest]
    public void Below_something_shrunk_to_nothing_all_stays_finite()
    {
        var (thing, flat) = (Place(new("a", at: new(1, 2, 3))), Place(new("b", scale: default(Vector3))));
        thing.SetParent(flat);
        // Fitting into a scale of zero would mean dividing by zero; the growth afterwards shows
        // which local values were stored instead.
        flat.LocalScale = Vector3.One;
        Assert.That((thing.Position.Length(), thing.Scale), Is.EqualTo((0f, Vector3.One)));
    }

    [GameTest]
    public void What_moves_takes_all_below_it_along_at_once()
    {
        var tank = Place(new("tank") { new("turret", at: new(0, 1, 0)) { new("muzzle", at: new(0, 0, 2)) } });
        var muzzle = tank.Find("turret/muzzle")!;
        AssertNear(muzzle.Position, new(0, 1, 2));
        tank.Position = new(10, 0, 0);
        tank.Find("turret")!.Forward = Vector3.UnitX;
        // The turret stands at (10, 1, 0) and now faces X, so the muzzle 2 ahead of it is at x =
        // 12.
        AssertNear(muzzle.Position, new(12, 1, 0));
        AssertNear(muzzle.PointToLocal(muzzle.PointToWorld(new(3, 4, 5))), new(3, 4, 5));
        AssertNear(muzzle.DirectionToLocal(Vector3.UnitX), Vector3.UnitZ);
        tank.LocalDegrees = new(-10, 0, 0);
        AssertNear(tank.LocalDegrees, new(350, 0, 0));
        Assert.That(tank.Forward.Y, Is.Positive, "a pitch below zero looks up");
    }
}
