namespace Game.Battle.Arenas.GoodsYard;

/// <summary>A ball of wool as high as a tank. Its end lies on the floor, and leads to the cat, ahead on the left.</summary>
sealed class WoolModel : Model
{
    const float Radius = 1.1f;

    /// <summary>Of the box in which it fits, in metres.</summary>
    public static readonly Vector3 Size = new(2 * Radius);

    static readonly Paint Wool = new(0xE8407E, 0, glow: 0.15f), Light = new(0xFF7FA8, 0, glow: 0.15f);

    protected override Baking Baking => Baking.Toy with { Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        var ball = pen.At(0, Radius, 0);
        ball.In(Wool).Ball(default, Radius, segments: 28);
        foreach (var axis in new Vector3[] { new(1, 0.5f, 0.3f), new(-0.7f, 0.6f, 0.9f), new(0.2f, 1, -0.8f) })
            for (var strand = -2; strand <= 2; strand++)
                ball.In(strand % 2 == 0 ? Light : Wool).Hoop(axis.Normalised() * (0.2f * strand), axis, Radius * MathF.Sqrt(1 - 0.04f * strand * strand), 0.07f, segments: 28);
        pen.In(Wool).Tube(0.09f, [.. Enumerable.Range(0, 41).Select(static i => i / 40f).Select(static way => new Vector3(-0.6f - 4.6f * way, 0.08f, 1.1f * MathF.Sin(6 * way) - 0.9f * way))]);
    }
}
