namespace Game.Combat.RunningGear;

/// <summary>A part of a gun that slides back when it fires, and returns slowly.</summary>
public sealed class ControllableRecoil : VComponent
{
    /// <summary>The share of the time in which it slides back.</summary>
    const float BackShare = 1 / 7f;

    Vector3 origionPos;
    float t, length;

    /// <summary>Metres, along the barrel.</summary>
    public float offset { get; init; } = 0.5f;

    /// <param name="len">Seconds until it is back.</param>
    public void StartRecoil(float len) => (t, length) = (0, len);

    protected override void OnCreate() => origionPos = Object.LocalPosition;

    protected override void OnLateUpdate()
    {
        if (length == 0)
            return;
        t += Time.Delta;
        var share = t / length;
        if (share >= 1)
            length = 0;
        var back = share >= 1 ? 0 : share < BackShare ? share / BackShare : (1 - share) / (1 - BackShare);
        var barrel = Vector3.Transform(Vector3.UnitZ, Object.LocalRotation); // guns that look up slide down
        Object.LocalPosition = origionPos - barrel * (offset * VTool_Tank.SmoothLerp01(back));
    }
}
