/*
 * Extrapolates the object's local scale when the value leaves 0 to 1: with the default ends, 1.1
 * gives 1.1.
 */
namespace Game.Framework.Tweens;

/// <summary>Scales its object.</summary>
public class VScale : VBase
{
    public Vector3 from { get; set; }
    public Vector3 to { get; set; } = Vector3.One;

    protected override bool MayOvershoot => true;

    protected override void SetTrans(float value) => Object.LocalScale = from + (to - from) * value;
}
