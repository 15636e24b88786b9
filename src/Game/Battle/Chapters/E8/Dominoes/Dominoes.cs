/*
 * Sets up a party level in which a shot at the first domino topples a row through the enemies'
 * camp. The map's lower grid holds tanks, the cube and the corners of the row; Furnish joins those
 * corners into one track. DominoRow sets its stones along that track and DominoRoadModel draws the
 * road beneath them, so both follow any change to the letters. Bear, mat and light are placed from
 * the first corner, which is also the goal.
 */
using Game.Battlefield.Belongings;
using Game.Battlefield.Props;
using Game.Battlefield.Railways;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E8;

/// <summary>Dominoes stand all through their camp. A push at the first, and they fall on everybody. The cube stands behind the last but one.</summary>
[Resource("Game_SA_E8_3")]
public sealed class Dominoes : PartyLevel
{
    /// <summary>The corners of the row, from the first stone to the last.</summary>
    const string Way = "abcdefgh";

    static readonly BattleMap Map = new(
        """
        BBBBBBBBBBBBBBBBBB
        BBBBBBBBBBBBBBBBBB
        BB...BBB..BB....BB
        BB..............BB
        BB..............BB
        BB..............BB
        BB..............BB
        BB..BB..BBB.....BB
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
        ...h.....J.g......
        ..................
        ..................
        ...e.J.....f......
        ...J...J...J......
        .........b........
        ...d..............
        ......c...@.a.....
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

    /// <summary>
    /// DominoRow deals a blow of 1500 to a tank at most once in each run, less than the 2350 that
    /// enemies have here, so whoever balances hp should keep both numbers in view.
    /// </summary>
    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0).Fitted(static tank => tank.LocalPosition += new Vector3(1.2f, 0, 0)), // from there one sees the whole bear
        ['E'] = Enemy(TankType.E3, BTAILevel.DodgeFire, yaw: 180, hp: 2350, damage: 176),
        ['J'] = Enemy(TankType.E2, BTAILevel.DodgeFire, yaw: 180, hp: 2350, damage: 140),
        ['?'] = Cube(),
    };

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        var first = Middle(Way[0]);
        // It is open, so the row ends at 'h', beside the cube, and doesn't lead back to 'a'.
        var way = new Track([.. Way.Select(Middle)], isClosed: false);
        scene.Add(new SceneObject("dominoes", at: first) { new DominoRow { Way = way } });
        scene.Add(new SceneObject("mat", at: first) { new SunburstModel(0x74D054, 0x8EE46A).Stand() });
        // This object gets no place of its own, because the model already draws at the track's
        // positions on the map; a place here would shift the road away from the stones.
        scene.Add(new SceneObject("road") { new DominoRoadModel(way).Stand() });
        // The domino lies at (-4.1, 0, -0.9) from the bear, so the bear stands 4.1 m further along
        // x and 0.9 m along z than the first stone.
        scene.Add(new SceneObject("bear", at: first - PokingBearModel.Domino)
        {
            new Obstacle { Size = PokingBearModel.Size },
            Lively.Stand<PokingBearModel>(PokingBearModel.Daring),
            BlindSpot.Build(at: new(2.8f, 3.8f), size: new(4, 6)),
        });
        scene.Add(new SceneObject("light", at: first + new Vector3(1.5f, 5, -4)) { new PointLight { Color = Color.Hex(0xFFE6C0), Strength = 1.6f, Radius = 10 } });
    }
}
