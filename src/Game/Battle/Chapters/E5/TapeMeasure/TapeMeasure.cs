using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E5;

/// <summary>A chameleon has a steel tape for a tongue. It is pulled out across the bench, and they line up behind it. A shot at its catch, and it snaps back
/// with all of them. The cube lies below its hook. The player begins on its plate, and a fly laughs at it.</summary>
[Resource("Game_SA_E5_3")]
public sealed class TapeMeasure : BenchLevel
{
    static readonly BattleMap Map = new(
        """
        BBBBBBBBBBBBBBBBBB
        BBBBBBBBBBBBBBBBBB
        BB..............BB
        BB..BBs.........BB
        BB..........BB..BB
        BB..............BB
        BB..............BB
        BB..............BB
        BB..............BB
        BB..............BB
        BB..............BB
        BB............s.BB
        BB..............BB
        BBBBBBBBBBBBBBBBBB
        BBBBBBBBBBBBBBBBBB
        """,
        """
        ..................
        ..................
        ..................
        ...........E......
        ..................
        .........E........
        ..................
        ........J..J.K....
        ....c.........h...
        ..................
        ..................
        ....@.............
        ..................
        ..................
        ..................
        """)
    { Marks = "c", Theme = Theme with { Draw = static map => new BenchModel(map) { HasVice = false, Dark = 24 }, Width = 1.15f, Foreground = -0.2f } };

    protected override BattleMap Ground => Map;
    protected override char? Goal => 'h';

    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['K'] = Enemy(TankType.E6, BTAILevel.Simple, yaw: 180, hp: 2350, damage: 195),
        ['J'] = Enemy(TankType.E2, BTAILevel.Simple, yaw: 180, hp: 2350, damage: 175),
        ['E'] = Enemy(TankType.E3, BTAILevel.DodgeFire, yaw: 180, hp: 2350, damage: 215),
        ['h'] = With(Cube(), static () => new BelowHook()),
    };

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        scene.Add(new SceneObject("dinner", at: Middle('@') + new Vector3(0, 0, 0.45f)) { Model.Of<TankDinnerModel>().Stand() });
        scene.Add(new SceneObject("fly", at: Middle('@') + new Vector3(12, 0, 1.6f)) { new Obstacle { Size = LaughingFlyModel.Size }, Lively.Stand<LaughingFlyModel>() });
        scene.Add(SteelTape.From(Middle('c'), Middle('h')));
    }
}
