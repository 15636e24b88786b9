using Game.Presentation.Cameras;
using Game.Presentation.Effects;

namespace Game.Combat.Deaths;

/// <summary>A tank blows up, and the camera feels it.</summary>
public sealed class DeadFX : PooledFX
{
    /// <summary>Metres above the ground of the tank.</summary>
    public const float Height = 0.8f;

    public override void StartFX()
    {
        CameraController.instance.Alive()?.ShakeCamera();
        base.StartFX();
    }

    public override void SetFXPos()
    {
        base.SetFXPos();
        Object.Position += new Vector3(0, Height, 0);
    }
}
