namespace Game.Combat.Projectiles;

/// <summary>What goes off when something explodes beside it, such as a barrel.</summary>
public class NetTriggerExplosionObject : ExplosionObject
{
    /// <summary>All that are there, also those that have exploded already.</summary>
    [field: ThreadStatic] public static List<NetTriggerExplosionObject> AllObjects => field ??= [];

    /// <summary>Where an explosion has to reach it, in the world.</summary>
    public Vector3 Center => colider is { IsActive: true } ? colider.Bounds.Center : Object.Position + new Vector3(0, 0.2f, 0);

    /// <summary>Server: lights its fuse, if it has one.</summary>
    public virtual void SerLight(float seconds) { }

    protected override void OnEnable() => AllObjects.Add(this);
    protected override void OnDisable() => AllObjects.Remove(this);
}
