using Game.Combat.Damages;
using Game.Combat.Frames;
using Game.Combat.Projectiles;

namespace Game.DevTools.Gallery.Exhibits;

/// <summary>Fires a missile from its object, along its forward, again and again.</summary>
sealed class MissileLauncher : Component
{
    public required ExplosionObjectType Type { get; init; }
    public required Vector3 Target { get; init; }

    /// <summary>Seconds until the first one.</summary>
    public float Delay { get; init; }

    protected override void OnStart() => Run(Fire());

    IEnumerator<Wait> Fire()
    {
        yield return Wait.Seconds(Delay);
        while (true)
        {
            NetTankShellManager.instance!.CreateExplosionObject(Type,
                Payload.Of(new MissileCommand(NetFrame.CurrentFrame, Object.Position, Object.Forward * 3, Target)), null, new DamageInfo());
            yield return Wait.Seconds(4.5f);
        }
    }
}
