using Jitter2.Collision;
using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Engine.Physics;

/// <summary>Decides who touches whom, and how rough and how bouncy it is: the averages of two colliders, in the place of the solver's own rules.</summary>
sealed class Grip(Simulation simulation) : IBroadPhaseFilter
{
    /// <summary>Slower than this nothing bounces, in metres per second: else nothing would come to rest.</summary>
    const float LeastBounce = 1;

    readonly List<Arbiter> contacts = [];
    readonly List<(RigidBody A, RigidBody B, JVector Normal, float Speed)> bounces = [];

    bool IBroadPhaseFilter.Filter(IDynamicTreeProxy first, IDynamicTreeProxy second)
    {
        var (a, b) = (Collider.Of(first), Collider.Of(second));
        return a.BodyNow is not { IsProjectile: true } && b.BodyNow is not { IsProjectile: true } && a.Meets(b);
    }

    /// <summary>Driven bodies glide: <see cref="Slow"/> gives friction to their own velocity alone.</summary>
    public void Apply(Collider a, Collider b, ref ContactData contact)
    {
        var isDriven = a.BodyNow is { IsDriven: true } || b.BodyNow is { IsDriven: true };
        contact.Friction = isDriven ? 0 : Average(a, b);
        var bounciness = (a.Bounciness + b.Bounciness) / 2;
        if (bounciness == 0 || isDriven)
            return;
        JVector speed = (a.BodyNow?.VelocityBefore ?? default) - (b.BodyNow?.VelocityBefore ?? default);
        var (fastest, normal) = (LeastBounce, JVector.Zero);
        for (var i = 0; i < 4; i++)
            if ((contact.UsageMask >> i & 1) != 0 && JVector.Dot(speed, Point(ref contact, i).Normal) is var approach && approach > fastest)
                (fastest, normal) = (approach, Point(ref contact, i).Normal);
        if (normal != JVector.Zero)
            bounces.Add((a.Host, b.Host, normal, fastest * bounciness));
    }

    /// <summary>Throws apart what has just met. The solver's own way fails where a body is fast.</summary>
    public void Bounce()
    {
        foreach (var (a, b, normal, speed) in bounces)
        {
            var (shareA, shareB) = (a.Data.InverseMassVector.X, b.Data.InverseMassVector.X);
            var missing = speed - JVector.Dot(b.Data.Velocity - a.Data.Velocity, normal);
            if (missing <= 0 || shareA + shareB == 0)
                continue;
            a.Data.Velocity -= normal * (missing * shareA / (shareA + shareB));
            b.Data.Velocity += normal * (missing * shareB / (shareA + shareB));
        }
        bounces.Clear();
    }

    /// <summary>What friction leaves of the velocity of a driven body, after the solver has found how hard it is pressed against others.</summary>
    public Vector3 Slow(RigidBody body, Vector3 velocity)
    {
        foreach (var contact in body.Contacts)
            contacts.Add(contact);
        contacts.Sort(static (x, y) => // the order of the set differs from run to run
        {
            var (a, b) = (x.Handle.Data.Key, y.Handle.Data.Key);
            return a.Key1 != b.Key1 ? a.Key1.CompareTo(b.Key1) : a.Key2.CompareTo(b.Key2);
        });
        foreach (var contact in contacts)
        {
            ref var data = ref contact.Handle.Data;
            if (simulation.FindOwner(data.Key.Key1) is not { } a || simulation.FindOwner(data.Key.Key2) is not { } b)
                continue;
            var other = contact.Body1 == body ? contact.Body2 : contact.Body1;
            Vector3 ground = other.MotionType == MotionType.Dynamic ? default : other.Data.Velocity;
            for (var i = 0; i < 4; i++)
            {
                if ((data.UsageMask >> i & 0x10) == 0)
                    continue;
                ref var point = ref Point(ref data, i);
                var sliding = velocity - ground;
                sliding -= (Vector3)point.Normal * Vector3.Dot(sliding, point.Normal);
                var speed = sliding.Length();
                if (speed > 1e-6f)
                    velocity -= sliding * Math.Min(1, Average(a, b) * point.Impulse / body.Mass / speed);
            }
        }
        contacts.Clear();
        return velocity;
    }

    public static ref ContactData.Contact Point(ref ContactData contact, int index)
    {
        switch (index)
        {
            case 0: return ref contact.Contact0;
            case 1: return ref contact.Contact1;
            case 2: return ref contact.Contact2;
            default: return ref contact.Contact3;
        }
    }

    static float Average(Collider a, Collider b) => (a.Friction + b.Friction) / 2;
}
