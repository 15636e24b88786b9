/*
 * Sets up the level of the thieving mouse in three steps. The map gives the ground and, in a
 * second layer, the places of everyone and everything; Cast turns letters of it into tanks, props
 * and the cube; Furnish adds what has no role of its own. Furnish asks Middle for the places of
 * letters, so moving one on the map also moves what is measured from it.
 */
using Game.Ai;
using Game.Battle.Levels;
using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E3;

/// <summary>
/// A mouse steals the cube before the player's eyes, and races from hole to hole. It always comes back to the cheese, and beside that stands a trap: a shot sets it
/// off.
/// </summary>
[Resource("Game_SA_E3_2")]
public sealed class CheeseThief : KitchenLevel
{
    /// <summary>
    /// Both drawings have 17 rows of 20 cells and are read over each other, so a row or column
    /// added to one must be added to the other. The holes p, q and r stand in free cells right
    /// beside blocks B of the first.
    /// </summary>
    static readonly BattleMap Map = new(
        """
        22222222222222222222
        22222222222222222222
        22*............*..22
        22................22
        22................22
        22....BBB..BBB....22
        22....BBB..BBB....22
        22................22
        22BB............BB22
        22BB............BB22
        22BB............BB22
        22................22
        22...*............22
        22................22
        22................22
        22111111111111111122
        22222222222222222222
        """,
        """
        ....................
        ....................
        ....................
        .....K........E.....
        ....................
        ....................
        ....................
        .......p....p.......
        ....................
        ....q.....T.?..r....
        ...........mn.......
        .............c......
        ...........@........
        ....................
        ....................
        ....................
        ....................
        """)
    {
        Marks = "Tn",
        Theme = Kitchen.Theme,
        Things = new Dictionary<char, string> { ['m'] = "Devices/Mousetrap/Strong" },
    };

    protected override BattleMap Ground => Map;

    /// <summary>
    /// The thief gets its mask and loot from functions, which create them when called. The yaw of
    /// p, q and r turns each hole away from its block. The cheese is moved off the middle of its
    /// cell, but Middle('c') in Furnish still gives the unmoved place.
    /// </summary>
    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['K'] = Enemy(TankType.E6, BTAILevel.Simple, yaw: 180, hp: 2350, damage: 190, speed: 2),
        ['E'] = Enemy(TankType.E2, BTAILevel.DodgeFire, yaw: 180, hp: 2350, damage: 180),
        ['T'] = With(Enemy(TankType.E8, BTAILevel.Thief, yaw: 90, hp: 4800, damage: 100, speed: 6), static () => new MouseMask(), static () => new Loot()),
        ['p'] = Prop("Props/MouseHole", yaw: 180),
        ['q'] = Prop("Props/MouseHole", yaw: 90),
        ['r'] = Prop("Props/MouseHole", yaw: -90),
        ['c'] = Prop("Props/Cheese", yaw: 0, static cheese => cheese.LocalPosition = new(-0.9f, 0, -1.5f)),
        ['?'] = Cube(),
    };

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        // Poster and master are placed from the player's start, and so keep their distance to it
        // when @ moves.
        scene.Add(new SceneObject("poster", at: Middle('@') + new Vector3(-7.7f, 0, 1.2f), turn: new(0, -3, 0)) { Model.Of<WantedPosterModel>().Stand() });
        scene.Add(new SceneObject("master", at: Middle('@') + new Vector3(7.75f, 0, -4), turn: new(0, 186, 0), scale: new(0.84f))
        {
            Model.Of<MasterThiefModel>().Stand(),
            new Obstacle { Size = new(3.6f, 3, 4) },
        });
        // The larder learns where the cube lies and where the cheese is to be sought: 0.6 beside
        // the middle of n, a letter without a role that only marks this spot.
        scene.Add(new SceneObject("larder", at: Middle('c')) { new Larder { Loot = Middle('?'), Cheese = Middle('n') - new Vector3(0.6f, 0, 0) } });
    }
}
