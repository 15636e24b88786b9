namespace Game.Framework.Tweens;

/// <summary>Moves a rectangle, by the way from its anchor.</summary>
public sealed class VUIPosition : VRectTween
{
    public Vector2 from { get; set; }
    public Vector2 to { get; set; }

    protected override void SetTrans(float value) => Rect.At = Vector2.Lerp(from, to, value);
}
