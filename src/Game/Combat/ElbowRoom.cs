namespace Game.Combat;

/// <summary>Where a tank can stand that appears at a place to which somebody may have come meanwhile.</summary>
public static class ElbowRoom
{
    /// <summary>Metres: how much room a tank needs around its middle, and how far aside it comes if there is none.</summary>
    const float Room = 1.25f, Aside = 2.8f;

    static readonly Layers Walls = [Layer.Default, Layer.Bound], Obstacles = [.. Walls, Layer.Tank, Layer.TankBig];

    /// <summary>The place itself or, if something stands there that can move, the first free one beside it.</summary>
    /// <param name="ahead">Where one looks who comes there.</param>
    /// <param name="tank">Who comes there, if he is in the scene already.</param>
    public static Vector3 At(Vector3 place, Vector3 ahead, NetTankBody? tank = null)
    {
        if (IsFree(place, part => part.Body == null || part.Body == tank?.RigidBody))
            return place;
        foreach (var turn in new[] { 90, -90, 45, -45, 0, 135, -135, 180 })
            if (Vector3.Transform(ahead, Space.Turn(0, turn)) * Aside is var way && IsFree(place + way, part => part.Body != null && part.Body == tank?.RigidBody, triggers: true)
                && HasGround(place + way) && !World.Ray(place + Vector3.UnitY, way, out _, Walls, Aside, triggers: false))
                return place + way;
        return place;
    }

    /// <param name="triggers">Whether nothing may wait there for tanks either, such as a spring.</param>
    static bool IsFree(Vector3 place, Predicate<Collider> isHarmless, bool triggers = false)
    {
        using var _ = VListPool<Collider>.Rent(out var near);
        World.FindInSphere(place + new Vector3(0, Room + 0.1f, 0), Room, near, Obstacles, triggers);
        return near.TrueForAll(isHarmless);
    }

    /// <summary>Whether a tank can stand there and does not fall.</summary>
    public static bool HasGround(Vector3 place) => World.Ray(place + Vector3.UnitY, -Vector3.UnitY, out var hit, Layer.Default, 1.5f, triggers: false) && hit.Normal.Y > 0.9f;
}
