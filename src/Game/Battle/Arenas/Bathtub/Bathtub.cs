/*
 * Lays out the bathtub arena from two sheets of letters, and completes the scene in Decorate. That
 * lifts what stands on the sloping ends, then adds walls and water, and last the tap and the drain
 * if effects are on. The drain looks for the water's tide in the scene and follows its height.
 */
namespace Game.Battle.Arenas.Bathtub;

/// <summary>Once a minute the tap runs, and whatever one has hidden behind floats off.</summary>
[Resource("Game_OL_13")]
public sealed class Bathtub : ArenaScene
{
    /// <summary>
    /// Both sheets have 24 columns and 8 rows, and must keep the same measure. Things names the
    /// templates for D and g.
    /// </summary>
    static readonly ArenaMap Drawing = new(
        """
        BBBBBBBBBBBBBBBBBBBBBBBB
        BBBBBBBBBBBBBBBBBBBBBBBB
        BB....................BB
        BB.....b..BBB.......a.BB
        BB....................BB
        BB..BB.....s.......a..BB
        BB................s...BB
        BB....b........b..s.a.BB
        """,
        """
        ........................
        ........................
        ...........?.c..........
        ....x................+..
        ........D..g............
        ..........D.............
        .........g..c...........
        ........................
        """)
    {
        Theme = new() { Draw = static map => new TubModel(map), Softness = 0 },
        Things = new Dictionary<char, string> { ['D'] = "Props/Duck/Large", ['g'] = "Arenas/Sponge/Rough" },
    };

    protected override ArenaMap Map => Drawing;
    protected override GamePlayModeType Mode => GamePlayModeType.TeamFight;

    protected override void Decorate(SceneObject scene)
    {
        // The map is level: whatever stands on the ends of the tub has to be lifted.
        foreach (var group in new[] { "startsA", "startsB", "devices" })
            foreach (var thing in scene.Find(group)!.Children)
                thing.LocalPosition += new Vector3(0, Tub.FloorAt(thing.LocalPosition.X), 0);
        scene.Find("map")!.Add(TubWalls.Build(middle: new(Ground.Size.X / 2, 0, Ground.Size.Y / 2)));
        scene.Add(Draft("Arenas/BathWater"));
        // Without effects the water still comes and goes, since its tide belongs to BathWater.
        if (!Config.activateFX)
            return;
        scene.Add(Draft("Arenas/Tap"));
        scene.Add(Draft("Arenas/Drain"));
    }
}
