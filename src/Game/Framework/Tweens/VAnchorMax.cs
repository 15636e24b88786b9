namespace Game.Framework.Tweens;

/// <summary>Moves the upper right corner of the anchors of a rectangle, such as the end of a bar.</summary>
public sealed class VAnchorMax : VRectTween
{
    public Vector2 from { get; set; }
    public Vector2 to { get; set; }

    protected override void SetTrans(float value) => Rect.AnchorMax = Vector2.Lerp(from, to, value);
}
