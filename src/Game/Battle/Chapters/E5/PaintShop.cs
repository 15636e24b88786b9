/*
 * Describes a level through two text grids of 15 rows by 18 characters. The first is the ground;
 * the second places letters, which Cast turns into roles. Furnish then adds a heart on the floor
 * near the player's start.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E5;

/// <summary>
/// Who drives through a tray of blue paint has some of it on his next shells. Whom they hit fights for him until that has run off: best the castle, behind which the cube hangs.
/// </summary>
[Resource("Game_SA_E5_2")]
public sealed class PaintShop : BenchLevel
{
    /// <summary>
    /// Both grids must keep the same size, because a cell in one stands for the same place in the
    /// other. The theme is copied by "with", so the painted bench is set for this map only.
    /// </summary>
    static readonly BattleMap Map = new(
        """
        BBBBBBBBBBBBBBBBBB
        BBBBBBBBBBBBBBBBBB
        BB..............BB
        BB..............BB
        BB..BB.....BB...BB
        BB..............BB
        BB..............BB
        BB.....BB.....b.BB
        BB..............BB
        BB..........BB..BB
        BB..............BB
        BB..............BB
        BB..............BB
        BBBBBBBBBBBBBBBBBB
        BBBBBBBBBBBBBBBBBB
        """,
        """
        ..................
        ..................
        ......E..?........
        ..E..........E....
        ........K.........
        ..................
        .....E.....E......
        ..................
        ..................
        ..................
        ....a...@.p.......
        ..................
        ..................
        ..................
        ..................
        """)
    { Theme = Theme with { Draw = static map => new BenchModel(map) { IsPainted = true } } };

    protected override BattleMap Ground => Map;
    /// <summary>
    /// The same letter as the E100 in Cast, and it stands once in the grid.
    /// </summary>
    protected override char? Goal => 'K';

    /// <summary>
    /// A letter's entry serves all cells that bear it: the five E share one set of values.
    /// </summary>
    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['K'] = Enemy(TankType.E100, BTAILevel.Chasing, yaw: 180, hp: 5400, damage: 160),
        ['E'] = Enemy(TankType.E2, BTAILevel.DodgeFire, yaw: 180, hp: 2350, damage: 120),
        ['p'] = Prop(PaintTray.Build),
        ['a'] = Prop("Props/PainterPanda", yaw: 0, static panda => panda.LocalPosition = new(3.4f, 0, 0.6f)),
        ['?'] = Cube(),
    };

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        // Placed relative to '@', so it moves along when the start is moved in the grid.
        scene.Add(new SceneObject("painted heart", at: Middle('@') + new Vector3(0, 0, 5.2f)) { Model.Of<PaintedHeartModel>().Stand() });
    }
}
