using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Engine.Physics;

// How a collider gets into the solver, and follows its object there.
public abstract partial class Collider
{
    Simulation simulation = null!;
    RigidBodyShape[] shapes = [];
    RigidBody? host;
    Placement placement;
    HashSet<Collider>? ignored;
    bool isStale, isReshaped;

    /// <summary>Where and how large the shape is in its rigid body, measured from the object that moves it.</summary>
    private protected readonly record struct Placement(Vector3 At, Quaternion Turn, Vector3 Scale);

    /// <summary>Older colliders have lower numbers.</summary>
    internal long Number { get; private set; }
    internal Layer LayerNow { get; private set; }
    internal Body? BodyNow { get; private set; }
    internal RigidBodyShape[] Shapes => shapes;
    internal RigidBody Host => host!;

    /// <summary>The last step in which it moved by itself or with its object.</summary>
    internal int MovedIn { get; private set; }

    /// <summary>Whose shape it is that the solver has found.</summary>
    internal static Collider Of(IDynamicTreeProxy shape) => shape is PlacedShape placed ? placed.Owner : ((MeshTriangle)shape).Owner;

    /// <summary>Makes the shape anew. A convex one is placed by the caller.</summary>
    private protected abstract RigidBodyShape[] Make(Placement placement);

    private protected virtual bool IsConvex => true;

    protected override void OnEnable()
    {
        simulation = Simulation.Current;
        Number = simulation.NextNumber();
        isReshaped = true;
        Object.Moved += Doubt;
        Doubt();
    }

    protected override void OnDisable()
    {
        Object.Moved -= Doubt;
        Leave();
    }

    /// <summary>Takes a new value, and the shape with it.</summary>
    private protected void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Reshape();
    }

    internal void Reshape()
    {
        isReshaped = true;
        if (IsActive)
            Doubt();
    }

    /// <summary>Something about it may have changed: the simulation will look before it goes on.</summary>
    internal void Doubt()
    {
        if (isStale || BodyNow is { IsFollowing: true })
            return;
        isStale = true;
        simulation.Doubt(this);
    }

    /// <summary>Brings the shape to where its object is now.</summary>
    internal void Settle()
    {
        isStale = false;
        if (!IsActive)
            return;
        _ = Object.ToWorld; // from here on we are told of the next move
        var body = FindBody();
        var place = PlaceIn(body?.Object ?? Object);
        var layer = Object.Layer;
        if (!float.IsFinite((place.At + place.Scale + (body == null ? Object.Position : default)).LengthSquared()))
        {
            Log.Error($"{this} was put at {Object.Position}, with scale {Object.Scale}: nothing can touch it there.");
            IsEnabled = false;
            return;
        }
        if (isReshaped || body != BodyNow || host == null || place.Scale != placement.Scale || !IsConvex && place != placement)
        {
            Leave();
            (placement, LayerNow, isReshaped) = (place, layer, false);
            Join(body);
            return;
        }
        if (place != placement)
        {
            placement = place;
            Place();
            Loosen();
        }
        if (layer != LayerNow)
        {
            LayerNow = layer;
            Loosen();
        }
        if (body == null)
            FollowObject();
    }

    /// <summary>Sets the convex shape off from the centre of mass, which is the rigid body's origin.</summary>
    internal void Place()
    {
        MovedIn = simulation.StepNumber;
        if (!IsConvex)
        {
            if (host != null)
                Reshape();
            return;
        }
        ((PlacedShape)shapes[0]).Place(placement.At - (BodyNow?.MassOffset ?? default), placement.Turn);
        if (host != null)
            simulation.Refit(shapes[0]);
    }

    /// <summary>The part of the mass that the shape stands for, if all is of one matter.</summary>
    internal virtual void Weigh(out JSymmetricMatrix inertia, out JVector center, out float mass) =>
        shapes[0].CalculateMassInertia(out inertia, out center, out mass);

    /// <summary>Drops the points where it is touched, and wakes who touches it: else old points would go on holding.</summary>
    internal void Loosen()
    {
        if (host == null)
            return;
        MovedIn = simulation.StepNumber; // triggers look again
        foreach (var contact in host.Contacts)
        {
            ref var data = ref contact.Handle.Data;
            if (!IsMine(data.Key.Key1) && !IsMine(data.Key.Key2))
                continue;
            data.UsageMask = 0;
            contact.Body1.SetActivationState(true);
            contact.Body2.SetActivationState(true);
        }
    }

    /// <summary>The middle of the shape in the world, and the radius of the ball that fits into it.</summary>
    internal (Vector3 Middle, float Radius) FindCore()
    {
        shapes[0].CalculateBoundingBox(JQuaternion.Identity, JVector.Zero, out var box);
        Vector3 size = box.Max - box.Min;
        return (JVector.Transform((box.Min + box.Max) * 0.5f, host!.Data.Orientation) + host.Data.Position, Math.Min(size.X, Math.Min(size.Y, size.Z)) / 2);
    }

    bool IsMine(ulong shape) => simulation.FindOwner(shape) == this;

    /// <summary>Takes the shape out of the solver.</summary>
    internal void Leave()
    {
        if (host == null)
            return;
        simulation.Forget(this);
        if (BodyNow == null)
            simulation.Solver.Remove(host);
        else
        {
            foreach (var shape in shapes)
                host.RemoveShape(shape, MassInertiaUpdateMode.Preserve);
            BodyNow.Lose(this);
        }
        (shapes, host, BodyNow) = ([], null, null);
    }

    void Join(Body? body)
    {
        BodyNow = body;
        try
        {
            shapes = Make(placement);
        }
        catch (Exception error) when (error is ArgumentException or InvalidOperationException)
        {
            Log.Error($"{this} has no shape that can be touched.", error);
            (BodyNow, IsEnabled) = (null, false);
            return;
        }
        Place();
        if (body == null)
        {
            host = simulation.Solver.CreateRigidBody();
            host.MotionType = MotionType.Static;
            Room.Make(host);
            FollowObject();
            host.Data.Velocity = SurfaceVelocity;
        }
        else
        {
            host = body.Host;
            body.Gain(this);
        }
        simulation.Register(this);
        foreach (var shape in shapes)
            host.AddShape(shape, MassInertiaUpdateMode.Preserve);
    }

    void FollowObject()
    {
        Vector3 position = host!.Position;
        Quaternion rotation = host.Orientation;
        if (position == Object.Position && rotation == Object.Rotation)
            return;
        MovedIn = simulation.StepNumber;
        host.Data.Orientation = Object.Rotation;
        host.Position = Object.Position; // also wakes what lies on it
    }

    Body? FindBody()
    {
        for (var place = Object; place != null; place = place.Parent)
            foreach (var component in place.Components)
                if (component is Body { IsActive: true } body)
                    return body;
        return null;
    }

    Placement PlaceIn(SceneObject mover)
    {
        var (at, turn) = (Center, Quaternion.Identity);
        for (var place = Object; place != mover; place = place.Parent!)
        {
            at = place.LocalPosition + Vector3.Transform(at * place.LocalScale, place.LocalRotation);
            turn = place.LocalRotation * turn;
        }
        return new(at * mover.Scale, turn, Vector3.Abs(Object.Scale));
    }
}
