namespace Engine.Physics;

/// <summary>
/// For the visible part below a body: carries it evenly from where the body was before the last step to where it is now,
/// however many frames are drawn between two steps. What is seen is one step late, and never a guess.
/// </summary>
public class SmoothMotion : Component
{
    /// <summary>Seconds after which a third is left of what <see cref="Glide"/> has to make up for.</summary>
    const float Easing = 0.1f;

    (Vector3 Position, Quaternion Rotation) before, now;
    Vector3 missing;

    /// <summary>Others see the part where it is drawn.</summary>
    protected sealed override int Weight => 1000;

    protected sealed override void OnEnable()
    {
        Simulation.Current.Smooth.Add(this);
        Restart();
    }

    protected sealed override void OnDisable() => Simulation.Current.Smooth.Remove(this);

    /// <summary>Forgets the way so far: for after a jump that should not be seen as a flight.</summary>
    public void Restart()
    {
        (before, missing) = (now = Read(), default);
        (Object.LocalPosition, Object.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
    }

    /// <summary>The body is being put right by a little: the part glides there.</summary>
    public void Glide(Vector3 way)
    {
        missing -= way;
        (before.Position, now.Position) = (before.Position + way, now.Position + way);
    }

    protected sealed override void OnUpdate()
    {
        var share = Simulation.Current.StepShare;
        Object.Rotation = Quaternion.Slerp(before.Rotation, now.Rotation, share);
        Object.Position = Vector3.Lerp(before.Position, now.Position, share) + missing;
        missing *= MathF.Exp(-Time.Delta / Easing);
        OnMoved();
    }

    /// <summary>The part is where this frame shows it.</summary>
    protected virtual void OnMoved() { }

    /// <summary>All bodies have moved by a step.</summary>
    internal void Note() => (before, now) = (now, Read());

    (Vector3, Quaternion) Read() => (Object.Parent!.Position, Object.Parent.Rotation);
}
