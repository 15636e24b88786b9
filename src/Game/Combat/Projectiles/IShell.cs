using Game.Combat.Damages;

namespace Game.Combat.Projectiles;

/// <summary>Whatever flies and explodes. Shields, portals and force fields find all of them in <see cref="FlyerExplosionObject.IShellPool"/>.</summary>
public interface IShell : ILoseKinetic
{
    bool Exploded { get; }

    /// <summary>Whether it waits for the next shot.</summary>
    bool IsIdle { get; }

    Body? MyRigidBody { get; }
    Collider? MyCollider { get; }
    SceneObject MyTransform { get; }

    /// <summary>Who is to blame for what it hits.</summary>
    SceneObject? MyDamageSource { get; set; }

    Damage ShellDamage { get; }

    /// <summary>Pushes it, by metres per second squared.</summary>
    void AddForce(Vector3 vec);

    void Detonate();

    /// <summary>Lets its damage spread from where it is.</summary>
    void SetDamageTrans();

    /// <summary>Server: tells the block of a map that it has been hit.</summary>
    void TriggerOnHitByShell(in Contact collision);

    /// <summary>Lets it fly on somewhere else.</summary>
    /// <param name="velocityMultiply">How many times as fast.</param>
    void ChangeDirction(Vector3 dir, float velocityMultiply);

    /// <summary>Server: tells all others how it flies on, and whose it is now. Whoever has turned it calls this in the same step.</summary>
    void SerTellTurned();

    /// <summary>Puts it elsewhere at once, without a streak that leads there.</summary>
    void Transport(Vector3 newPos);
}
