/*
 * Describes a level on the birthday table by two drawings of 15 rows: the first shows the ground,
 * the second who or what is where. Cast gives letters of the second their roles. The letter d is a
 * mark instead: it has no role, and Furnish only asks for its place, to end the first flight
 * there.
 */
using Game.Battle.Chapters.E8.Flying;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E8;

/// <summary>Some hang from balloons. Each hit pops one; after the third the tank whizzes down onto the nearest friend. The cube hangs from a balloon, too.</summary>
[Resource("Game_SA_E8_0")]
public sealed class Balloons : PartyLevel
{
    static readonly BattleMap Map = new(
        """
        BBBBBBBBBBBBBBBBBB
        BBBBBBBBBBBBBBBBBB
        BB..............BB
        BB..............BB
        BB......bb......BB
        BB..............BB
        BB..............BB
        BB..............BB
        BB..b...........BB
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
        ....KJ......JK....
        ..................
        ..................
        .......J.J........
        ..................
        ....d...K..C......
        ..................
        ........@..i......
        ..................
        ..................
        ..................
        ..................
        """)
    { Marks = "d", Theme = BirthdayTable.Theme, Things = BirthdayTable.Things };

    protected override BattleMap Ground => Map;

    /// <summary>
    /// Three tanks are K and four are J. With takes a function and not a finished Aloft, so that
    /// each K can get one of its own.
    /// </summary>
    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['K'] = With(Enemy(TankType.E6, BTAILevel.Simple, yaw: 180, hp: 2350, damage: 160, speed: 0), static () => new Aloft()),
        ['J'] = Enemy(TankType.E2, BTAILevel.Simple, yaw: 180, hp: 3300, damage: 140),
        ['?'] = With(Cube(), static () => new OnBalloon()),
    };

    protected override void Furnish(SceneObject scene)
    {
        // The base class furnishes first, and the flight is added to what it has set up.
        base.Furnish(scene);
        scene.Add(FirstFlight.Build(Middle('@'), Middle(BirthdayTable.Cake), to: Middle('d')));
    }
}
