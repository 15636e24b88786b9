namespace Engine.Physics;

/// <summary>
/// The physical world of the application on this thread. Questions are answered for where things are now, without garbage.
/// Layers are those asked for, by default all but <see cref="Layer.IgnoreRays"/>; triggers count unless left out.
/// </summary>
public static class World
{
    public static readonly Vector3 EarthGravity = new(0, -38, 0), MoonGravity = new(0, -8, 0);

    /// <summary>What pulls all bodies, in metres per second squared. Give a scene its own with <see cref="Physics.Gravity"/>.</summary>
    public static Vector3 Gravity { get => Simulation.Current.Gravity; set => Simulation.Current.Gravity = value; }

    /// <summary>Finds the first thing on a line. A collider in which the line starts does not count.</summary>
    /// <param name="direction">Of any length.</param>
    public static bool Ray(Vector3 from, Vector3 direction, out Hit hit, Layers? layers = null, float length = float.MaxValue, bool triggers = true,
        Body? except = null) =>
        Simulation.Current.Queries.Ray(from, direction, length, new(layers, triggers, except), out hit);

    /// <summary>Finds the first thing that a flying ball meets on its way. What it begins in counts, with a normal against the way.</summary>
    /// <param name="way">Where it would be afterwards, from its start.</param>
    public static bool SweepSphere(Vector3 from, float radius, Vector3 way, out Hit hit, Layers? layers = null, bool triggers = true, Body? except = null) =>
        Simulation.Current.Queries.SweepSphere(from, radius, way, new(layers, triggers, except), out hit);

    /// <summary>Finds the first thing that a flying box meets on its way.</summary>
    /// <param name="size">From face to face.</param>
    public static bool SweepBox(Vector3 from, Vector3 size, Quaternion rotation, Vector3 way, out Hit hit, Layers? layers = null, bool triggers = true,
        Body? except = null) =>
        Simulation.Current.Queries.SweepBox(from, size, rotation, way, new(layers, triggers, except), out hit);

    /// <summary>Adds everything that reaches into a ball to a list.</summary>
    public static void FindInSphere(Vector3 center, float radius, List<Collider> into, Layers? layers = null, bool triggers = true) =>
        Simulation.Current.Queries.FindInSphere(center, radius, new(layers, triggers, null), into);

    /// <summary>Adds everything that reaches into a box to a list.</summary>
    /// <param name="size">From face to face.</param>
    public static void FindInBox(Vector3 center, Vector3 size, Quaternion rotation, List<Collider> into, Layers? layers = null, bool triggers = true) =>
        Simulation.Current.Queries.FindInBox(center, size, rotation, new(layers, triggers, null), into);
}
