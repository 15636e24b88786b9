namespace Game.Battle.Arenas.Bathtub;

/// <summary>Yellow and full of holes, with a rough green side.</summary>
sealed class SpongeModel : Model
{
    /// <summary>Metres.</summary>
    public static readonly Vector3 Size = new(2.5f, 1.05f, 1.6f);

    static readonly Paint Foam = new(0xF2CC55, 0), Hole = new(0xC9983A, 0), Rough = new(0x5E9A62, 0);

    protected override void Draw(Pen pen)
    {
        const float RoughHeight = 0.24f;
        var (half, foam) = (Size / 2, Size.Y - RoughHeight);
        pen.In(Foam).Box(new(0, foam / 2, 0), Size with { Y = foam }, 0.12f);
        pen.In(Rough).Box(new(0, Size.Y - RoughHeight / 2, 0), new(Size.X - 0.02f, RoughHeight, Size.Z - 0.02f), 0.06f);
        for (var i = 0; i < 60; i++)
        {
            var (along, up, radius) = (Noise.Pick(i, 1) - 0.5f, Noise.Pick(i, 2), 0.03f + 0.06f * Noise.Pick(i, 3));
            var height = 0.1f + up * (foam - 0.2f);
            var side = i % 4 < 2 ? new Vector3(along * (Size.X - 0.3f), height, i % 2 == 0 ? half.Z : -half.Z)
                : new Vector3(i % 2 == 0 ? half.X : -half.X, height, along * (Size.Z - 0.3f));
            pen.In(Hole).Disc(side, i % 4 < 2 ? new(0, 0, side.Z) : new(side.X, 0, 0), radius, 0.006f, segments: 8);
        }
    }
}
