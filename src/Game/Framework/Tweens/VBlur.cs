/*
 * Switches a camera's blur on when played forward, moves its size along with the tween, and
 * switches it off only once a backward run has ended.
 */
namespace Game.Framework.Tweens;

/// <summary>Blurs what the camera on its object sees, as behind a menu.</summary>
public sealed class VBlur : VBase
{
    Camera? blur;

    public float from { get; set; }
    public float to { get; set; } = 3;

    /// <summary>
    /// Searched for on each use until one is found; without a camera the tween still runs and
    /// finishes.
    /// </summary>
    Camera? Blur => blur ??= Object.FindBelow<Camera>(inactive: true);

    public override void Play(bool forward)
    {
        base.Play(forward);
        if (forward)
            Blur?.IsBlurred = true;
    }

    protected override void SetTrans(float value) => Blur?.BlurSize = float.Lerp(from, to, value);

    protected override void AfterTweenFinish(bool forward)
    {
        base.AfterTweenFinish(forward);
        if (!forward)
            Blur?.IsBlurred = false;
    }
}
