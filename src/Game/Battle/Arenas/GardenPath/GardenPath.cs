/*
 * Describes the arena for ArenaScene: its map, its mode and what decorates it. Drawing holds two
 * pictures of equal size, one of the ground and one of what stands on it, along with the theme
 * that builds a GardenPathModel. Decorate adds chalk and daisies that belong to no cell.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.GardenPath;

/// <summary>Between the flower pots lie marbles. Every blast sends them through whoever holds the mat.</summary>
[Resource("Game_OL_1")]
public sealed class GardenPath : ArenaScene
{
    /// <summary>
    /// A letter in Things must match one in the second picture, in case too: a new marble needs
    /// both.
    /// </summary>
    static readonly ArenaMap Drawing = new(
        """
        SSSSSSSSSSSSSSSSSSSSSSSS
        SSSSSSSSSSSSSSSSSSSSSSSS
        SS....BB......B.......SS
        SS..B.BB..b...........SS
        SS..B..bb..b..........SS
        SS....................SS
        SS....................SS
        SS....................SS
        """,
        """
        ........................
        ........................
        ............?......a.a..
        ............c.+.........
        .................t......
        ........xRYLL.......a...
        ..........YRYR..........
        .........LYZZGG.........
        """)
    {
        Theme = new() { Draw = static map => new GardenPathModel(map), Softness = 0, Grass = Color.Hex(0x72AA44), GrassLight = Color.Hex(0x96C656) },
        Things = new Dictionary<char, string> { ['t'] = "Arenas/Tortoise", ['R'] = "Arenas/Marble/Red", ['Y'] = "Arenas/Marble/Yellow", ['G'] = "Arenas/Marble/Green", ['L'] = "Arenas/Marble/Blue" },
    };

    protected override ArenaMap Map => Drawing;
    protected override GamePlayModeType Mode => GamePlayModeType.Occupied;

    /// <summary>Beside each team's first start a game in chalk leads to the tortoise, and a daisy on the hedge looks on.</summary>
    protected override void Decorate(SceneObject scene)
    {
        foreach (var side in new[] { -1, 1 })
        {
            // Multiplying the place by side and turning by 180 degrees gives the second team the
            // exact image of the first.
            var turn = new Vector3(0, side < 0 ? 0 : 180, 0);
            scene.Add(new SceneObject("hopscotch", at: new Vector3(17.5f * side, 0.03f, 11.7f * side), turn: turn) { Model.Of<ChalkHopscotchModel>().Stand() });
            // The 0.7 is the height of the hedge in GardenPathModel.DrawHedge; change both
            // together.
            scene.Add(new SceneObject("daisy", at: new Vector3(30 * side, BattleMap.BlockHeight + 0.7f, 10.9f * side), turn: turn) { Lively.Stand<DaisyModel>() });
        }
    }
}
