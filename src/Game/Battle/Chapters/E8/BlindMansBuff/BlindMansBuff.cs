/*
 * Sets up one level: a map drawn in letters, the tanks and the cube that the letters stand for,
 * and the toys around them. Cast gives the enemies a Blindfold, which makes them fire at noises,
 * and the cube a Jingle. Furnish finds its places by letter, so moving '@' also moves the carpet,
 * the lion, the light and the start of the ball, and moving the front 'J' row moves the mat and
 * the ball's end.
 */
using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E8;

/// <summary>They are blindfolded, and fire at what they hear: the gun if it is near, else the burst. The cube wears a bell.</summary>
[Resource("Game_SA_E8_2")]
public sealed class BlindMansBuff : PartyLevel
{
    /// <summary>
    /// Both pictures have 17 rows of 18 signs. The 'J' row with the smallest z needs at least three
    /// of them, for Furnish takes its second and third.
    /// </summary>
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
        BB..BB..........BB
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
        ..?...J....J......
        ........K.........
        ...J..........J...
        ......K....K......
        ..................
        ....J...J....J....
        ..................
        ..................
        ..................
        ....i.............
        ........@.........
        ..................
        ..................
        ..................
        ..................
        """)
    {
        Theme = BirthdayTable.Theme with { Width = 1.15f, Foreground = -1 },
        Things = BirthdayTable.Things,
    };

    protected override BattleMap Ground => Map;
    protected override char? Goal => 'J';

    /// <summary>
    /// Each call of a lambda makes a new Blindfold, which holds the noise, the timers and the scarf
    /// of a single tank.
    /// </summary>
    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['K'] = With(Enemy(TankType.E10, BTAILevel.DodgeFire, yaw: 180, hp: 3900, damage: 230), static () => new Blindfold()),
        ['J'] = With(Enemy(TankType.E2, BTAILevel.DodgeFire, yaw: 180, hp: 3000, damage: 190), static () => new Blindfold()),
        ['?'] = With(Cube(), static () => new Jingle()),
    };

    /// <summary>The ball comes to lie between two in the front row, in the middle of the mat.</summary>
    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        // Taking Start away puts the carpet's pool of light, not its middle, under the player.
        var carpet = Middle('@') - PawCarpetModel.Start;
        scene.Add(new SceneObject("carpet", at: carpet) { Model.Of<PawCarpetModel>().Stand() });
        // His feet, not his middle, come to lie on the carpet's Feet: his middle is 5.1 m aside
        // and -2.7 + 4.4 = 1.7 m ahead of the carpet's.
        scene.Add(new SceneObject("lion", at: carpet + PawCarpetModel.Feet - GropingLionModel.Feet)
        {
            new Obstacle { Size = GropingLionModel.Size },
            Lively.Stand<GropingLionModel>(),
            BlindSpot.Build(at: new(4.5f, 3.8f), size: new(3.5f, 13)),
        });
        scene.Add(new SceneObject("light", at: Middle('@') + new Vector3(0, 4.5f, -1)) { new PointLight { Color = Color.Hex(0xFFE6C0), Strength = 1.6f, Radius = 8 } });
        // Sorting by x makes the second and third neighbours: columns 8 and 13, counted from 0,
        // put the bell at 10.5.
        var row = PlacesOf('J').GroupBy(static place => place.Z).MinBy(static row => row.Key)!.OrderBy(static place => place.X).ToArray();
        var bell = (row[1] + row[2]) / 2;
        scene.Add(new SceneObject("mat", at: bell) { Model.Of<NoiseMatModel>().Stand() });
        scene.Add(BellBall.Build(from: Middle('@') + new Vector3(-1, 0, 3), to: bell));
    }
}
