/*
 * Sets up a level whose goal is a boss tank that carries a Collector. Map gives the ground and the
 * starting cells, Cast turns their letters into tanks, kegs and a cube, and Furnish adds scenery,
 * mostly beside the player's start. Keg and LastGun look up the Collector in the running scene, so
 * K has to carry one.
 */
using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E5;

/// <summary>A magnet wears the guns of all who fall. But it can't resist an iron keg either, even if its fuse burns. The last gun that it wants lies on the cube.</summary>
[Resource("Game_SA_E5_4")]
public sealed class TheCollector : BenchLevel
{
    /// <summary>
    /// Both grids are 18 by 16 and lie on each other: the first is the ground, the second holds the
    /// keys of Cast. The letter q occurs five times, but K, @ and ? stand once, as Furnish asks for
    /// the middle of each.
    /// </summary>
    static readonly BattleMap Map = new(
        """
        BBBBBBBBBBBBBBBBBB
        BBBBBBBBBBBBBBBBBB
        BB..............BB
        BB..BB.....BB...BB
        BB..............BB
        BB..............BB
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
        ......q...q.......
        ..................
        ...E..........E...
        ..................
        ..J.q...K...q.....
        .........q...J....
        ..................
        ..................
        ........@.....?...
        ..................
        ..................
        ..................
        ..................
        """)
    { Theme = Theme with { Width = 1.14f, Draw = static map => new BenchModel(map) { Dark = 32 } } };

    /// <summary>The magnet has it for a moment, and then its feet hold again.</summary>
    static readonly Clip Slipping = new Clip("slipping") { IsEndless = true }
        .Move(KegFellowModel.Slipping, [(0, default), (0.12f, new(-0.22f, 0, 0)), (0.3f, new(-0.12f, 0, 0)), (0.42f, new(-0.34f, 0, 0)), (1.4f, default), (2.6f, default)]);

    protected override BattleMap Ground => Map;
    protected override char? Goal => 'K';

    /// <summary>
    /// A keg's Blow of 1800 is a fifth of K's 9000 hit points and leaves a share of 0.8; for lost
    /// hit points the Collector comes only below that. With fewer here, the first keg would rouse
    /// it.
    /// </summary>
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
        scene.Add(new SceneObject("mat", at: Middle('K')) { Model.Of<PullMatModel>().Stand() });
        scene.Add(new SceneObject("tug", at: Middle('@')) { Model.Of<TugModel>().Stand() });
        // The clip moves it for 1.4 seconds, lets it rest until 2.6, and repeats.
        var keg = Lively.Stand<KegFellowModel>(Slipping);
        // Changes a copy of the recipe, so the kegs on the map keep their smaller, slower sparks.
        keg.Part(KegFellowModel.Spark).Add(new Particles { Recipe = Keg.Fizz with { Speed = new(3, 8), Size = new(0.1f, 0.2f) } });
        scene.Add(new SceneObject("raccoon", at: Middle('@') + new Vector3(-9.6f, 0, 0.7f))
        {
            new Obstacle { Size = RaccoonModel.Size },
            Lively.Stand<RaccoonModel>(),
            BlindSpot.Build(at: new(-2.9f, 4), size: new(4.5f, 5)),
        });
        scene.Add(new SceneObject("keg", at: Middle('@') + new Vector3(7.7f, 0, 1.1f))
        {
            new Obstacle { Size = KegFellowModel.Size },
            keg,
            BlindSpot.Build(at: new(2.2f, 3.6f), size: new(7.8f, 5)),
        });
        // LastGun takes the Obstacle from its own object when the gun leaves, so the two must stay
        // together here.
        scene.Add(new SceneObject("last gun", at: Middle('?')) { new Obstacle { Size = new(1.8f, 1, 1.8f) }, new LastGun() });
    }
}
