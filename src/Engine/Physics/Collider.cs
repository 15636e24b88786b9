namespace Engine.Physics;

/// <summary>
/// Gives its object a shape that others touch and rays meet. It belongs to the nearest <see cref="Physics.Body"/> here or above;
/// without one it is a fixed part of the scene, which stays on its object when that is moved.
/// </summary>
public abstract partial class Collider : Component
{
    /// <summary>The middle of the shape, from the object's origin.</summary>
    public Vector3 Center { get; set => Change(ref field, value); }

    /// <summary>Reports what is inside instead of stopping it. See <see cref="ITriggerListener"/>.</summary>
    public bool IsTrigger { get; set => Change(ref field, value); }

    /// <summary>Of two colliders that touch, the average counts. To stand on a slope takes the tangent of its angle.</summary>
    public float Friction { get; set; } = 0.6f;

    /// <summary>The share of the speed that is left after a bounce; of two colliders, the average counts.</summary>
    public float Bounciness { get; set; }

    /// <summary>How fast the surface runs, as a conveyor does: it carries what lies on it. In metres per second, in the world.</summary>
    public Vector3 SurfaceVelocity { get; set => Change(ref field, value); }

    /// <summary>What moves the collider; null if nothing does, or while it is not active.</summary>
    public Body? Body
    {
        get
        {
            simulation?.Settle();
            return BodyNow;
        }
    }

    /// <summary>An upright box around the shape as it is now. <see cref="Engine.Bounds.None"/> while the collider is not active.</summary>
    public Bounds Bounds
    {
        get
        {
            simulation?.Settle();
            var bounds = Bounds.None;
            foreach (var shape in shapes)
            {
                shape.CalculateBoundingBox(host!.Data.Orientation, host.Data.Position, out var box);
                bounds = bounds.With(new Bounds(box.Min, box.Max));
            }
            return bounds;
        }
    }

    /// <summary>Lets two colliders pass through each other, or not any more.</summary>
    public void Ignore(Collider other, bool ignore = true)
    {
        if (ignore)
            (ignored ??= []).Add(other);
        else
        {
            ignored?.Remove(other);
            other.ignored?.Remove(this);
        }
        Loosen();
    }

    /// <summary>Whether the two can touch at all.</summary>
    internal bool Meets(Collider other) => simulation.Matrix[(int)LayerNow].Has(other.LayerNow)
        && BodyNow?.Ignores(other.BodyNow) != true && other.BodyNow?.Ignores(BodyNow) != true
        && ignored?.Contains(other) != true && other.ignored?.Contains(this) != true && IsPresent && other.IsPresent;

    /// <summary>Whether it is there for contacts and triggers.</summary>
    internal bool IsPresent => IsActive && BodyNow is not { IsSolid: false };
}
