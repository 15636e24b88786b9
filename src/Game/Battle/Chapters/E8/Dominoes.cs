using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E8;

/// <summary>Dominoes stand all through their camp. A push at the first, and they fall on everybody. The cube stands behind the last but one.</summary>
[Resource("Game_SA_E8_3")]
public sealed class Dominoes : PartyLevel
{
    /// <summary>The corners of the row, from the first stone to the last.</summary>
    const string Way = "abcdef";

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
        BB....b.........BB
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
        ...J..........J...
        ...b.....J...a....
        ..................
        ..................
        ..........@..i....
        ..i...............
        ..................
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
        scene.Add(Ribbon.Build(Middle('@'), Middle(Way[0]) + new Vector3(0, 0, 0.7f), edge: -Ground.Size.X / 2));
        scene.Add(new SceneObject("dominoes", at: Middle(Way[0])) { new DominoRow { Corners = [.. Way.Select(Middle)] } });
    }
}
