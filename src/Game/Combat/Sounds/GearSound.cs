namespace Game.Combat.Sounds;

/// <summary>The clatter of a tank's tracks while it drives, and the motor of its turret while that turns. It lies beside its <see cref="EngineSound"/>, which
/// takes it away from tanks that nobody hears.</summary>
public sealed class GearSound : VComponent
{
    /// <summary>How loud the two are at most, and how fast they come and go, in shares of that for each second.</summary>
    const float TracksVolume = 0.3f, TurretVolume = 0.35f, Swell = 8;

    /// <summary>Metres per second, and degrees per second, at which they are as loud and as high as that.</summary>
    const float UsualSpeed = 4, FastTurn = 240;

    readonly SoundSource tracks = new() { Sound = TankSounds.Tracks, Volume = 0, PlaysAtOnce = true };
    readonly SoundSource turret = new() { Sound = TankSounds.Turret, Volume = 0, PlaysAtOnce = true };
    NetTankBody? tank;
    float lastYaw;

    protected override void OnStart()
    {
        if (!(IsEnabled = Config.activateFX))
            return;
        tank = Object.FindAbove<NetTankBody>();
        Object.Add(tracks);
        Object.Add(turret);
    }

    protected override void OnLateUpdate()
    {
        if (tank.Alive() is not { } driver || Time.Delta <= 0)
            return;
        var pace = driver is { IsMoving: true, hp: > 0, HasCollision: true } ? Math.Abs(driver.EndSpeed) / UsualSpeed : 0;
        var yaw = driver.turret?.Object.Degrees.Y ?? lastYaw;
        var turn = Math.Min(1, Math.Abs(MathF.IEEERemainder(yaw - lastYaw, 360)) / Time.Delta / FastTurn);
        lastYaw = yaw;
        Glide(tracks, Math.Min(1, pace) * TracksVolume, TracksVolume);
        Glide(turret, turn * TurretVolume, TurretVolume);
        tracks.Pitch = Math.Clamp(pace, 0.6f, 1.5f);
        turret.Pitch = float.Lerp(0.8f, 1.2f, turn);
    }

    static void Glide(SoundSource source, float to, float most)
    {
        var step = most * Swell * Time.Delta;
        source.Volume += Math.Clamp(to - source.Volume, -step, step);
    }
}
