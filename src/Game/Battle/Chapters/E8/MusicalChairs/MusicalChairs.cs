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
        ..................
        ...J.........J....
        ..................
        ..J...........J...
        ..................
        ...J....g....J....
        ..................
        ........@.........
        ..................
        ..................
        ..i............i..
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
        ........?.........
        ..................
        ..................
        ..................
        ..................
        ..................
        ..................
        ..................
        """)
    { Marks = "g", Theme = BirthdayTable.Theme with { Draw = static map => new TableModel(map) { Bits = 40, Square = 3 }, Width = 1.2f }, Things = BirthdayTable.Things };

    /// <summary>Where the chairs stand round the middle, in degrees from ahead to the right. There are gaps before the player, and where the horn would hide one.</summary>
    static readonly float[] Ring = [50, 92, 135, 225, 268, 310];

    /// <summary>From the middle of the ring to the chairs aside and ahead, in metres; and how far those at its sides look outwards, in degrees.</summary>
    const float Wide = 11, Deep = 8, Outwards = 12;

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
        var start = Middle('@');
        var middle = start - RecordMatModel.Start;
        var music = RecordPlayer.Build(middle - new Vector3(0, 0, 1.6f));
        SceneObject[] chairs = [.. Ring.Select(bearing => BuildChair(middle, bearing)).OrderByDescending(chair => Vector3.Distance(chair.Position, start))];
        scene.Add(music);
        scene.Add(new SceneObject("rays", at: middle) { new SunburstModel(0x14B8D8, 0x24C4E0, radius: 28).Stand() });
        scene.Add(new SceneObject("mat", at: middle) { Model.Of<RecordMatModel>().Stand() });
        scene.Add(new SceneObject("light", at: start + new Vector3(0, 5, -1)) { new PointLight { Color = Color.Hex(0xFFF0C8), Strength = 1.4f, Radius = 8 } });
        scene.Add(chairs);
        scene.Add(new SceneObject("musical chairs")
        {
            new Culprit { Words = "lost_to_chairs" },
            new ChairGame { Chairs = [.. chairs.Select(static chair => chair.Get<Chair>())], Music = music.Get<RecordPlayer>() },
        });
    }

    /// <summary>All turn their backs to what is ahead, so that the player sees their seats and gets onto them from where he begins.</summary>
    static SceneObject BuildChair(Vector3 middle, float bearing)
    {
        var (x, z) = MathF.SinCos(float.DegreesToRadians(bearing));
        return Chair.Build(middle + new Vector3(Wide * x, 0, Deep * z), yaw: -Outwards * x);
    }
}
