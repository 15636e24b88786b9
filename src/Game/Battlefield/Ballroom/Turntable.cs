using Game.Battlefield.Props;
using Game.Presentation.Audio;

namespace Game.Battlefield.Ballroom;

/// <summary>Turns the ball, and all light that comes from it.</summary>
sealed class Turntable : Component
{
    /// <summary>Degrees per second: in time with the waltz, and when there is nothing to be afraid of any more.</summary>
    const float Pace = 12, Whirl = 75;

    static readonly Color[] Party = [Color.Hex(0xFF7AB0), Color.Hex(0xFFD35A), Color.Hex(0x6FC4FF), Color.Hex(0x9CF08A)];

    /// <summary>Seconds in which it gets there.</summary>
    const float Swing = 1.2f;

    float pace = Pace;

    public required SceneObject Turning { get; init; }

    /// <summary>Shines on the floor round the ball.</summary>
    public required PointLight Lamp { get; init; }

    public bool IsWhirling { get; set; }

    /// <summary>The beams burn nobody any more. The little lights go on.</summary>
    public void PutOut()
    {
        BattlefieldSounds.TorchClick.PlayAt(Object.Position, pitch: 0.6f);
        foreach (var beam in Turning.FindAllBelow<BunkerTurret>())
        {
            beam.turret?.CloseLasers();
            beam.Object.Parent!.SetActive(false);
        }
    }

    protected override void OnUpdate()
    {
        pace += ((IsWhirling ? Whirl : Pace) - pace) * Math.Min(1, Time.Delta / Swing);
        Turning.LocalRotation *= Space.Turn(0, pace * Time.Delta);
        if (IsWhirling)
            (Lamp.Color, Lamp.Strength) = (Party[(int)(Time.Now * 3) % Party.Length], 4);
    }
}
