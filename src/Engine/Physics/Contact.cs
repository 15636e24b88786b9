namespace Engine.Physics;

/// <summary>Two colliders that touch, seen from one of them. It can only be read within the call that brings it.</summary>
public readonly ref struct Contact
{
    readonly ReadOnlySpan<TouchPoint> touches;
    readonly bool isFlipped;

    internal Contact(ReadOnlySpan<TouchPoint> touches, bool isFlipped)
    {
        this.touches = touches;
        this.isFlipped = isFlipped;
    }

    public Collider Other => isFlipped ? touches[0].A : touches[0].B;

    /// <summary>The body of the other; null if that is a fixed part of the scene.</summary>
    public Body? Body => Other.Body;

    /// <summary>How fast the other came towards the own collider, before they touched.</summary>
    public Vector3 RelativeVelocity => isFlipped ? -touches[0].RelativeVelocity : touches[0].RelativeVelocity;

    /// <summary>The first point.</summary>
    public Vector3 Point => touches[0].Point;

    /// <summary>The normal of the first point, from the other to the own collider.</summary>
    public Vector3 Normal => this[0].Normal;

    /// <summary>The number of points.</summary>
    public int Count => touches.Length;

    public ContactPoint this[int index] => new(Other, touches[index].Point, isFlipped ? -touches[index].Normal : touches[index].Normal);
}
