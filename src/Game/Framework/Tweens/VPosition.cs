namespace Game.Framework.Tweens;

/// <summary>Moves its object straight from one place to another.</summary>
public sealed class VPosition : VBase
{
    public Vector3 from { get; set; }
    public Vector3 to { get; set; }

    /// <summary>Whether these are places in the world, or else in the parent.</summary>
    public bool useWorldPos { get; set; }

    /// <summary>Lets it begin, and for now also end, where the object is.</summary>
    public void GetCurrentPosAsTo() => from = to = Object.LocalPosition;

    protected override void SetTrans(float value)
    {
        var place = Vector3.Lerp(from, to, value);
        if (useWorldPos)
            Object.Position = place;
        else
            Object.LocalPosition = place;
    }
}
