/*
 * Checks path finding on maps drawn as text. Each test turns a picture into a BattleMap, places a
 * NavGround with that shape in the scene and then asks NavGround.instance for a way, so the
 * placing must come before the asking. The results are compared as a drawing, as a number of
 * points or as a plain yes or no. Follow needs no map and is tested on bare points.
 */
using Game.Ai.Navigation;
using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Tests.Ai;

public class NavTests
{
    /// <summary>From A to B; the way is drawn back into the map as the cells that it touches.</summary>
    [GameTest]
    [TestCase("A....B", "++++++", TestName = "Straight ahead")]
    [TestCase("......./A..1..B/...1.../...1...", ".+++++./++.1.++/...1.../...1...", TestName = "Around a wall")]
    [TestCase("A.~.B/..~../..~..", "no way", TestName = "Tanks do not swim")]
    [TestCase("A.111B1/..111.1", "no way", TestName = "Up a step")]
    [TestCase("A..>11B/...1111", "+++++++/...1111", TestName = "Up a ramp")]
    [TestCase("A..S..B/...S.../.......", "++.S.++/.++S++./..+++..", TestName = "Around a tower")]
    public void The_way(string picture, string expected)
    {
        var rows = picture.Split('/');
        // A and B are only marks, so they become ground again. B takes the height of its
        // neighbours: in "A..>11B" it turns into 1, in "A....B" into a dot.
        var map = new BattleMap(string.Join('\n', rows).Replace('A', '.').Replace('B', picture.Contains("11B") ? '1' : '.'));
        var scene = new SceneObject("map") { new NavGround { Shape = new DrawnShape(map) } };
        Place(scene);
        Vector3 Find(char sign)
        {
            var row = Array.FindIndex(rows, row => row.Contains(sign));
            // The first row of a picture is the farthest one, so rows count backwards: of three
            // rows, row 0 lies at 2.
            return map.PlaceOn(rows[row].IndexOf(sign), rows.Length - 1 - row);
        }
        var path = new List<Vector3>();
        var isThere = NavGround.instance!.FindPath(Find('A'), Find('B'), path);
        Assert.That(isThere ? Draw(rows, path) : "no way", Is.EqualTo(expected));
    }

    /// <summary>Three metres along a way with a bend after two, and along one that ends there.</summary>
    [GameTest]
    public void One_follows_a_way_for_some_metres()
    {
        // The first 2 m are used up at the bend, and the third leads to x = 1 on the next stretch.
        // The shorter way has only 2 m, so Follow stops at its end and keeps the last direction.
        Vector3 bend = new(0, 0, 2), end = new(4, 0, 2);
        Assert.That(NavGround.Follow([default, bend, end], 3), Is.EqualTo((new Vector3(1, 0, 2), Vector3.UnitX)));
        Assert.That(NavGround.Follow([default, bend], 3), Is.EqualTo((bend, Vector3.UnitZ)));
    }

    [GameTest]
    [TestCase("Devices/Mousetrap", false)]
    [TestCase("Devices/Mousetrap/Tempting", true)]
    public void Nobody_drives_into_a_mousetrap_unless_he_sees_only_the_cheese(string kind, bool isCaught)
    {
        var map = new BattleMap(".......\n.......\n.......");
        var trap = Template.Draft(kind);
        trap.LocalPosition = map.PlaceOn(3, 1);
        Place(new("map") { new NavGround { Shape = new DrawnShape(map) }, trap });
        var path = new List<Vector3>();
        Assert.That(NavGround.instance!.FindPath(map.PlaceOn(0, 1), map.PlaceOn(6, 1), path));
        // Two points are just start and end, a straight line over the trap in the middle. A way
        // round it needs more.
        Assert.That(path.Count == 2, Is.EqualTo(isCaught), "straight across");
    }

    [GameTest]
    [TestCase(1, true)]
    [TestCase(3.2f, false)]
    public void A_thing_made_larger_is_in_the_way_as_far_as_it_reaches(float scale, bool isThereAWay)
    {
        var map = new BattleMap(".......\n.......\n.......");
        // Scale multiplies the size: 3 × 3.2 = 9.6 closes all three rows, while 3 × 1 leaves a way
        // beside the thing.
        Place(new("map") { new NavGround { Shape = new DrawnShape(map) }, new("thing", at: map.PlaceOn(3, 1), scale: new(scale)) { new Obstacle { Size = new(3) } } });
        Assert.That(NavGround.instance!.FindPath(map.PlaceOn(0, 1), map.PlaceOn(6, 1), []), Is.EqualTo(isThereAWay));
    }

    /// <summary>
    /// Walks along each stretch in steps of a fiftieth and marks the cell below each step, with
    /// rows turned round as in Find. The map's corner must be at the origin, since a place divided
    /// by the cell size is used as an index. A step outside the map would throw.
    /// </summary>
    static string Draw(string[] rows, List<Vector3> path)
    {
        var drawn = rows.Select(row => row.Replace('A', '.').Replace('B', '.').ToCharArray()).ToArray();
        for (var i = 1; i < path.Count; i++)
            for (var share = 0f; share <= 1; share += 0.02f)
            {
                var at = Vector3.Lerp(path[i - 1], path[i], share) / BattleMap.CellSize;
                drawn[rows.Length - 1 - (int)at.Z][(int)at.X] = '+';
            }
        return string.Join('/', drawn.Select(row => new string(row)));
    }
}
