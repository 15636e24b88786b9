/*
 * Sets up a boss fight on a bench. Map holds two layers of letters, Cast says what each letter of
 * the second one becomes, and Goal names the letter of the boss. Furnish then adds the scenery,
 * placed by its distance from the player's start or the cube, so it moves along when those letters
 * move. The models only draw; what blocks tanks are the Obstacle components beside them.
 */
using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E5;

/// <summary>A magnet wears the guns of all who fall. But it can't resist an iron keg either, even if its fuse burns. The last gun that it wants lies on the cube.</summary>
[Resource("Game_SA_E5_4")]
public sealed class TheCollector : BenchLevel
{
    /// <summary>
    /// Both layers have 16 rows of 18 letters and lie over one another: the cube's '?' is in the
    /// same column as the 's', one row further up.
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
    { Theme = Theme with { Width = 1.14f, Draw = static map => new BenchModel(map) { Dark = 20 } } };

    /// <summary>The magnet draws it nearer, and it dangles in the air.</summary>
    static readonly Clip Flying = new Clip("flying") { IsEndless = true }
        .Move(FryingPanModel.Flying, [(0, default), (0.6f, new(-0.4f, 0.1f, 0)), (1.1f, new(-0.25f, 0.2f, 0)), (1.7f, new(-0.5f, 0.05f, 0)), (3, default)]);

    protected override BattleMap Ground => Map;
    /// <summary>
    /// The same letter has to stand in the map and in Cast.
    /// </summary>
    protected override char? Goal => 'K';

    /// <summary>
    /// Built anew at each reading. The Collector comes from a function, not as a finished object,
    /// so each call makes a component of its own. 'J' and 'E' differ only in their tank and damage.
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
        scene.Add(new SceneObject("rug", at: Middle('@') + new Vector3(-4.5f, 0, 7)) { Model.Of<MagnetRugModel>().Stand() });
        scene.Add(new SceneObject("egg", at: Middle('@')) { Model.Of<FriedEggModel>().Stand() });
        // The obstacle takes its size from the model's own constant, while the blind spots are
        // measured by hand: if the raccoon's pose or scale changes, they need new numbers.
        scene.Add(new SceneObject("raccoon", at: Middle('@') + new Vector3(-9.5f, 0, 0.6f))
        {
            new Obstacle { Size = RaccoonModel.Size },
            Lively.Stand<RaccoonModel>(),
            BlindSpot.Build(at: new(-3.5f, 4.6f), size: new(5.8f, 6.4f)),
            BlindSpot.Build(at: new(3.25f, 2.2f), size: new(5.1f, 4.2f)), // behind its magnet
        });
        // The clip moves only the pan's flying piece, not this object. It returns to no offset
        // after 3 seconds, where it began, so that it repeats without a jump.
        scene.Add(new SceneObject("pan", at: Middle('@') + new Vector3(8.6f, 0, 2.6f))
        {
            new Obstacle { Size = FryingPanModel.Size },
            Lively.Stand<FryingPanModel>(Flying),
            BlindSpot.Build(at: new(1, 2.8f), size: new(9, 6.8f)),
        });
        // Shares the cell of the cube, so moving '?' in the map takes the gun along.
        scene.Add(new SceneObject("last gun", at: Middle('?')) { new Obstacle { Size = new(1.8f, 1, 1.8f) }, new LastGun() });
    }
}
