/*
 * Drives a tank over a small map and looks at the strips its tracks leave there: on which ground,
 * how strong, how far apart, and when none may appear. Begin builds the map, the pool of strips
 * and a tank whose four corners tell where the tracks run; Drive then moves it by hand, and Strips
 * collects what has been laid. Begin has to come before Drive, as both share the fields tank and
 * map.
 */
using Game.Battlefield.Scenery;
using Game.Combat.Marks;
using Game.Combat.Paints;
using Game.Combat.RunningGear;
using Game.Combat.Surroundings;

namespace Tests.Combat.Marks;

public class SkidMarkOriginTests
{
    SceneObject tank = null!, map = null!;

    [GameTest]
    public void Both_tracks_leave_prints_on_soft_ground_only()
    {
        // Cells are 3 wide, so 1 to 11 stays on ":" and 25 to 35 on "."; the leap between them
        // passes over "s".
        Begin("::::ssss....");
        Drive(from: 1, to: 11);
        Assert.That(Strips().Select(strip => strip.band.Points[0].Strength), Is.EqualTo(new[] { 1, 1 }), "sand");
        Drive(from: 25, to: 35);
        Assert.That(Strips().Select(strip => strip.band.Points[^1].Strength), Is.All.EqualTo(1).Or.EqualTo(0.7f));
        Assert.That(Strips(), Has.Length.EqualTo(4), "a leap begins new strips");
        // Ten metres with a print each half metre make about 20.
        Assert.That(Strips()[0].band.Points, Has.Count.InRange(18, 21));
        // The tank drives along x at z = 4.5 with its corners 0.5 to either side, hence tracks at
        // 4 and 5.
        Assert.That(Strips().Select(strip => MathF.Round(map.PointToLocal(strip.band.Points[0].Place).Z, 1)).Distinct(), Is.EquivalentTo(new[] { 4f, 5f }));
    }

    [GameTest]
    public void A_hidden_tank_and_one_in_the_air_leave_none()
    {
        Begin("............");
        var bushes = Place(new("bushes") { new BushReginController(), new("bush", scale: new(100)) });
        Frames(20);
        Drive(from: 1, to: 5);
        // Once the bushes are gone, only the height of 0.3 can keep the second drive from leaving
        // prints.
        bushes.DestroyNow();
        Drive(from: 5, to: 9, height: 0.3f);
        Assert.That(Strips(), Is.Empty);
        Drive(from: 9, to: 12);
        Assert.That(Strips(), Has.Length.EqualTo(2));
    }

    [GameTest]
    public void Each_extra_place_has_a_name_of_its_own()
    {
        var place = new SceneObject("tail", at: new(0, 0, -1));
        // The same place is given twice on purpose: it must yield two origins, numbered by their
        // position in the list, after which the setter removes itself.
        tank = Place(new("tank") { place, new("hull") { new SkidMarkSetter { extraSkidMarkOrigions = [place, place], width = 0.2f }.As(out var setter) } });
        Frames();
        Assert.That(tank.FindAllBelow<SkidMarkOrigin>().Select(origin => (origin.Object.Name, origin.setTheWidth)), Is.EqualTo(new[] { ("ExtraSkilMark_0", 0.2f), ("ExtraSkilMark_1", 0.2f) }));
        Assert.That(setter.IsDestroyed);
    }

    void Begin(string row)
    {
        Screen.Size = Screen.UsualSize;
        map = Place(new BattleMap($"{row}\n{row}\n{row}").Build());
        Place(new("marks") { new SkidMarkPool() });
        tank = Place(new("tank")
        {
            new HealthColor(),
            new("corners")
            {
                new("fl", out var fl, at: new(0.9f, 0, 0.5f)), new("bl", out var bl, at: new(-0.9f, 0, 0.5f)),
                new("fr", out var fr, at: new(0.9f, 0, -0.5f)), new("br", out var br, at: new(-0.9f, 0, -0.5f)),
            },
            new("hull") { new DamperBody { targetFl = fl, targetBl = bl, targetFr = fr, targetBr = br }, new SkidMarkSetter() },
        });
        // It waits high above the ground, so that setting up leaves no prints.
        tank.Position = map.PointToWorld(new(1, 9, 4.5f));
        Frames(2);
    }

    void Drive(float from, float to, float height = 0)
    {
        // Steps of 0.1 a frame are far shorter than the distance between prints, so the strip is
        // not broken on the way.
        for (var x = from; x <= to; x += 0.1f)
        {
            tank.Position = map.PointToWorld(new(x, height, 4.5f));
            Frames();
        }
    }

    /// <summary>
    /// A strip with a single print is not yet laid and is left out.
    /// </summary>
    static SkidMarkSingle[] Strips() => [.. Scene.FindAll<SkidMarkSingle>().Where(strip => strip.IsLaid)];
}
