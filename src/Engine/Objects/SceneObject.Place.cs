namespace Engine.Objects;

// Where an object is. World values are worked out when they are asked for, and kept until something above moves.
public partial class SceneObject
{
    Vector3 localPosition, localScale;
    Quaternion localRotation, rotation;
    Matrix4x4 toWorld;
    bool hasMoved = true;

    public Vector3 LocalPosition { get => localPosition; set { localPosition = value; MarkMoved(); } }
    public Quaternion LocalRotation { get => localRotation; set { localRotation = value; MarkMoved(); } }
    public Vector3 LocalScale { get => localScale; set { localScale = value; MarkMoved(); } }

    /// <summary>The place in the world, in metres.</summary>
    public Vector3 Position
    {
        get => ToWorld.Translation;
        set => LocalPosition = Parent?.PointToLocal(value) ?? value;
    }

    public Quaternion Rotation
    {
        get
        {
            Settle();
            return rotation;
        }
        set => LocalRotation = Parent == null ? value : Quaternion.Inverse(Parent.Rotation) * value;
    }

    /// <summary>The scale in the world; no more than near the truth where turned things are stretched.
    /// Below something as flat as nothing, the scale in the parent stays when this is set.</summary>
    public Vector3 Scale
    {
        get => Parent == null ? localScale : localScale * Parent.Scale;
        set
        {
            var above = Parent?.Scale ?? Vector3.One;
            LocalScale = new(Share(value.X, above.X, localScale.X), Share(value.Y, above.Y, localScale.Y), Share(value.Z, above.Z, localScale.Z));

            static float Share(float wanted, float above, float old) => above == 0 ? old : wanted / above;
        }
    }

    /// <summary>Pitch, yaw and roll in the parent, each read from 0 up to 360 degrees.</summary>
    public Vector3 LocalDegrees { get => Space.Degrees(localRotation); set => LocalRotation = Space.Turn(value); }

    /// <summary>Pitch, yaw and roll in the world, each read from 0 up to 360 degrees.</summary>
    public Vector3 Degrees { get => Space.Degrees(Rotation); set => Rotation = Space.Turn(value); }

    /// <summary>Set it to turn the object, upright.</summary>
    public Vector3 Forward { get => DirectionToWorld(Vector3.UnitZ); set => Rotation = Space.Look(value); }
    public Vector3 Right => DirectionToWorld(Vector3.UnitX);
    public Vector3 Up => DirectionToWorld(Vector3.UnitY);

    /// <summary>Takes points from here into the world.</summary>
    public Matrix4x4 ToWorld
    {
        get
        {
            Settle();
            return toWorld;
        }
    }

    public Vector3 PointToWorld(Vector3 point) => Vector3.Transform(point, ToWorld);
    public Vector3 PointToLocal(Vector3 point) => Matrix4x4.Invert(ToWorld, out var toLocal) ? Vector3.Transform(point, toLocal) : default;

    /// <summary>Turns a direction into the world's, whatever the scale.</summary>
    public Vector3 DirectionToWorld(Vector3 direction) => Vector3.Transform(direction, Rotation);
    public Vector3 DirectionToLocal(Vector3 direction) => Vector3.Transform(direction, Quaternion.Inverse(Rotation));

    /// <summary>The object has moved, or its layer or something above it has changed. Not told again before somebody reads its place.</summary>
    internal event Action? Moved;

    /// <summary>What is marked has nothing unmarked below it, so the walk stops early.</summary>
    internal void MarkMoved()
    {
        if (hasMoved)
            return;
        hasMoved = true;
        Moved?.Invoke();
        foreach (var child in children)
            child.MarkMoved();
    }

    void Settle()
    {
        if (!hasMoved)
            return;
        toWorld = Matrix4x4.CreateScale(localScale) * Matrix4x4.CreateFromQuaternion(localRotation);
        toWorld.Translation = localPosition;
        rotation = localRotation;
        if (Parent != null)
        {
            Parent.Settle();
            toWorld *= Parent.toWorld;
            rotation = Parent.rotation * localRotation;
        }
        hasMoved = false;
    }
}
