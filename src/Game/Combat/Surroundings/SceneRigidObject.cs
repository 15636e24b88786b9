namespace Game.Combat.Surroundings;

/// <summary>Stands about, and flies away when something explodes near it: each thing in its own way, whatever the explosion.</summary>
public sealed class SceneRigidObject : Component, IResetSelf
{
    Body? rigidBody;
    Vector3 oPos;
    Quaternion oRotation;

    [field: ThreadStatic] public static List<SceneRigidObject> AllObjects => field ??= [];

    /// <summary>Whether explosions move it at all.</summary>
    public bool ifOverride { get; init; } = true;

    /// <summary>How fast it flies when it is very near, in metres per second.</summary>
    public float overrideForce { get; init; } = 10;

    /// <summary>From how far it is moved, in metres.</summary>
    public float overrideRadius { get; init; } = 6;

    /// <summary>How far below the explosion the push comes from, in metres.</summary>
    public float overrideUpwardsModifier { get; init; } = 3;

    /// <summary>Where it feels an explosion, compared with where it is.</summary>
    public Vector3 modifyExplosionCenter { get; init; }

    public void AddExplosionForce(Vector3 explosionPos)
    {
        if (ifOverride && rigidBody is { IsSolid: true })
            rigidBody.AddExplosion(explosionPos + modifyExplosionCenter, overrideRadius, overrideForce, overrideUpwardsModifier);
    }

    /// <summary>Puts it back to where it stood.</summary>
    public void ResetSelf()
    {
        (Object.Position, Object.Rotation) = (oPos, oRotation);
        rigidBody?.Sleep();
    }

    protected override void OnCreate() => (oPos, oRotation) = (Object.Position, Object.Rotation);

    protected override void OnEnable()
    {
        rigidBody ??= Object.Find<Body>();
        AllObjects.Add(this);
    }

    protected override void OnDisable() => AllObjects.Remove(this);
}
