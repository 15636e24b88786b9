namespace Game.Combat.Projectiles;

// It begins inside its own tank, and must get out of there before it can hit it.
public abstract partial class CommandAbleExplosionObject
{
    /// <summary>What it passes through until it is out.</summary>
    readonly List<Collider> left = [];

    /// <summary>Whether it passes through who fired it, for as long as it is near him.</summary>
    protected virtual bool AvoidHitSelfDetect => true;

    void StartLeaving()
    {
        if (!AvoidHitSelfDetect || colider == null)
            return;
        syncedDamSource?.Object.FindAllBelow(into: left);
        for (var i = left.Count - 1; i >= 0; i--)
            if (left[i].Object.Layer is Layer.Tank or Layer.TankBig && !left[i].IsTrigger)
                colider.Ignore(left[i]);
            else
                left.RemoveAt(i);
    }

    void CheckLeaving()
    {
        if (Exploded || Object.Layer == Layer.TankShell || !AvoidHitSelfDetect)
            return;
        foreach (var part in left)
            if (part is { IsActive: true } && IsNear(part))
                return;
        ForgetLeaving();
    }

    /// <summary>From now on it can hit who has fired it.</summary>
    protected void ForgetLeaving()
    {
        EndLeaving();
        if (AvoidHitSelfDetect)
            Object.Layer = Layer.TankShell;
    }

    bool IsNear(Collider part)
    {
        var (own, other) = (colider!.Bounds, part.Bounds);
        return Vector3.Distance(own.Center, other.Center) <= (own.Size.Length() + other.Size.Length()) / 2;
    }

    void EndLeaving()
    {
        foreach (var part in left)
            colider!.Ignore(part, ignore: false);
        left.Clear();
    }
}
