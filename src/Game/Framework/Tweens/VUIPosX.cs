namespace Game.Framework.Tweens;

/// <summary>Moves a rectangle sideways, and leaves its height to others.</summary>
public sealed class VUIPosX : VRectTween
{
    public float xFrom { get; set; }
    public float xTo { get; set; }

    protected override bool MayOvershoot => true;

    protected override void SetTrans(float value) => Rect.At = Rect.At with { X = xFrom + (xTo - xFrom) * value };
}
