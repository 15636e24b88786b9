using Game.Presentation.Cameras;

namespace Game.Tanks.Kit;

/// <summary>Holds the strip of a large tank beyond its hull, as the camera sees it, and not over it.</summary>
public sealed class StripPlace : Component
{
    /// <summary>The length and the height of a tank, in metres, whose strip is right as it hangs by itself.</summary>
    const float UsualLength = 1.9f, UsualHeight = 1.1f;

    /// <summary>How much further up something seems to reach for each metre of its height.</summary>
    const float Tilt = 0.45f;

    /// <summary>In metres.</summary>
    public required float TankLength { get; init; }
    public required float TankHeight { get; init; }

    /// <summary>Metres by which it hangs lower before a camera that flies with something: who looks over his tank from behind must see ahead.</summary>
    public float Sink { get; set; }

    /// <summary>Metres by which it hangs lower before every camera: who fights nose to nose must see whom he hits.</summary>
    public float Drop { get; set; }

    float Reach => MathF.Max(0, TankLength - UsualLength) / 2 + MathF.Max(0, TankHeight - UsualHeight) * Tilt;

    protected override void OnLateUpdate()
    {
        if (Camera.Main is { } camera)
            Object.Position = Object.Parent!.Position + camera.Object.Up * (Reach - Drop - Sink * (CameraController.instance.Alive()?.IsolatePercent ?? 0));
    }
}
