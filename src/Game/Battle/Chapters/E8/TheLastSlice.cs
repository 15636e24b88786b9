/*
 * Lays out the last battle: the table, the kings round it and what stands in its middle. Cast
 * gives each king a Diner, which sets two of them against each other when the player has one hit
 * beside another. Furnish puts in a GoodNight, which counts the dead and plays the ending once no
 * enemy lives.
 */
using Game.Battle.Chapters.E3.Cats;
using Game.Battle.Levels;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E8;

/// <summary>
/// The kings of all chapters sit round a cake; only the cat has not come. Who is hit blames the king beside whom the player stands, and the two quarrel. With the last of them
/// the day of the toys ends.
/// </summary>
[Resource("Game_SA_E8_4")]
public sealed class TheLastSlice : PartyLevel
{
    /// <summary>
    /// The second drawing places who is in Cast: each letter there stands in it once and is listed
    /// in Marks, so all three change together.
    /// </summary>
    static readonly BattleMap Map = new(
        """
        BBBBBBBBBBBBBBBBBB
        BBBBBBBBBBBBBBBBBB
        BB..............BB
        BB..............BB
        BB..............BB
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
        ..i..K......L..i..
        ..................
        ..................
        ..N............P..
        ........CC........
        ........CC........
        ..................
        ...Q..........R...
        ......@...........
        ..................
        ..................
        ..................
        ..................
        ..................
        """)
    {
        Marks = "@KLNPQRC",
        Theme = BirthdayTable.Theme,
        Things = new Dictionary<char, string> { [BirthdayTable.Candle] = "Props/TableCandle" },
    };

    protected override BattleMap Ground => Map;
    protected override char? Goal => BirthdayTable.Cake;

    /// <summary>
    /// Teams differ from each other and from 1, the side all share at peace, or two who quarrel
    /// would still be allies. Yaws mirror left and right: 160 and 200 add up to 360, as do 90 and
    /// 270.
    /// </summary>
    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['K'] = King(TankType.E11, team: 4, yaw: 160),
        ['L'] = King(TankType.E100, team: 5, yaw: 200),
        ['N'] = King(TankType.E101, team: 6, yaw: 90),
        ['P'] = King(TankType.T50, team: 7, yaw: 270),
        ['Q'] = King(TankType.T100, team: 8, yaw: 55),
        ['R'] = King(TankType.T101, team: 9, yaw: 305),
    };

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        foreach (var hat in scene.FindAllBelow<PaperHat>(inactive: true))
            hat.Object.Remove(hat); // kings have crowns
        var middle = Middle(BirthdayTable.Cake);
        var cake = SlicedCake.Build(middle);
        cake.Add(Draft("Props/BonusCube"));
        scene.Add(cake);
        // It has to be here from the start: it hears of each death, and tells the GameOverDetector
        // to wait for the epilogue.
        scene.Add(new SceneObject("good night", at: middle) { new GoodNight { Table = Ground.Size } });
        if (LevelVictory.WasWonBefore) // she has come after all
            scene.Add(new SceneObject("cat", at: new(-6, 0, Ground.Size.Y / 2 - 1)) { Model.Of<CatModel>().Stand() });
        else
            scene.Add(new SceneObject("tail", at: new(0, 0, Ground.Size.Y / 2 - 3)) { new PassingTail { Width = Ground.Size.X } });
    }

    /// <summary>
    /// A rival's hit does 2.5 times as much during a quarrel: 240 becomes 600, so 9 hits fell a
    /// king instead of 21.
    /// </summary>
    static Role King(TankType type, int team, float yaw) => With(Enemy(type, BTAILevel.Chasing, yaw, hp: 5000, damage: 240), () => new Diner { Team = team });
}
