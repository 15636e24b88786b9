namespace Game.Framework.Tweens;

/// <summary>Turns its object, by pitch, yaw and roll in degrees.</summary>
public sealed class VRotation : VBase
{
    public Vector3 from { get; set; }
    public Vector3 to { get; set; }

    /// <summary>Whether it turns in its parent, or else in the world.</summary>
    public bool localSpace { get; set; } = true;

    protected override bool MayOvershoot => true;

    /// <summary>Takes whole turns off or on the end, so that each axis goes the short way.</summary>
    public void FixFromTo() => to = new(Near(from.X, to.X), Near(from.Y, to.Y), Near(from.Z, to.Z));

    /// <summary>Brings all angles to -180 to 180 degrees.</summary>
    public void OptimizeFromTo() => (from, to) = (Optimized(from), Optimized(to));

    /// <summary>Brings an angle to -180 to 180 degrees.</summary>
    public static float OptimizeValue(ref float v) => v = Optimized(v);

    protected override void SetTrans(float value)
    {
        var turn = Space.Turn(from + (to - from) * value);
        if (localSpace)
            Object.LocalRotation = turn;
        else
            Object.Rotation = turn;
    }

    static float Near(float from, float to)
    {
        while (to - from > 180)
            to -= 360;
        while (to - from < -180)
            to += 360;
        return to;
    }

    static Vector3 Optimized(Vector3 angles) => new(Optimized(angles.X), Optimized(angles.Y), Optimized(angles.Z));

    static float Optimized(float angle) => angle % 360 is var rest && rest > 180 ? rest - 360 : rest < -180 ? rest + 360 : rest;
}
