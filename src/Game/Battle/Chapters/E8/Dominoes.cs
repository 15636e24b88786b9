using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E8;

/// <summary>Dominoes stand all through their camp. A push at the first, and they fall on everybody. The cube stands behind the last but one.</summary>
[Resource("Game_SA_E8_3")]
public sealed class Dominoes : PartyLevel
{
    /// <summary>The corners of the row, from the first stone to the last.</summary>
    const string Way = "abcdef";

    /// <summary>Who points at the first of them.</summary>
    const char Bear = 'T';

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
        ...f..........e...
        ..............J...
        ......J...........
        ...c..........d...
        ...J...J......J...
        ...b.........a....
        ..................
        ........T.@..i....
        ..................
        ..i...............
        ..................
        ..................
        """)
    {
        Marks = Way + Bear,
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
        scene.Add(new SceneObject("bear", at: Middle(Bear)) { new Obstacle { Size = new(5, 4, 4) }, Model.Of<GleefulBearModel>().Stand() });
        scene.Add(new SceneObject("dominoes", at: Middle(Way[0])) { new DominoRow { Corners = [.. Way.Select(Middle)] } });
    }
}
