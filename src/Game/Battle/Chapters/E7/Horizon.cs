namespace Game.Battle.Chapters.E7;

/// <summary>The moon is round, and nobody falls off it, however far he leaps. What is fired flies on.</summary>
static class Horizon
{
    /// <summary>Metres from the middle of the moon.</summary>
    public const float Radius = 20.5f;

    /// <summary>The radius with which the moon curves away there, in metres.</summary>
    public const float Bend = 4;

    /// <summary>Its surface, and what looks up there.</summary>
    /// <param name="way">Metres from the middle, along it.</param>
    public static (Vector3 Place, Vector3 Up) On(float angle, float way)
    {
        var (sine, cosine) = MathF.SinCos(angle);
        var (fall, ahead) = MathF.SinCos(MathF.Max(0, way - Radius) / Bend);
        var (far, low) = (MathF.Min(way, Radius) + Bend * fall, Bend * (ahead - 1));
        return (new(far * cosine, low, far * sine), new(fall * cosine, ahead, fall * sine));
    }

    public static SceneObject Build()
    {
        const int Sides = 36;
        const float Height = 25, Thickness = 2, Length = MathF.Tau * (Radius + Thickness) / Sides;
        var corners = from side in Enumerable.Range(0, Sides)
                      let way = Vector3.Transform(new(0, 0, Radius), Space.Turn(0, side * 360f / Sides))
                      from height in new[] { -0.03f, -4 }
                      select new Vertex { Position = way with { Y = height } };
        return new("horizon")
        {
            new MeshCollider { IsHull = true, Mesh = new Mesh().Set([.. corners], []), Friction = 0.9f },
            from side in Enumerable.Range(0, Sides)
            select new SceneObject("side", turn: new(0, side * 360f / Sides, 0), layer: Layer.TankBigBound)
            {
                new BoxCollider { Size = new(Length, Height, Thickness), Center = new(0, Height / 2, Radius + Thickness / 2) },
            },
        };
    }
}
