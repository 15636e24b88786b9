/*
 * Finds colliders in the solver's tree by ray, sweep or overlap, and traces the way of
 * projectiles. Rays, sweeps and overlaps start in Begin, which refuses numbers that are not
 * finite, takes in pending changes and stores the filter that the tree's callbacks read. Trace
 * skips Begin: it goes by the projectile's own collision rules and by the shapes as the tree holds
 * them. The list of near shapes is shared, so the methods that fill it empty it at their end.
 */
using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Engine.Physics;

/// <summary>Answers what is where. One question at a time: the filters that the solver calls back look at the current one.</summary>
sealed class Queries
{
    /// <summary>A sweep needs an end.</summary>
    const float Furthest = 10000;

    /// <summary>What a question is about.</summary>
    public readonly struct Filter(Layers? layers, bool triggers, Body? except)
    {
        readonly Layers layers = layers ?? Layers.Usual;

        /// <summary>
        /// Fixed parts have a null body, so without the test for a null exception they would be
        /// left out whenever no body is excepted.
        /// </summary>
        public bool Lets(Collider collider) =>
            layers.Has(collider.LayerNow) && (triggers || !collider.IsTrigger) && (except == null || collider.BodyNow != except);
    }

    readonly Simulation simulation;
    readonly DynamicTree tree;
    readonly DynamicTree.RayCastFilterPre rayFilter;
    /// <summary>
    /// A zero normal means that the ray began inside the shape; refusing it lets the ray go on to
    /// what lies behind.
    /// </summary>
    readonly DynamicTree.RayCastFilterPost notFromInside = static result => result.Normal != JVector.Zero;
    readonly DynamicTree.SweepCastFilterPre sweepFilter;
    readonly List<IDynamicTreeProxy> near = [];
    Filter filter;

    public Queries(Simulation simulation)
    {
        (this.simulation, tree) = (simulation, simulation.Solver.DynamicTree);
        rayFilter = proxy => filter.Lets(Collider.Of(proxy));
        sweepFilter = proxy => filter.Lets(Collider.Of(proxy));
    }

    public bool Ray(Vector3 from, Vector3 direction, float length, Filter filter, out Hit hit)
    {
        Begin(filter, from, direction);
        hit = default;
        direction = direction.Normalised();
        // With a direction of length 1, the distance that comes back is in metres whatever length
        // the caller's vector had.
        if (direction == default || !tree.RayCast(from, direction, length, rayFilter, notFromInside, out var proxy, out var normal, out var distance))
            return false;
        hit = new(Collider.Of(proxy!), from + direction * distance, normal, distance);
        return true;
    }

    public bool SweepSphere(Vector3 from, float radius, Vector3 way, Filter filter, out Hit hit) =>
        Sweep(SupportPrimitives.CreateSphere(radius), from, Quaternion.Identity, way, filter, out hit);

    public bool SweepBox(Vector3 from, Vector3 size, Quaternion rotation, Vector3 way, Filter filter, out Hit hit) =>
        Sweep(SupportPrimitives.CreateBox(size / 2), from, rotation, way, filter, out hit);

    public void FindInSphere(Vector3 center, float radius, Filter filter, List<Collider> into) =>
        Find(SupportPrimitives.CreateSphere(radius), center, Quaternion.Identity, filter, into);

    public void FindInBox(Vector3 center, Vector3 size, Quaternion rotation, Filter filter, List<Collider> into) =>
        Find(SupportPrimitives.CreateBox(size / 2), center, rotation, filter, into);

    bool Sweep<T>(T shape, Vector3 from, Quaternion rotation, Vector3 way, Filter filter, out Hit hit) where T : ISupportMappable
    {
        Begin(filter, from, way);
        hit = default;
        var length = way.Length();
        // A way of 40,000 m is scaled by 0.25 to 10,000 m; the length must shrink with it, as the
        // share found below is multiplied by it.
        if (length > Furthest)
            (way, length) = (way * (Furthest / length), Furthest);
        if (!tree.SweepCast(shape, rotation, from, way, 1, sweepFilter, null, out var proxy, out _, out var point, out var normal, out var share))
            return false;
        hit = normal == JVector.Zero // it began inside: the solver knows no point
            ? new(Collider.Of(proxy!), from, -way.Normalised(), 0)
            : new(Collider.Of(proxy!), point, -normal, share * length);
        return true;
    }

    void Find<T>(T shape, Vector3 center, Quaternion rotation, Filter filter, List<Collider> into) where T : ISupportMappable
    {
        Begin(filter, center, default);
        ShapeHelper.CalculateBoundingBox(shape, rotation, center, out var box);
        tree.Query(near, box);
        // A collider with several shapes can come up several times, but is added once per
        // question. The search starts here, so what the caller's list held before stays and is not
        // compared.
        var start = into.Count;
        foreach (var proxy in near)
        {
            var (collider, other) = (Collider.Of(proxy), (RigidBodyShape)proxy);
            if (filter.Lets(collider) && into.IndexOf(collider, start) < 0
                && NarrowPhase.Overlap(shape, other, rotation, other.RigidBody.Data.Orientation, center, other.RigidBody.Data.Position))
                into.Add(collider);
        }
        near.Clear();
    }

    /// <summary>Looks how far a projectile comes, and where it crosses a trigger or, if it is one itself, other things.</summary>
    public bool Trace(Collider projectile, Vector3 from, float radius, Vector3 way, List<(Collider Collider, float Distance)> crossed, out Hit hit)
    {
        var (ball, reach, length) = (SupportPrimitives.CreateSphere(radius), new Vector3(radius), way.Length());
        // Starts with no collider at the full length, so a touch exactly at the end does not stop
        // the projectile: the distance is not smaller, and comparing a number with null is false.
        hit = new(null!, default, default, length);
        tree.Query(near, new JBoundingBox(Vector3.Min(from, from + way) - reach, Vector3.Max(from, from + way) + reach));
        foreach (var proxy in near)
        {
            var collider = Collider.Of(proxy);
            if (collider.BodyNow == projectile.BodyNow || !projectile.Meets(collider)
                || !((RigidBodyShape)proxy).Sweep(ball, JQuaternion.Identity, from, way, out _, out var point, out var normal, out var share))
                continue;
            var distance = share * length;
            // Triggers never stop the way. They are noted unsorted, perhaps more than once and
            // perhaps beyond the final hit, which is only known after the loop. Of two solid
            // colliders at the same distance the lower number wins, so the order of the tree does
            // not matter.
            if (collider.IsTrigger || projectile.IsTrigger)
                crossed.Add((collider, distance));
            else if (distance < hit.Distance || distance == hit.Distance && collider.Number < hit.Collider?.Number)
                hit = normal == JVector.Zero ? new(collider, from, -way.Normalised(), 0) : new(collider, point, -normal, distance);
        }
        near.Clear();
        return hit.Collider != null;
    }

    void Begin(Filter filter, Vector3 from, Vector3 way)
    {
        // Catches NaN and infinity, and also finite values whose square overflows, such as 1e20.
        if (!float.IsFinite((from + way).LengthSquared()))
            throw new ArgumentException($"There is nothing to find from {from} on the way {way}.");
        simulation.Settle();
        this.filter = filter;
    }
}
