using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E5;

/// <summary>
/// Who drives through the wet mouth of a portrait has some blue paint on his next shells. Whom they hit fights for him until that has run off: best the castle, behind which the cube hangs.
/// </summary>
[Resource("Game_SA_E5_2")]
public sealed class PaintShop : BenchLevel
{
    static readonly BattleMap Map = new(
        """
        BBBBBBBBBBBBBBBBBB
        BBBBBBBBBBBBBBBBBB
        BB..............BB
        BB..............BB
        BB..BB.....BB...BB
        BB..............BB
        BB..............BB
        BB.....BB......bBB
        BB..............BB
        BB............BBBB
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
    protected override char? Goal => 'K';

    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['K'] = Enemy(TankType.E100, BTAILevel.Chasing, yaw: 180, hp: 5400, damage: 160),
        ['E'] = Enemy(TankType.E2, BTAILevel.DodgeFire, yaw: 180, hp: 2350, damage: 120),
        ['p'] = Prop(static () => PaintPool.Build(at: new(1.5f, 0, 0))),
        ['a'] = Prop("Props/PainterPanda", yaw: 0, static panda => panda.LocalPosition = new(3.4f, 0, 0.6f)),
        ['?'] = Cube(),
    };
}
