/*
 * Sets up a level on the birthday table, where some tanks hang in the air and a hedgehog stands
 * near the player. Map holds the ground and the letters, Cast turns letters into roles, and
 * Furnish adds what needs a finer place than a cell. Furnish finds its places by asking Middle for
 * letters of the same map, so whatever it adds moves along when a letter is moved there.
 */
using Game.Battle.Chapters.E8.Flying;
using Game.Battlefield.Belongings;
using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E8;

/// <summary>Some hang from balloons. Each hit pops one; after the third the tank whizzes down onto the nearest friend. The cube hangs from a balloon, too.</summary>
[Resource("Game_SA_E8_0")]
public sealed class Balloons : PartyLevel
{
    /// <summary>On whom one should not lean a balloon.</summary>
    const char Hedgehog = 'H';

    /// <summary>
    /// The marks d and H have no role in Cast; Furnish looks them up. The drawing spells H out, so
    /// a new value for Hedgehog must be put into the drawing, too.
    /// </summary>
    static readonly BattleMap Map = new(
        """
        BBBBBBBBBBBBBBBBBB
        BBBBBBBBBBBBBBBBBB
        BB..............BB
        BB......bb......BB
        BB..............BB
        BB..............BB
        BB..............BB
        BB..............BB
        BB..............BB
        BB..............BB
        BB..............BB
        BB..............BB
        BB..............BB
        BBBBBBBBBBBBBBBBBB
        BBBBBBBBBBBBBBBBBB
        """,
        """
        ..................
        ..................
        ........?.........
        ....KJ...d..JK....
        ..................
        ..................
        .....J.....J......
        ..................
        ........k.........
        ..........H.......
        ......D.@.........
        ..................
        ....i........i....
        ..................
        ..................
        """)
    { Marks = $"d{Hedgehog}", Theme = BirthdayTable.Theme, Things = BirthdayTable.Things };

    protected override BattleMap Ground => Map;

    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['K'] = Flyer(sweep: 6),
        ['k'] = Flyer(sweep: 3), // farther, and the hedgehog would hide him
        ['J'] = Enemy(TankType.E2, BTAILevel.Simple, yaw: 180, hp: 3300, damage: 115),
        ['D'] = Prop("Props/BalloonDog", yaw: 0, static dog => dog.LocalPosition = new(0.4f, 0, -1.1f)),
        ['?'] = With(Cube(), static () => new OnBalloon()),
    };

    /// <summary>
    /// Not a static function, for it carries the sweep to each new Aloft. With a speed of 0 the
    /// tank does not drive by itself.
    /// </summary>
    static Role Flyer(float sweep) => With(Enemy(TankType.E6, BTAILevel.Simple, yaw: 180, hp: 2350, damage: 140, speed: 0), () => new Aloft { Sweep = sweep });

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        // 0.7 to the left of the middle of its cell. Both the figure and the first flight use this
        // value, so they stay together if it changes.
        var hedgehog = Middle(Hedgehog) - new Vector3(0.7f, 0, 0);
        // The sunburst has its middle 8 ahead of the player, but a radius of 24, so it reaches 16
        // behind him as well.
        scene.Add(new SceneObject("mat", at: Middle('@') + new Vector3(0, 0, 8)) { new SunburstModel(0x2E74EC, 0x367CF0, radius: 24).Stand() });
        scene.Add(new SceneObject("heart", at: Middle('@') + new Vector3(0, 0, 1.2f), scale: new(0.86f)) { Model.Of<HeartRugModel>().Stand() });
        // Obstacle, figure and blind spot share one object, so their places count from the
        // hedgehog and not from the scene.
        scene.Add(new SceneObject("hedgehog", at: hedgehog)
        {
            new Obstacle { Size = HedgehogModel.Size },
            Lively.Stand<HedgehogModel>(foot: new(6)),
            BlindSpot.Build(at: new(2.7f, 4.2f), size: new(3, 2)),
        });
        scene.Add(new SceneObject("light", at: Middle('@') + new Vector3(3, 5, -1)) { new PointLight { Color = Color.Hex(0xFFE6C0), Strength = 1.4f, Radius = 10 } });
        // The second point is the hedgehog's place plus Sharp, an offset that comes from its
        // model; the flight ends at the mark d, in the row of the two K.
        scene.Add(FirstFlight.Build(Middle('@'), hedgehog + HedgehogModel.Sharp, to: Middle('d')));
    }
}
