using Game.Combat.Sounds;

namespace Game.Battlefield.Trial;

/// <summary>The engine hums, strains when the tank gathers speed, and the tracks rattle as fast as they run.</summary>
public sealed class EngineNoise : Component
{
    /// <summary>Seconds until the pitch has followed the speed.</summary>
    const float Lag = 0.18f;

    SoundSource engine = null!, tracks = null!;
    float effort;

    public required Chassis Chassis { get; init; }

    protected override void OnCreate()
    {
        engine = Object.Add(new SoundSource { Sound = TankSounds.Engine, PlaysAtOnce = true, Volume = 0.4f });
        tracks = Object.Add(new SoundSource { Sound = TankSounds.Tracks, PlaysAtOnce = true, Volume = 0 });
    }

    protected override void OnUpdate()
    {
        var speed = (Math.Abs(Chassis.Speed) + Math.Abs(Chassis.TurnSpeed) / 60) / Chassis.TopSpeed;
        var strain = Chassis.Stick.Length() * (Chassis.IsOnGround ? 1 : 1.5f);
        effort += (0.65f * speed + 0.35f * strain - effort) * Math.Min(1, Time.Delta / Lag);
        (engine.Pitch, engine.Volume) = (0.75f + 0.75f * effort, 0.35f + 0.4f * effort);
        (tracks.Pitch, tracks.Volume) = (0.5f + 0.7f * speed, Chassis.IsOnGround ? Math.Min(0.5f, speed * 0.6f) : 0);
    }
}
