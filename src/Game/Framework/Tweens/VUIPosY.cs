/*
 * Writes only Y of the rectangle's place and keeps its X, so a sideways tween can run beside it.
 */
namespace Game.Framework.Tweens;

/// <summary>Moves a rectangle up and down.</summary>
public sealed class VUIPosY : VRectTween
{
    public float yFrom { get; set; }
    public float yTo { get; set; }

    protected override bool MayOvershoot => true;

    protected override void SetTrans(float value) => Rect.At = Rect.At with { Y = yFrom + (yTo - yFrom) * value };
}
