using Game.Battlefield.Props;
using Game.Presentation.Audio;

namespace Game.Battlefield.Ballroom;

/// <summary>Turns the ball, and all light that comes from it.</summary>
sealed class Turntable : Component
{
    /// <summary>Degrees per second: in time with the waltz, and when there is nothing to be afraid of any more.</summary>
    const float Pace = 12, Whirl = 75;

    /// <summary>Seconds in which it gets there, and in which the lights gather.</summary>
    const float Swing = 0.8f, Gathering = 0.5f;

    /// <summary>How near the lights then are to each other, compared with before.</summary>
    const float Crowd = 0.42f;

    static readonly Color[] Party = [Color.Hex(0xFF7AB0), Color.Hex(0xFFD35A), Color.Hex(0x6FC4FF), Color.Hex(0x9CF08A)];

    float pace = Pace, gathered;

    public required SceneObject Turning { get; init; }
    public required BunkerTurret[] Beams { get; init; }

    /// <summary>The little lights on the floor.</summary>
    public required SceneObject Spots { get; init; }

    /// <summary>Shines on the floor round the ball.</summary>
    public required PointLight Lamp { get; init; }

    public required DanceMusic Music { get; init; }

    /// <summary>Whom they all shine for in the end.</summary>
    public SceneObject? Star { get => field.Alive(); set; }

    /// <summary>How far a place is ahead of the beam that comes next, in metres. None comes while they do not burn.</summary>
    public float? Lead(Vector3 place)
    {
        var way = (place - Object.Position) with { Y = 0 };
        foreach (var beam in Beams)
            if (beam is { IsActive: true, UntilShot: <= 0 } && Vector3.Dot(way, beam.Object.Right) is var lead and > 0 && Vector3.Dot(way, beam.Object.Forward) > 0)
                return lead;
        return null;
    }

    /// <summary>The music breaks off, and the beams burn nobody until the waltz begins anew.</summary>
    public void BreakOff(Sound interlude)
    {
        BattlefieldSounds.TorchClick.PlayAt(Object.Position, pitch: 0.6f);
        foreach (var beam in Beams)
            beam.Rest(Music.Pause);
        Music.BreakOff(interlude);
    }

    /// <summary>It is dark, and the ball stands still. The beams do not come back.</summary>
    public void PutOut()
    {
        foreach (var beam in Beams)
            beam.Object.Parent!.SetActive(false);
        Spots.SetActive(false);
        (Lamp.Strength, pace) = (0, 0);
    }

    protected override void OnUpdate()
    {
        Turning.LocalRotation *= Space.Turn(0, pace * Time.Delta);
        if (Star is { } star)
            ShineFor(star);
    }

    void ShineFor(SceneObject star)
    {
        pace += (Whirl - pace) * Math.Min(1, Time.Delta / Swing);
        gathered += (1 - gathered) * Math.Min(1, Time.Delta / Gathering);
        var way = (star.Position - Object.Position) with { Y = 0 };
        Spots.SetActive(true);
        (Spots.Position, Spots.LocalScale) = (Object.Position + way * gathered, new(float.Lerp(1, Crowd, gathered)));
        Lamp.Object.Position = star.Position with { Y = Lamp.Object.Position.Y };
        (Lamp.Color, Lamp.Strength) = (Party[(int)(Time.Now * 3) % Party.Length], 4);
    }
}
