using Game.Battle.Chapters.E8.Music;
using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;
using Game.Combat.Damages;

namespace Game.Battle.Chapters.E8;

/// <summary>When the music stops, everybody wants a chair, and there is one too few. The cube gets the last.</summary>
[Resource("Game_SA_E8_1")]
public sealed class MusicalChairs : PartyLevel
{
    static readonly BattleMap Map = new(
        """
        BBBBBBBBBBBBBBBBBB
        BBBBBBBBBBBBBBBBBB
        BB..............BB
        BB..............BB
        BB..............BB
        BB..............BB
        BB..........BB..BB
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
        ..................
        ....J.......J.....
        ..................
        ..J...............
        ...........J......
        ......g...........
        ..J............J..
        ........@....i....
        ..................
        ...i..............
        ..................
        ..................
        ..................
        """,
        """
        ..................
        ..................
        ..................
        ..................
        ..................
        ..................
        ..................
        ......?...........
        ..................
        ..................
        ..................
        ..................
        ..................
        ..................
        ..................
        """)
    { Marks = "g", Theme = BirthdayTable.Theme with { Draw = static map => new TableModel(map) { Bits = 40, Square = 3 }, Width = 1.2f }, Things = BirthdayTable.Things };

    /// <summary>Where the chairs stand round the mat, in degrees from ahead to the right. There are gaps where the player begins, and where the horn would hide one. The nearest to him is the farthest from all others.</summary>
    static readonly float[] Ring = [43, 90, 194, 240, 281, 320];

    /// <summary>From the middle of the mat to the chairs aside and ahead, in metres; and how far those at its sides look outwards, in degrees.</summary>
    const float Wide = 9.1f, Deep = 7.4f, Outwards = 12;

    protected override BattleMap Ground => Map;
    protected override char? Goal => 'g';

    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['J'] = Enemy(TankType.E8, BTAILevel.Chasing, yaw: 180, hp: 2350, damage: 40),
        ['?'] = With(Cube(), static () => new Prize()),
    };

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        var (middle, start) = (Middle('g') + new Vector3(BattleMap.CellSize / 2, 0, 0), Middle('@'));
        var music = RecordPlayer.Build(middle - new Vector3(0, 0, 0.7f));
        SceneObject[] chairs = [.. Ring.Select((bearing, number) => BuildChair(number, middle, bearing)).OrderByDescending(chair => Vector3.Distance(chair.Position, start))];
        scene.Add(music);
        scene.Add(new SceneObject("mat", at: middle) { new SunburstModel(0x2A8A90, 0x48A6A4, radius: 26).Stand() });
        scene.Add(new SceneObject("stave", at: middle + new Vector3(0, 0.03f, 0)) { Model.Of<StaveModel>().Stand() });
        scene.Add(chairs);
        scene.Add(new SceneObject("musical chairs") { new Culprit { Words = "lost_to_chairs" }, new ChairGame { Chairs = [.. chairs.Select(static chair => chair.Get<Chair>())], Music = music.Get<RecordPlayer>() } });
    }

    /// <summary>All turn their backs to what is ahead, so that the player sees their seats and gets onto them from where he begins.</summary>
    static SceneObject BuildChair(int number, Vector3 middle, float bearing)
    {
        var (x, z) = MathF.SinCos(float.DegreesToRadians(bearing));
        return Chair.Build(number, middle + new Vector3(Wide * x, 0, Deep * z), yaw: -Outwards * x);
    }
}
