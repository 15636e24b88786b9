/*
 * Sets up a level in which every enemy wears a Blindfold and the cube a Jingle. The first grid of
 * Map is the ground, and the letters of the second say who or what stands where: Cast gives roles
 * to some, Things covers the candles, and d only marks a place. Furnish then adds the decoration
 * and the ball, which rolls in among the enemies and makes those within earshot hear it.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E8;

/// <summary>They are blindfolded, and fire at what they hear: the gun if it is near, else the burst. The cube wears a bell.</summary>
[Resource("Game_SA_E8_2")]
public sealed class BlindMansBuff : PartyLevel
{
    static readonly BattleMap Map = new(
        """
        BBBBBBBBBBBBBBBBBB
        BBBBBBBBBBBBBBBBBB
        BB..............BB
        BB..b........b..BB
        BB..............BB
        BB..............BB
        BB......bb......BB
        BB..............BB
        BB..............BB
        BB..............BB
        BB...BB....BB...BB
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
        ..?...J....J......
        ........K.........
        ...J..........J...
        ......K....K......
        ..................
        ....J...J....J....
        ..................
        ..................
        .....dd...........
        ...............i..
        ........@.........
        ............i.....
        ..................
        ..................
        ..................
        """)
    {
        Marks = "d",
        Theme = BirthdayTable.Theme with { Width = 1.15f, Foreground = -1 },
        Things = BirthdayTable.Things,
    };

    protected override BattleMap Ground => Map;
    protected override char? Goal => 'J';

    /// <summary>
    /// The letters must match the second grid. J is also the Goal, and Furnish looks for it to aim
    /// the ball, so another letter has to be changed in all these places.
    /// </summary>
    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['K'] = With(Enemy(TankType.E10, BTAILevel.DodgeFire, yaw: 180, hp: 3900, damage: 230), static () => new Blindfold()),
        ['J'] = With(Enemy(TankType.E2, BTAILevel.DodgeFire, yaw: 180, hp: 3000, damage: 190), static () => new Blindfold()),
        ['?'] = With(Cube(), static () => new Jingle()),
    };

    /// <summary>The ball comes to lie between the first two in the front row.</summary>
    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        scene.Add(new SceneObject("scarf", at: Middle('@') + new Vector3(-9.2f, 0, 0.4f), turn: new(0, -14, 0), scale: new(0.86f)) { Model.Of<ScarfModel>().Stand() });
        scene.Add(new SceneObject("light", at: Middle('@') + new Vector3(0, 4.5f, -1)) { new PointLight { Color = Color.Hex(0xFFE6C0), Strength = 1.6f, Radius = 8 } });
        scene.Add(new SceneObject("garland", at: Middle('@') + new Vector3(10.4f, 0, 2.2f), turn: new(0, 3, 0)) { Model.Of<GarlandModel>().Stand() });
        // The two d cells lie over a pair of B cells in the ground, and the duck is raised to fit
        // there.
        scene.Add(new SceneObject("duck", at: Middle('d') + new Vector3(0, 0.7f, 0.5f), turn: new(-38, 165, 0), scale: new(1.75f)) { Model.Of<CaughtDuckModel>().Stand() });
        // Takes the J row with the smallest Z, sorted by X. Here that is the row with J in columns
        // 4, 8 and 13, counted from 0, so the ball stops midway between two neighbours. That row
        // needs at least two J, or the index below fails; with no J at all, the sorting already
        // throws.
        var row = PlacesOf('J').GroupBy(static place => place.Z).MinBy(static row => row.Key)!.OrderBy(static place => place.X).ToArray();
        scene.Add(BellBall.Build(from: Middle('@') + new Vector3(-1, 0, 3), to: (row[0] + row[1]) / 2));
    }
}
