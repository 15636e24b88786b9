using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E5;

/// <summary>A magnet wears the guns of all who fall. But it can't resist an iron keg either, even if its fuse burns. The last gun that it wants lies on the cube.</summary>
[Resource("Game_SA_E5_4")]
public sealed class TheCollector : BenchLevel
{
    static readonly BattleMap Map = new(
        """
        BBBBBBBBBBBBBBBBBB
        BBBBBBBBBBBBBBBBBB
        BB..............BB
        BB..............BB
        BB....s.....s...BB
        BB..............BB
        BB..............BB
        BB..BB.....BB...BB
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
        ..................
        .....q.....q......
        ...E..........E...
        ..................
        ........K.........
        ..J.q..q...q......
        ............J.....
        ..................
        ........@.....?...
        ..................
        ..................
        ..................
        ..................
        """)
    { Theme = Theme with { Width = 1.14f, Draw = static map => new BenchModel(map) { Dark = 24 } } };

    protected override BattleMap Ground => Map;
    protected override char? Goal => 'K';

    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['K'] = With(Boss(Enemy(TankType.T50, BTAILevel.Chasing, yaw: 180, hp: 9000, damage: 285, view: 14)), static () => new Collector()),
        ['J'] = Enemy(TankType.E8, BTAILevel.DodgeFire, yaw: 180, hp: 2350, damage: 245),
        ['E'] = Enemy(TankType.E10, BTAILevel.DodgeFire, yaw: 180, hp: 2350, damage: 275),
        ['q'] = Prop(Keg.Build),
        ['?'] = Cube(),
    };

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        scene.Add(new SceneObject("nails") { new Nails { Hoard = Middle('K') } });
        scene.Add(new SceneObject("mat", at: Middle('K')) { Model.Of<PullMatModel>().Stand() });
        scene.Add(new SceneObject("magnet", at: Middle('@') + new Vector3(-9, 0, 1.4f), turn: new(0, 174, 0)) { Lively.Stand<MagnetModel>(), new Obstacle { Size = new(6, 4, 6) } });
        scene.Add(new SceneObject("tempting keg", at: Middle('@') + new Vector3(8.6f, 0, -1.9f), turn: new(0, 186, 0)) { Lively.Stand<TemptingKegModel>(), new Obstacle { Size = new(5, 4, 5) } });
        scene.Add(new SceneObject("last gun", at: Middle('?')) { new Obstacle { Size = new(1.8f, 1, 1.8f) }, new LastGun() });
    }
}
