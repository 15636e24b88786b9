namespace Game.Combat.Turrets;

/// <summary>Lets a part of a tank follow its gun up and down. Upwards it lags behind more and more, and never gets further than 10 degrees.</summary>
public sealed class CannonStateAxisCtrl : VComponent
{
    const float Most = 10;

    /// <summary>What it follows.</summary>
    public required SceneObject target { get; init; }

    /// <summary>How far it rises if the gun rises by so many degrees.</summary>
    public static float GetY(float x) => x < 0 ? x : x / Most / (x / Most + 1) * Most;

    protected override void OnLateUpdate()
    {
        var pitch = target.LocalDegrees.X;
        Object.LocalRotation = Space.Turn(-GetY(pitch > 180 ? 360 - pitch : -pitch), 0);
    }
}
