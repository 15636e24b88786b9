namespace Game.Framework.Tweens;

/// <summary>Turns its object about the upright axis alone, in degrees.</summary>
public sealed class VAdvanceRotation : VBase
{
    public float fromY { get; set; }
    public float toY { get; set; } = 45;

    /// <summary>Whether it turns in its parent, or else in the world.</summary>
    public bool islocal { get; set; }

    protected override void SetTrans(float value)
    {
        var turn = Space.Turn(0, float.Lerp(fromY, toY, value));
        if (islocal)
            Object.LocalRotation = turn;
        else
            Object.Rotation = turn;
    }
}
