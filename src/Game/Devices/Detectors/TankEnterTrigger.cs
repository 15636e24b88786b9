using Game.Combat;

namespace Game.Devices.Detectors;

/// <summary>Sets something off whenever a tank drives into it. It is not seen.</summary>
public sealed class TankEnterTrigger : TankEnterDetector
{
    /// <summary>What it sets off.</summary>
    public event Action? trig;

    protected override void OnCreate() => Object.Find<ModelView>()?.IsEnabled = false;

    protected override void OnTankEnter(BaseTankBody tank) => trig.Tell();
}
