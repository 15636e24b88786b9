/*
 * Loads arenas and checks that neither team has an advantage from the map, the springs or the
 * order in which tanks are asked. The tests over Arenas read starts, zones and pickups from the
 * loaded scene and hold them against the NavGround and the drawn map, so they run two frames
 * first. The map is expected to look the same when it is turned half round its middle: what lies
 * at (x, z) has its partner at (-x, -z). The last two tests drive or throw real tanks instead.
 */
using System.Reflection;
using Game.Ai;
using Game.Ai.Navigation;
using Game.Battle.Arenas;
using Game.Battle.Modes;
using Game.Combat;
using Game.Devices.Detectors;
using Game.Devices.Springs;
using Tests.Net;
using Tests.Tanks;

namespace Tests.Battle;

/// <summary>All arenas that there are.</summary>
public sealed class ArenaFairnessTests
{
    /// <summary>The share by which the ways of two teams may differ.</summary>
    const float Fair = 0.05f;

    /// <summary>Metres from side to side.</summary>
    const float ZoneSize = 8;

    /// <summary>
    /// Found by reflection, so a new arena is tested without being listed here, provided that its
    /// path begins with this prefix. An arena class without a Resource attribute makes the search
    /// itself fail.
    /// </summary>
    static IEnumerable<string> Arenas => typeof(ArenaScene).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(ArenaScene)))
        .Select(static type => type.GetCustomAttribute<ResourceAttribute>()!.Path).Where(static path => path.StartsWith("Game_OL"));

    /// <summary>Who drives himself, dry and without springs, gets everywhere; and nobody is sooner in the middle than the others.</summary>
    [GameTest, TestCaseSource(nameof(Arenas))]
    public void Is_fair(string arena)
    {
        using var battle = new TestBattle(arena);
        battle.Frames(2);
        var ground = NavGround.instance!;
        Vector3[][] teams = [[.. TeamStartPosition.teamAPoses.Select(static start => start.Position)], [.. TeamStartPosition.teamBPoses.Select(static start => start.Position)]];
        // The island of the first start is the measure for the rest: whatever is not on it counts
        // as out of reach. A negative number means no island, and comparing with that would prove
        // nothing.
        var home = ground.IslandAt(teams[0][0]);
        Assert.That(home, Is.GreaterThanOrEqualTo(0), "the first start");
        Assert.That(teams[0].Select(static start => start.XZ_To_Vector2().Length()), Is.Ordered, "who comes first does not start in a corner");
        // Seat by seat, the second team's start is the first one's with both signs changed: (3,
        // -20) faces (-3, 20). Heights are not compared.
        Assert.That(teams[1].Select(static start => new Vector2(start.X, start.Z)), Is.EqualTo(teams[0].Select(static start => -new Vector2(start.X, start.Z))), "seat by seat");

        var places = teams.SelectMany(static starts => starts.Select(static start => ("start", start)))
            .Concat(Scene.FindAll<OccupiedPlace>().Select(static zone => ("zone", zone.Object.Position)))
            .Concat(Scene.FindAll<NetTankEnterDetector>().Select(static thing => (thing.Object.Name, thing.Object.Position)));
        Assert.That(places.Where(place => ground.IslandAt(place.Item2) != home), Is.Empty, "cannot be reached");

        var map = ((DrawnShape)ground.Shape).Map;
        // Half the depth is enough, since the other half is reached through the turned place. The
        // 36 points of a square form a grid of six by six, half a metre apart: i = 0 gives (-1.25,
        // -1.25) and i = 35 gives (1.25, 1.25). For the rows, i / 6 has to stay a division of
        // whole numbers.
        var squares = from x in Enumerable.Range(0, map.Width)
                      from z in Enumerable.Range(0, map.Depth / 2)
                      from i in Enumerable.Range(0, 36)
                      select map.FloorOf(x, z) + new Vector3(i % 6 - 2.5f, 0, i / 6 - 2.5f) / 2;
        // Read from left to right: whether the place is at home must equal whether its partner is.
        // Places that neither can reach are fine.
        Assert.That(squares.Where(place => ground.IslandAt(place) == home != (ground.IslandAt(place with { X = -place.X, Z = -place.Z }) == home)), Is.Empty, "only one team can drive there");

        if (Scene.Find<BaseTeamPlayMode>() == null)
            return; // in a brawl nobody has a side, and who finds no start begins anywhere
        Assert.That(teams.Select(static starts => starts.Length), Is.All.GreaterThanOrEqualTo(3));
        var ways = Array.ConvertAll(teams, starts => starts.Average(start => WayToMiddle(ground, start)));
        TestContext.Out.WriteLine($"{arena}: {ways[0]:0.0} m and {ways[1]:0.0} m to the middle");
        // With 40 m for one team, the other may have up to just under 42 m on average.
        Assert.That(ways.Max() / ways.Min(), Is.LessThan(1 + Fair));
    }

    /// <summary>One begins anywhere on a start; a tank reaches almost a metre to each side.</summary>
    [GameTest, TestCaseSource(nameof(Arenas))]
    public void Nobody_starts_in_a_wall(string arena)
    {
        using var battle = new TestBattle(arena);
        battle.Frames(2);
        var map = ((DrawnShape)NavGround.instance!.Shape).Map;
        (int X, int Z)[] corners = [(-1, -1), (-1, 1), (1, -1), (1, 1)];
        // Half a unit in the start's own space is its edge, with its size and turn taken into
        // account; 0.95 m further on, along the axes of the world, is the outside of a tank.
        var places = TeamStartPosition.teamAPoses.Concat(TeamStartPosition.teamBPoses)
            .SelectMany(start => corners.Select(corner => start.PointToWorld(new(corner.X / 2f, 0, corner.Z / 2f)) + new Vector3(corner.X, 0, corner.Z) * 0.95f));
        // The map counts from its corner and the world from the middle, hence the shift by half
        // the size.
        Assert.That(places.Where(place => map[place + new Vector3(map.Size.X, 0, map.Size.Y) / 2].Walls.Count > 0), Is.Empty);
    }

    /// <summary>Where springs show a way to the zone, they throw a tank right into it.</summary>
    [GameTest]
    [TestCase("Game_OL_5")]
    [TestCase("Game_OL_11")]
    public void Springs_lead_into_the_zone(string arena)
    {
        using var battle = new TestBattle(arena);
        battle.Frames(2);
        var zone = Scene.FindAll<OccupiedPlace>().Single().Object;
        foreach (var spring in Scene.FindAll<NetDirectSpringBox>())
        {
            var tank = Template.Make(ResourcePath.TankRoot + TankType.E1, at: spring.Object.Position).Get<NetTankBody>();
            Network.Spawn(tank.Object);
            // Thrown up, falling, landed: the three waits need this order, for a tank that rests
            // on the spring would already pass the last one.
            battle.Until(() => tank.RigidBody!.Velocity.Y > 1);
            battle.Until(() => tank.RigidBody!.Velocity.Y < -1);
            battle.Until(() => tank.RigidBody!.Velocity.Y > -0.1f);
            var place = Vector3.Abs(tank.Object.Position - zone.Position);
            TestContext.Out.WriteLine($"{spring.Object.Position}: {tank.Object.Position}");
            // The zone is a square, so the larger of the two distances counts, and not the
            // straight line: at most 4 m to each side.
            Assert.That(MathF.Max(place.X, place.Z), Is.LessThan(ZoneSize / 2), $"{spring.Object.Position}");
            tank.Object.Destroy();
        }
    }

    /// <summary>With the same luck, both do the same in every step: nobody sees, fires or hits first because he is asked first.</summary>
    [GameTest]
    public void Equals_end_each_other_in_the_same_step([Values(1, 2)] int first)
    {
        // One constant number for everybody, so that no roll of chance can favour one of the two.
        Chance.Source = static () => 0.3;
        using var battle = new TestBattle("Tests/Game_OL_Field");
        // Both orders are tried, team 1 first and team 2 first. The two stand at (-2, -5) and (2,
        // 5) and are turned towards opposite sides, so each has the same view of the other.
        var tanks = Array.ConvertAll([first, 3 - first], static team => TankField.Put("E1", new Vector3(2, 0, 5) * (team == 1 ? -1 : 1), team, before: made =>
        {
            made.LocalRotation = Space.Turn(0, team == 1 ? 0 : 180);
            made.Add(new BTTankController { Character = BTAILevel.DodgePVPAI });
        }));
        foreach (var tank in tanks)
            tank.hp = 100;
        battle.Until(() => tanks.Any(static tank => tank.hp <= 0));
        // The wait ends with the first step in which somebody is out, and by then the other must
        // have reached zero too.
        Assert.That(tanks.Select(static tank => tank.hp), Is.All.Zero, string.Join(", ", tanks.Select(static tank => $"{tank.teamID} at {tank.Object.Position}")));
    }

    /// <summary>
    /// Length of the path to the middle of the map, summed from point to point. The target takes
    /// its height from the floor of the middle square, since that need not be at zero.
    /// </summary>
    static float WayToMiddle(NavGround ground, Vector3 start)
    {
        var way = new List<Vector3>();
        var map = ((DrawnShape)ground.Shape).Map;
        var middle = new Vector3(0, map[map.Width / 2, map.Depth / 2].Floor, 0);
        Assert.That(ground.FindPath(start, middle, way), "the middle must be free");
        return way.Zip(way.Skip(1), Vector3.Distance).Sum();
    }
}
