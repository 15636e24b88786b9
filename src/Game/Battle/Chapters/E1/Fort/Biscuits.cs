namespace Game.Battle.Chapters.E1;

/// <summary>What the <see cref="HamsterKnight"/> lives on: round, with chocolate, and with a good bite out of them.</summary>
static class Biscuits
{
    public static readonly Paint Dough = new(0xE8A04A, 0.05f, glow: 0.16f), Crust = new(0xA85F22, 0.05f, glow: 0.08f), Chocolate = new(0x5E311C, 0.3f);

    /// <summary>Where the chocolate is, as shares of the radius.</summary>
    public static readonly Vector2[] Chips = [new(-0.12f, -0.1f), new(-0.66f, 0.16f), new(-0.5f, -0.5f), new(0.14f, -0.68f), new(0.6f, -0.34f), new(-0.36f, 0.7f)];

    /// <summary>How far it is to the rim, as a share of the radius: teeth have left round notches.</summary>
    /// <param name="angle">In radians, from the right on upwards.</param>
    public static float Rim(float angle)
    {
        var rim = 1f;
        foreach (var (at, far, radius) in new[] { (12f, 0.96f, 0.33f), (48f, 0.84f, 0.37f), (84f, 0.96f, 0.33f) })
        {
            var (sine, cosine) = MathF.SinCos(angle - float.DegreesToRadians(at));
            if (cosine > 0 && radius * radius - far * far * sine * sine is var inside and > 0)
                rim = MathF.Min(rim, far * cosine - MathF.Sqrt(inside));
        }
        return rim;
    }
}
