namespace Game.Framework.Tweens;

/// <summary>Grows a rectangle, beyond what its anchors stretch it.</summary>
public class VSize : VRectTween
{
    public Vector2 from { get; set; }
    public Vector2 to { get; set; }

    protected override void SetTrans(float value) => Rect.SizeDelta = Vector2.Lerp(from, to, value);
}
