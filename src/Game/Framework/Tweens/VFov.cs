namespace Game.Framework.Tweens;

/// <summary>Widens what the camera on its object sees, in degrees.</summary>
public sealed class VFov : VBase
{
    Camera? camera;

    public float from { get; set; } = 60;
    public float to { get; set; } = 75;

    protected override void SetTrans(float value) => (camera ??= Object.FindBelow<Camera>(inactive: true))?.FieldOfView = float.Lerp(from, to, value);
}
