using Game.Combat.Driving;
using Game.Combat.RunningGear;
using Game.Presentation.Cameras;
using Game.Presentation.Effects;

namespace Game.Combat.Effects;

/// <summary>
/// A gun fires along the object's forward: its flash and its flame, the recoil of its parts and of the hull, and for who has fired the kick of the camera.
/// </summary>
public sealed class FireFX : BaseFX
{
    /// <summary>The share of the flash that goes in a second.</summary>
    const float Fading = 5;

    double onFireTime;
    bool onFire;
    float i;

    public ClipPlayer? turretRecoilAnimation { get; set; }
    public ClipPlayer[] extraRecoilAnimations { get; init; } = [];
    public PointLight? light { get; init; }
    public float lightIntensity { get; init; } = 1;

    /// <summary>The flame, on an object that is switched off until it fires.</summary>
    public SceneObject? splash { get; init; }

    public bool showSplash { get; set; } = true;

    /// <summary>Seconds.</summary>
    public float splashDuration { get; init; } = 0.2f;

    /// <summary>How hard the hull and the camera feel it; 1 is a usual gun.</summary>
    public float Kick { get; init; } = 1;

    /// <summary>Whether the hull stays still.</summary>
    public bool disableDamperBodyRecoil { get; init; }

    public ControllableRecoil? ctrlRecoil { get; init; }

    /// <summary>Seconds.</summary>
    public float ctrlRecoilLength { get; init; } = 0.4f;

    /// <summary>Whether the player at this device has fired.</summary>
    public bool CheckIfSelfFX() => Object.FindAbove<BaseTankBody>() is { } tank
        && (tank is { IsLocalPlayer: true, controledByPlayer: true } || tank.Object.Find<JoyStickController>() != null);

    public override void StartFX()
    {
        turretRecoilAnimation?.PlayForward();
        foreach (var animation in extraRecoilAnimations)
            animation.PlayForward();
        if (CheckIfSelfFX())
            CameraController.instance.Alive()?.RecoilCamera(Object.Forward, Config.recoilAmount * Kick);
        i = 0;
        light?.IsEnabled = true;
        if (showSplash)
            ShowSplash();
        if (!disableDamperBodyRecoil)
            Object.FindAbove<DamperBody>()?.FireRecoil(Object.Forward, Kick);
        ctrlRecoil?.StartRecoil(ctrlRecoilLength);
    }

    protected override void OnStart() => light?.IsEnabled = onFire;

    protected override void OnUpdate()
    {
        if (light is { IsEnabled: true })
        {
            i += Fading * Time.Delta;
            light.Strength = lightIntensity * Math.Max(0, 1 - i);
            light.IsEnabled = i < 1;
        }
        if (!onFire || Time.Now - onFireTime <= splashDuration)
            return;
        onFire = false;
        splash?.SetActive(false);
    }

    /// <summary>A shot that follows fast has a flame of its own.</summary>
    void ShowSplash()
    {
        (onFire, onFireTime) = (true, Time.Now);
        splash?.SetActive(false);
        splash?.SetActive(true);
    }
}
