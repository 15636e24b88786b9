/*
 * Describes the level as two grids of equal size, the ground and what stands on it, and says
 * through Cast what each letter of the second becomes. The dryer at W is the goal, and the enemies
 * and the cube each get a component on top of their usual role. Furnish then adds the puppy, which
 * is scenery without a role.
 */
using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E6;

/// <summary>A shot at the switch of a hairdryer, and whatever they fire flies back to them. The cube lies on a bottle: it is light, and the wind brings it.</summary>
[Resource("Game_SA_E6_2")]
public sealed class Hairdryer : BathLevel
{
    /// <summary>Who has just had a bath, and laughs in the warm air.</summary>
    const char Puppy = 'P';

    /// <summary>
    /// Rows and columns of both grids belong together: the ? in the seventh row stands on the right
    /// B of the pair in that row of the ground, so the two have to be moved together. P is listed
    /// in Marks because it has no entry in Cast; Furnish asks for its place.
    /// </summary>
    static readonly BattleMap Map = new(
        """
        SSSSSSSSSSSSSSSSSS
        SSSSSSSSSSSSSSSSSS
        SS..............SS
        SS..b....BB...b.SS
        SS..............SS
        SS..............SS
        SS..BB..........SS
        SS..............SS
        SS..............SS
        SS..............SS
        SS..............SS
        SS..............SS
        SS..............SS
        SS..............SS
        SSSSSSSSSSSSSSSSSS
        SSSSSSSSSSSSSSSSSS
        """,
        """
        ..................
        ..................
        ...........E......
        ..E............E..
        ...........J......
        .........J........
        .....?............
        ........J.........
        ..................
        ......W.@..P......
        ..................
        ..................
        ..................
        ..................
        ..................
        ..................
        """)
    { Marks = $"{Puppy}", Theme = Bathroom.Theme with { Foreground = -8, Width = 1.15f } };

    protected override BattleMap Ground => Map;
    /// <summary>
    /// Has to be a letter that stands in the grid and has a role in Cast.
    /// </summary>
    protected override char? Goal => 'W';

    /// <summary>
    /// The added components come from lambdas, so that each call makes a new one instead of sharing
    /// one between tanks.
    /// </summary>
    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['E'] = With(Enemy(TankType.E5, BTAILevel.DodgeFire, yaw: 180, hp: 2350, damage: 150), static () => new Vane()),
        ['J'] = With(Enemy(TankType.E2, BTAILevel.DodgeFire, yaw: 180, hp: 2350, damage: 140), static () => new Vane()),
        ['W'] = Prop(Dryer.Build),
        ['?'] = With(Cube(), static () => new Windborne()),
    };

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        // The offset is in metres from the middle of the cell of P. Obstacle, puppy and mat share
        // this parent and turn by 32 degrees together, while the scale of the mat sits on its own
        // child and leaves the obstacle at 4 metres.
        scene.Add(new SceneObject("puppy", at: Middle(Puppy) + new Vector3(-1.9f, 0, -0.4f), turn: new(0, 32, 0))
        {
            new Obstacle { Size = new(4, 4, 4) },
            Draft("Props/FluffyPuppy"),
            new SceneObject("mat", at: new(0, 0, 0.7f), scale: new(1.1f, 1, 1.1f)) { Model.Of<ShowerMatModel>().Stand() },
        });
    }
}
