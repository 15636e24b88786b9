using Game.Battlefield.Props;
using Game.Battlefield.Scenery;
using Game.Combat.Damages;
using Game.Combat.Lasers;

namespace Game.Battlefield.Ballroom;

/// <summary>
/// A ball of mirrors turns on a music box, and laughs. Four beams go round with it: they burn in time with the waltz, and one sees on the floor where they will be.
/// A few soft lights on the floor go round with them.
/// </summary>
[Resource("Props/BallOfMirrors")]
sealed class BallOfMirrors : Template
{
    public const int Beams = 4;

    /// <summary>How high it is, in metres: somebody may sit there.</summary>
    public const float Top = MusicBoxStand.Height + 2 * BallModel.Radius;

    /// <summary>How far the beams reach, and where they begin, in metres from the middle; and how high they run.</summary>
    const float Reach = 24, Start = 1.95f, Height = 0.45f;

    /// <summary>Of light on the floor: circles round the ball, and how many are in each.</summary>
    const int Circles = 3, Spots = 5;

    /// <summary>By how many degrees its face looks past the viewer: somebody's tracks are on its forehead.</summary>
    const float Bow = 20;

    static readonly Color Light = Color.Hex(0xFFDF9A), Faint = Color.Hex(0xFFD0F4, 0.55f);

    /// <summary>A spot of light on the floor.</summary>
    /// <param name="size">Across, in metres.</param>
    public static Decal Spot(Color color, float size) => new() { Color = color.Fade(0.7f), Size = new(size), Softness = 0.7f, Squareness = 0 };

    protected override SceneObject Build(string name)
    {
        var beams = Enumerable.Range(0, Beams).Select(MakeBeam).ToArray();
        return new(name)
        {
            new Obstacle { Size = new(2.6f, 3, 2.6f) },
            Model.Of<MusicBoxStand>().Stand(),
            new("turning", out var turning)
            {
                new("ball", at: new(0, MusicBoxStand.Height + BallModel.Radius, 0)) { Model.Of<BallModel>().Stand(), new Glitter { Radius = BallModel.Radius } },
                beams.Select(static beam => beam.Object),
                new SceneObject("spots", out var spots) { Enumerable.Range(0, Circles * Spots).Select(MakeSpot) },
            },
            new("face", at: new(0, MusicBoxStand.Height + BallModel.Radius, 0)) { Model.Of<BallFaceModel>().Stand(), new Onlooker { Bow = Bow } },
            new("lamp", at: new(0, Top + 1, 0)) { new PointLight { Color = Color.Hex(0xFFE9C4), Strength = 3, Radius = 15 }.As(out var lamp) },
            new DanceMusic { Start = beams[0].Clock.startDelay, Pause = beams[0].Clock.interval }.As(out var music),
            new Turntable { Turning = turning, Beams = Array.ConvertAll(beams, static beam => beam.Clock), Spots = spots, Lamp = lamp, Music = music },
        };
    }

    static (SceneObject Object, BunkerTurret Clock) MakeBeam(int number)
    {
        var beam = new SceneObject("beam", turn: new(0, number * 360f / Beams, 0))
        {
            new("lane", at: new(0, 0.03f, Start + Reach / 2)) { new Decal { Color = Light.Fade(0.15f), Size = new(1.5f, Reach), Softness = 0.7f } },
            new("head", at: new(0, Height, 0))
            {
                new("lens", out var lens, at: new(0, 0, Start)),
                new LaserTurret { shellOriginRoot = lens, shellDamage = { damage = Torch.Damage }, shotLight = Light },
                new BunkerTurret { IsHeard = number == 0 }.As(out var clock),
                new Culprit { Words = "lost_to_light" },
            },
        };
        return (beam, clock);
    }

    static SceneObject MakeSpot(int number)
    {
        var circle = number / Spots;
        var (yaw, away) = ((number + circle * 0.5f) * 360f / Spots, 5 + 4.4f * circle);
        return new("spot", at: Vector3.Transform(new(0, 0.03f, away), Space.Turn(0, yaw)), turn: new(0, yaw, 0))
        {
            Spot(Faint, 2.2f + 0.03f * away),
        };
    }
}
