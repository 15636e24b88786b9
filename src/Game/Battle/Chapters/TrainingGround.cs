/*
 * Sets up a level for practice on top of what LevelScene furnishes. The map gives the places, Cast
 * says which partner stands at which sign, and Furnish adds the start, the goal and two groups
 * whose tanks are revived and patrol. Partners belong to these groups instead of the common one
 * for enemies. No Steps are given, so the base adds none.
 */
using Game.Ai;
using Game.Battle.Modes;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters;

/// <summary>
/// A playground for tanks: targets that stand, targets that drive, a partner who shoots back, a pool with a bridge, and a ball with a goal. Whoever is
/// destroyed here comes back.
/// </summary>
[Resource("Game_SA_Training")]
public sealed class TrainingGround : LevelScene
{
    /// <summary>
    /// Each names both a group in the scene and the Group of its partners' roles, so the two have
    /// to agree.
    /// </summary>
    const string Range = "range", Ring = "ring";

    /// <summary>
    /// Three drawings of the same 24 by 18 cells, laid over each other: the === in the second lies
    /// on the ~~~ between the two 1s in the first. A row added to one has to be added to all.
    /// </summary>
    static readonly BattleMap Map = new(
        """
        222222222222222222222222
        222222222222222222222222
        222............ssssss222
        22.............s....s.22
        22.............s....s.22
        22.............s....s.22
        22.............ss..ss.22
        22....................22
        22....................22
        22....................22
        22bbb...Z.............22
        22b............~~~~~..22
        22b...........>1~~~1<.22
        22bbb..........~~~~~..22
        222..................222
        2222................2222
        222222222222222222222222
        222222222222222222222222
        """,
        """
        ........................
        ........................
        ......L...L............L
        ..*.....................
        ..............*.......*.
        .....x....x.............
        ................L..L....
        ..*...t..C..t.*.......*.
        ..T.....................
        ...F...:::..............
        .......:::..............
        .......O:...............
        ................===.....
        ...F.............D......
        ....*...........c.....T.
        .....T.........cc..x....
        ........................
        ........................
        """,
        """
        ........................
        ........................
        ....g........h..........
        ................i..j....
        ....m..d...d..m...p.....
        ....l........k..q..o....
        ........................
        ........................
        ........................
        ........................
        ........@...............
        ...G....................
        ....G...................
        ........................
        ........................
        ........................
        ........................
        ........................
        """)
    {
        // Signs that only mark a place; d, m and p are not among them, for Cast gives them roles.
        Marks = "@ghijklqoG",
        Things = new Dictionary<char, string>
        {
            ['c'] = "Props/Crate", ['x'] = "Props/Barrel", ['t'] = "Props/Board", ['C'] = "Props/ChalkedBoard", ['O'] = "Props/Ball", ['F'] = "Props/Flag", ['L'] = "Props/Lantern",
            ['D'] = "Props/Duck/Small", ['Z'] = "Belongings/Pitch",
        },
    };

    protected override BattleMap Ground => Map;
    protected override BaseGamePlayMode Rules => new TrainingMode();

    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['d'] = Partner(Range, TankType.E9, BTAILevel.Training0),
        ['m'] = Partner(Range, TankType.E8, BTAILevel.Training1),
        ['p'] = Partner(Ring, TankType.E2, BTAILevel.Training2),
    };

    protected override void Furnish(SceneObject scene)
    {
        scene.Add(new SceneObject("starts of A") { new TeamStartPosition(), Marks("@") });
        scene.Add(new SceneObject("goal", at: Middle('G')) { Draft("Props/Goal") });
        scene.Add(Reviving(Range, "ghkl"));
        scene.Add(Reviving(Ring, "ijoq"));
        // Comes last, for it gathers the cast, and the partners' groups have to be there by then.
        base.Furnish(scene);
    }

    /// <summary>
    /// Enemy puts the role among the common enemies; the copy made by "with" moves it to its own
    /// group.
    /// </summary>
    static Role Partner(string group, TankType type, BTAILevel mind) => Enemy(type, mind, yaw: 180, hp: 3000, damage: 150, view: 14) with { Group = group };

    /// <summary>A group whose tanks come back, and drive from one of these marks to the next.</summary>
    SceneObject Reviving(string name, string way)
    {
        // Kept in a variable, for a second call would make new objects, and the controller would
        // hold others than those in the scene.
        var points = Marks(way);
        return new(name) { new EnemyTanksSetter(), new EnemyTankReviveController { patrolPoints = points }, points };
    }

    /// <summary>
    /// Keeps the order of the signs, and so that of the patrol: "ghkl" goes round a rectangle,
    /// while "ghlk" would cross it.
    /// </summary>
    SceneObject[] Marks(string signs) => [.. from sign in signs from place in PlacesOf(sign) select new SceneObject("mark", at: place)];
}
