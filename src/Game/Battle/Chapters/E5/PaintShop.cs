using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E5;

/// <summary>
/// Who drives through a tray of blue paint has some of it on his next shells. Whom they hit fights for him until that has run off: best the castle, behind which the cube hangs.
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
        BB.....BB.....b.BB
        BB..............BB
        BB..BB......BB..BB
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
        ........@.p.......
        ..................
        ..................
        ..................
        ..................
        """)
    { Theme = Theme };

    protected override BattleMap Ground => Map;
    protected override char? Goal => 'K';

    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['K'] = Enemy(TankType.E100, BTAILevel.Chasing, yaw: 180, hp: 5400, damage: 160),
        ['E'] = Enemy(TankType.E2, BTAILevel.DodgeFire, yaw: 180, hp: 2350, damage: 120),
        ['p'] = Prop(PaintTray.Build),
        ['?'] = Cube(),
    };

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        var tip = Middle('@') + new Vector3(-7.7f, BattleMap.BlockHeight, 0.9f); // it juts out over the wood, beside its name
        scene.Add(new SceneObject("brush", at: tip, turn: new(0, 174, 0), scale: new(0.62f)) { Model.Of<PaintBrushModel>().Stand() });
        scene.Add(new SceneObject("puddle", at: tip with { Y = 0 }, scale: new(0.9f, 1, 0.9f)) { Model.Of<PuddleModel>().Stand() });
        scene.Add(new SceneObject("painted heart", at: Middle('@') + new Vector3(0, 0, 5.2f)) { Model.Of<PaintedHeartModel>().Stand() });
    }
}
