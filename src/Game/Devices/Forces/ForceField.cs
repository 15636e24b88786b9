using Game.Combat.Projectiles;
using Game.Combat.Shields;

namespace Game.Devices.Forces;

/// <summary>Drives on all shells of the scene, wherever it stands: those that fly its way ahead, and those that come against it back.</summary>
public sealed class ForceField : Component, IShellGuard
{
    /// <summary>Metres per second squared.</summary>
    const float Strength = 6;

    public void Meet(IShell shell)
    {
        var ahead = Object.Forward;
        shell.AddForce(Vector3.Dot(shell.MyTransform.Forward, ahead) > 0 ? ahead * Strength : -ahead * Strength);
    }

    protected override void OnEnable() => ShellWalk.Guards.Add(this);
    protected override void OnDisable() => ShellWalk.Guards.Remove(this);
}
