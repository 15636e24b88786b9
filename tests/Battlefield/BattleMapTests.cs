/*
 * Tests how maps drawn as text become ground, walls, water, thickets and places for objects. A
 * BattleMap reads one picture or several layers of them; some tests question it directly, while
 * others build it into the scene and probe the result with rays. Pictures are read from the top,
 * but the map's own coordinates count from the bottom, so rows have to be turned round when the
 * two are compared.
 */
using Game.Battlefield.Scenery;
using Game.Combat.Surroundings;

namespace Tests.Battlefield;

public sealed class BattleMapTests
{
    /// <summary>
    /// The second picture is laid on top of the first: in the top row, column 7 has a b of 1 metre
    /// under an S of 2, which gives 3. Ramps side by side share one climb, so &gt;&gt;2 in the
    /// third row gives 1, 3 and 4 in the middle of its cells. Whoever changes a picture has to
    /// change Heights with it.
    /// </summary>
    static readonly BattleMap Map = new(
        """
        2.B.S.b..
        1...~....
        .>>2.....
        1>...1<.v
        .......n.
        """,
        """
        ......S.1
        1........
        .........
        .........
        .........
        """);

    /// <summary>How high one stands in the middle of each cell, in metres.</summary>
    static readonly float[][] Heights =
    [
        [4, 0, 2, 0, 2, 0, 3, 0, 2],
        [4, 0, 0, 0, -0.62f, 0, 0, 0, 0],
        [0, 1, 3, 4, 0, 0, 0, 0, 0],
        [2, 3, 0, 0, 0, 2, 1, 0.56f, 1],
        [0, 0, 0, 0, 0, 0, 0.56f, 1.15f, 0.56f],
    ];

    [GameTest]
    public void A_map_is_as_high_as_its_pictures_say()
    {
        var map = Place(Map.Build());
        for (var row = 0; row < Map.Depth; row++)
            for (var x = 0; x < Map.Width; x++)
            {
                // Row 0 is the top of the picture and lies furthest up the z axis: with five rows
                // of 3 metres its middle is at z 13.5. The ray starts at 20, above the highest
                // block.
                var from = map.PointToWorld(new((x + 0.5f) * BattleMap.CellSize, 20, (Map.Depth - 1 - row + 0.5f) * BattleMap.CellSize));
                Assert.That(World.Ray(from, -Vector3.UnitY, out var hit, Layer.Default, triggers: false));
                Assert.That(hit.Point.Y, Is.EqualTo(Heights[row][x]).Within(0.02f), $"column {x + 1}, row {row + 1}");
            }
    }

    /// <summary>Most of the edge is two blocks high.</summary>
    [GameTest]
    public void The_country_goes_on_around_a_map_at_the_height_of_its_edge()
    {
        var map = new BattleMap("22222\n2...2\n~...2\n22.12");
        var sheets = new GroundModel(map).Draft(detail: 2);
        foreach (var way in new[] { Vector3.UnitX, -Vector3.UnitX, Vector3.UnitZ, -Vector3.UnitZ })
        {
            // For a map of 5 by 4 cells the edge is 7.5 metres from the middle along x and 6 along
            // z.
            var middle = new Vector3(map.Size.X, 0, map.Size.Y) / 2;
            var edge = Math.Abs(Vector3.Dot(middle, way));
            // The margin leaves out corners on the edge itself, which belong to the map as much as
            // to the country around it.
            var corners = sheets.SelectMany(static sheet => sheet.Vertices).Where(corner => Vector3.Dot(corner.Position - middle, way) > edge + 0.1f).ToList();
            Assert.That(corners.Max(corner => Vector3.Dot(corner.Position - middle, way)), Is.GreaterThan(100), "as far as one sees");
            // Takes the corner nearest to a point one metre outside the middle of the edge. On the
            // lower side that point lies beside a gap in the wall, and the country must still be
            // at the common height of 4.
            Assert.That(corners.MinBy(corner => Vector3.Distance(corner.Position, middle + way * (edge + 1) + new Vector3(0, 4, 0))).Position.Y, Is.EqualTo(4).Within(0.1f));
        }
    }

    /// <summary>
    /// The second index counts from the bottom, so 4 is the top row. Column 6 is brick at half a
    /// metre and stone at 2, because the two layers meet at 1 metre.
    /// </summary>
    [TestCase(2, 1, Stuff.Brick), TestCase(6, 0.5f, Stuff.Brick), TestCase(6, 2, Stuff.Stone), TestCase(0, 3, Stuff.Grass), TestCase(3, 1, Stuff.Nothing)]
    public void A_map_knows_what_it_is_made_of(int x, float height, Stuff stuff) => Assert.That(Map[x, 4].At(height), Is.EqualTo(stuff));

    [GameTest]
    public void Whoever_is_in_a_pool_or_at_the_edge_is_noticed()
    {
        var map = Place(Map.Build());
        Vector3 pool = map.PointToWorld(new(13.5f, 5, 10.5f)), field = map.PointToWorld(new(16.5f, 1, 10.5f));
        Assert.That(World.Ray(pool, -Vector3.UnitY, out var hit) && hit.Object.Layer == Layer.Water);
        // The ray climbs half a metre for each metre: from x 16.5 it would reach the edge at 27 at
        // a height of 6.25, well over the blocks. The bound has to stop whoever flies out, too.
        Assert.That(World.Ray(field, Vector3.UnitX with { Y = 0.5f }, out _, Layer.Bound));
    }

    /// <summary>
    /// The further pictures are upper layers. The cases are an unknown character, a layer of
    /// another size, and a full block on a half-high one.
    /// </summary>
    [TestCase("..\n.?", "'?' in column 2, row 2"), TestCase("..\n..", "as large as the first: 2 x 2", "."), TestCase("b.\n..", "'1' in column 1, row 1", "1.\n..")]
    public void A_wrong_picture_is_named(string picture, string words, params string[] others)
    {
        // Either the constructor or Check may raise the error, so both are inside the call.
        var error = Assert.Catch(() => new BattleMap([picture, .. others]).Check(cast: []));
        Assert.That(error!.Message, Does.Contain(words));
    }

    [Test]
    public void A_boss_whose_character_is_a_wall_elsewhere_leaves_the_walls_below_him_alone()
    {
        var map = new BattleMap("BB\nB.", "..\n.B") { Marks = "B" };
        // As a mark, B is looked for in the top picture, although the lower one has three of them.
        // The lower ones still build a wall at (0, 0), and the mark adds no height at (1, 0).
        Assert.That(map.CellsOf('B'), Is.EqualTo(new[] { (1, 0) }));
        Assert.That((map[0, 0].Top, map[1, 0].Top), Is.EqualTo((BattleMap.BlockHeight, 0f)));
    }

    /// <summary>It throws to its right, and its template has turned it so that this is up the map.</summary>
    [GameTest]
    public void What_stands_on_a_map_is_turned_on_top_of_its_templates_own_turn_and_stands_on_bridges()
    {
        var map = new BattleMap("1.1", ".=.");
        var spring = Place(map.Place(new("Devices/Spring/Way", 1, 0, Turn: 90)));
        Assert.That(Vector3.Distance(spring.Right, Vector3.UnitX), Is.LessThan(0.001f));
        // The middle of three cells is at x 0, since the map is centred on its origin, and the
        // bridge between the blocks carries the spring at their height.
        Assert.That(spring.Position, Is.EqualTo(new Vector3(0, BattleMap.BlockHeight, 0)));
    }

    /// <summary>Cells are 3 metres wide.</summary>
    [GameTest, TestCase(4.5f, 1.5f, true), TestCase(3.5f, 1.5f, true), TestCase(3.3f, 1.5f, false), TestCase(6, 1.5f, true), TestCase(7.5f, 4.5f, true),
        TestCase(7.5f, 3, true), TestCase(6.2f, 3, false), TestCase(1.5f, 4.5f, false)]
    public void Thickets_hide_whoever_is_well_inside_and_have_no_gaps(float x, float z, bool isHidden)
    {
        // The thicket covers x 3 to 9 below and 6 to 9 above. At 3.5 one is half a metre inside
        // and hidden, at 3.3 not yet. The seams at x 6 and z 3 hide as well, but at (6.2, 3) the
        // open cell beside the corner is too near.
        var map = Place(new BattleMap("..#.\n.##.").Build());
        Assert.That(BushReginController.CheckInBush(map.PointToWorld(new(x, -0.01f, z))), Is.EqualTo(isHidden));
    }
}
