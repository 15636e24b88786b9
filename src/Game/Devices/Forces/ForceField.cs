using Game.Combat.Projectiles;

namespace Game.Devices.Forces;

/// <summary>Drives on all shells of the scene, wherever it stands: those that fly its way ahead, and those that come against it back.</summary>
public sealed class ForceField : Component
{
    /// <summary>Metres per second squared.</summary>
    const float Strength = 6;

    protected override void OnFixedUpdate()
    {
        var ahead = Object.Forward;
        foreach (var shell in FlyerExplosionObject.IShellPool)
            if (!shell.IsIdle)
                shell.AddForce(Vector3.Dot(shell.MyTransform.Forward, ahead) > 0 ? ahead * Strength : -ahead * Strength);
    }
}
