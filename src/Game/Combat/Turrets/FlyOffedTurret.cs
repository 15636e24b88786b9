namespace Game.Combat.Turrets;

/// <summary>A turret that has been knocked off its tank: it flies, lies around for a while, and can be picked up. Added to the turret.</summary>
public sealed class FlyOffedTurret : VComponent
{
    /// <summary>Seconds after which one that still flies is gone.</summary>
    const float LIMIT_DURATION = 2.22f;

    /// <summary>Seconds after which one that nobody wants is gone.</summary>
    const float KEEP_TIME = 12;

    Vector3 startVelo, startPos;
    double startTime;
    float duration;
    bool start;

    /// <summary>All in the scene, the oldest first.</summary>
    [field: ThreadStatic] public static List<FlyOffedTurret> flyOffedTurretList => field ??= [];

    /// <summary>Takes off the soot of its old tank.</summary>
    public static void Clean(SceneObject turret)
    {
        foreach (var view in turret.FindAllBelow<ModelView>(inactive: true))
            view.Color = Color.White;
    }

    /// <summary>Throws it to a place.</summary>
    /// <param name="t">Seconds until it is there.</param>
    public void Init(Vector3 targetPosition, float t)
    {
        flyOffedTurretList.Add(this);
        Clean(Object);
        (start, startTime, startPos, duration) = (true, Time.Now, Object.Position, t);
        startVelo = VTool_Tank.GetParabolaStartVecPos(startPos, targetPosition, t);
        After(KEEP_TIME, Object.Destroy);
    }

    /// <summary>Somebody has picked it up.</summary>
    public void Remove() => Object.Remove(this);

    protected override void OnUpdate()
    {
        if (!start)
            return;
        var elapsed = (float)(Time.Now - startTime);
        Object.Position = VTool_Tank.GetParabolaPosition(startPos, startVelo, World.Gravity.Y, Math.Min(elapsed, duration)); // it comes to lie at the same place on every peer
        start = elapsed < duration;
        if (elapsed > LIMIT_DURATION)
            Object.Destroy();
    }

    protected override void OnDestroy() => flyOffedTurretList.Remove(this);
}
