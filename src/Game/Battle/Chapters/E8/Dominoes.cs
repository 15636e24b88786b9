/*
 * Sets up a party level in which a row of dominoes winds through the enemies' camp. The map gives
 * blocks in its upper grid and places in its lower one; Cast turns signs of the lower grid into
 * tanks and the cube, while Furnish looks up the letters of Way there to lay the row. The first of
 * those letters is also the goal, and the mat, bear and light are placed from it.
 */
using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E8;

/// <summary>Dominoes stand all through their camp. A push at the first, and they fall on everybody. The cube stands behind the last but one.</summary>
[Resource("Game_SA_E8_3")]
public sealed class Dominoes : PartyLevel
{
    /// <summary>The corners of the row, from the first stone to the last.</summary>
    const string Way = "abcdefg";

    /// <summary>
    /// Both grids have 15 rows of 18 signs, and a sign in the lower one belongs to the same cell of
    /// the upper one. Case matters: 'e' is a corner of the row, 'E' an enemy.
    /// </summary>
    static readonly BattleMap Map = new(
        """
        BBBBBBBBBBBBBBBBBB
        BBBBBBBBBBBBBBBBBB
        BB..............BB
        BB..............BB
        BB....BBB..BB...BB
        BB..............BB
        BB..............BB
        BB..BB...BBB....BB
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
        ..?.E...E...E.....
        ...g..........f...
        ..............J...
        ......J...........
        ...d..........e...
        ...J...J....J.....
        ...c......b.......
        ...........a......
        ..........@.......
        ..................
        ..i...............
        ..................
        ..................
        """)
    {
        Marks = Way,
        Theme = BirthdayTable.Theme,
        Things = BirthdayTable.Things,
    };

    protected override BattleMap Ground => Map;
    protected override char? Goal => 'a';

    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['E'] = Enemy(TankType.E3, BTAILevel.DodgeFire, yaw: 180, hp: 2350, damage: 190),
        ['J'] = Enemy(TankType.E2, BTAILevel.DodgeFire, yaw: 180, hp: 2350, damage: 150),
        ['?'] = Cube(),
    };

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        var first = Middle(Way[0]);
        // The corners keep the order of the letters in Way, so a new corner needs its letter both
        // there and in the lower grid.
        scene.Add(new SceneObject("dominoes", at: first) { new DominoRow { Corners = [.. Way.Select(Middle)] } });
        scene.Add(new SceneObject("mat", at: first) { Model.Of<DominoMatModel>().Stand() });
        // Subtracting the offset of the finger puts the fingertip, not the bear's middle, at the
        // first stone.
        scene.Add(new SceneObject("bear", at: first - GleefulBearModel.Finger) { new Obstacle { Size = GleefulBearModel.Size }, Lively.Stand<GleefulBearModel>() });
        scene.Add(new SceneObject("light", at: first + new Vector3(1.5f, 5, -4)) { new PointLight { Color = Color.Hex(0xFFE6C0), Strength = 1.6f, Radius = 10 } });
    }
}
