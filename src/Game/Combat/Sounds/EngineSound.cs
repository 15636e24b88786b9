using Game.Combat.Damages;
using Game.Data.Scenes;

namespace Game.Combat.Sounds;

/// <summary>The hum of an engine, on an object of its own below a tank. It climbs while the tank drives, and a fast tank gets higher.</summary>
public sealed class EngineSound : VComponent
{
    /// <summary>By how much the pitch climbs or falls in a second.</summary>
    const float PitchSpeed = 0.625f;

    const float minPitch = 0.6f;

    /// <summary>The highest pitch of slow tanks, and of fast ones.</summary>
    const float lMaxPitch = 1.2f, hMaxPitch = 1.4f;

    /// <summary>Metres per second up to which a tank is slow, and from which on it is fast.</summary>
    const float minSpeed = 3.5f, maxSpeed = 6;

    BaseTankBody? tankBody;
    float maxPitch = lMaxPitch;
    bool moved;

    public required SoundSource engineSound { get; init; }

    protected override void OnStart()
    {
        if (!Config.activateFX)
        {
            IsEnabled = false;
            return;
        }
        var tank = Object.FindAbove<BaseTankBody>();
        if (tank == null || !IsHeard(tank))
        {
            Object.Destroy();
            return;
        }
        tankBody = tank;
        tank.onMove += OnMove;
        tank.onSpeedChanged += OnSpeedChanged;
        tank.onDead += OnDead;
        engineSound.Sound ??= ResLoader.Load<Sound>(ResourcePath.tankEngine);
        OnSpeedChanged(tank.speed);
        Begin();
    }

    protected override void OnEnable()
    {
        if (tankBody != null)
            Begin();
    }

    protected override void OnFixedUpdate()
    {
        engineSound.Pitch = Math.Clamp(engineSound.Pitch + (moved ? PitchSpeed : -PitchSpeed) * Time.Delta, minPitch, maxPitch);
        moved = false;
    }

    protected override void OnDestroy()
    {
        if (tankBody == null)
            return;
        tankBody.onMove -= OnMove;
        tankBody.onSpeedChanged -= OnSpeedChanged;
        tankBody.onDead -= OnDead;
    }

    /// <summary>Online, one hears only one's own engine: all others would be too much.</summary>
    static bool IsHeard(BaseTankBody tank) => tank.controledByPlayer && !SceneFacts.Here.IsBetweenBattles && (tank.IsLocalPlayer || !SceneFacts.Here.IsOnline);

    void Begin()
    {
        engineSound.Pitch = minPitch;
        engineSound.Play();
    }

    void OnMove(Vector2 direction, bool isForward) => moved = true;
    void OnDead(DeadType type) => engineSound.Stop();

    void OnSpeedChanged(float speed) =>
        maxPitch = float.Lerp(lMaxPitch, hMaxPitch, Math.Clamp((speed - minSpeed) / (maxSpeed - minSpeed), 0, 1));
}
