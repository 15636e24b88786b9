namespace Game.Workshop.Online.Landmarks;

/// <summary>What is left of a piggy bank: shards, so flat that one drives over them, and its snout.</summary>
sealed class ShardsModel : Model
{
    const int Count = 26;

    static readonly Paint China = new(0xEC7D9B, 0.65f), Inside = new(0xF7B4C2, 0.2f), Snout = new(0xE8718F, 0.6f), Dark = new(0x4A2638, 0.5f);

    /// <summary>A bent piece of china, as long as its size. It lies on its rim.</summary>
    public static void DrawShard(Pen pen, float size) => pen.Convex(0,
        new Vector3(-0.5f, 0, -0.35f) * size, new Vector3(0.4f, 0, -0.5f) * size, new Vector3(0.55f, 0, 0.12f) * size, new Vector3(-0.05f, 0, 0.55f) * size,
        new Vector3(-0.2f, 0.1f, 0) * size, new Vector3(0.2f, 0.12f, -0.1f) * size);

    protected override Baking Baking => Baking.Toy with { Zenith = 0 };
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        for (var i = 0; i < Count; i++)
        {
            var (size, far) = (0.6f + 0.9f * Noise.Pick(i, 1), 0.7f + 3 * MathF.Sqrt(Noise.Pick(i, 2)));
            DrawShard(pen.In(i % 3 == 0 ? Inside : China).At(default, turn: new(0, 360f * (i + 0.7f * Noise.Pick(i, 3)) / Count * 3, 0))
                .At(new(0, 0.02f, far), turn: new(16 * Noise.Pick(i, 4) - 8, 360 * Noise.Pick(i, 5), 16 * Noise.Pick(i, 6) - 8)), size);
        }
        var snout = pen.At(new(-0.3f, 0.1f, -0.5f), turn: new(6, 20, 4));
        snout.In(Snout).Lathe(26, (0.74f, 0), (0.74f, 0.22f), (0.66f, 0.3f), (0, 0.31f));
        foreach (var side in new[] { -0.26f, 0.26f })
            snout.At(side, 0, 0).In(Dark).Lathe(12, (0.16f, 0.3f), (0.14f, 0.33f), (0, 0.33f));
    }
}
