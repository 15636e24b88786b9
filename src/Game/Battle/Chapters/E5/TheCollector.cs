using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E5;

/// <summary>A magnet wears the guns of all who fall. But it can't resist an iron keg either, even if its fuse burns. The last gun that it wants lies on the cube.</summary>
[Resource("Game_SA_E5_4")]
public sealed class TheCollector : BenchLevel
{
    /// <summary>Where the magnet beside the player points, in degrees: into the light.</summary>
    const float Pole = 68;

    static readonly BattleMap Map = new(
        """
        BBBBBBBBBBBBBBBBBB
        BBBBBBBBBBBBBBBBBB
        BB..............BB
        BB..............BB
        BB....s.....s...BB
        BB..............BB
        BB..............BB
        BB...BB....BB...BB
        BB..............BB
        BB..............BB
        BB..s.........s.BB
        BB..............BB
        BB..............BB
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
        ...E....K.....E...
        ..................
        ..................
        ....q..q......q...
        ...J........J.....
        ....m.............
        ........@...?.....
        ..................
        ..................
        ..................
        ..................
        """)
    { Marks = "m", Theme = Theme with { Width = 1.22f } };

    protected override BattleMap Ground => Map;
    protected override char? Goal => 'K';

    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['K'] = With(Boss(Enemy(TankType.T50, BTAILevel.Chasing, yaw: 180, hp: 9000, damage: 285)), static () => new Collector()),
        ['J'] = Enemy(TankType.E8, BTAILevel.DodgeFire, yaw: 180, hp: 2350, damage: 245),
        ['E'] = Enemy(TankType.E10, BTAILevel.DodgeFire, yaw: 180, hp: 2350, damage: 275),
        ['q'] = Prop(Keg.Build),
        ['?'] = Cube(),
    };

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        scene.Add(new SceneObject("nails") { new Nails { Room = new(Map.Size.X / 2 - 7, Map.Size.Y / 2 - 7), Hoard = Middle('K') } });
        scene.Add(new SceneObject("magnet", at: Middle('m') + new Vector3(1.9f, BattleMap.BlockHeight, -2.2f), turn: new(0, Pole, 0), scale: new(1.1f)) { Model.Of<MagnetModel>().Stand() });
        scene.Add(new SceneObject("compass", at: Middle('@') + new Vector3(9.6f, 0, 4.6f), turn: new(0, 14, 0)) { Model.Of<CompassModel>().Stand(), new Compass() });
        scene.Add(new SceneObject("last gun", at: Middle('?')) { new Obstacle { Size = new(1.8f, 1, 1.8f) }, new LastGun() });
    }
}
