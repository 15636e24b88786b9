namespace Game.Battle.Chapters.E7;

/// <summary>A toy arrow that has just stuck to something by its suction cup: boing! The cup is at the pen, and y leads back along the arrow.</summary>
sealed class SuctionArrowModel : Model
{
    static readonly Paint Rubber = new(0x3478FF, 0.3f, glow: 0.3f), Wood = new(0xFFC928, 0.3f, glow: 0.25f), White = new(0xFFFFFF, 0.1f, glow: 0.5f);

    /// <summary>Its middle from the cup to the feathers: it is still bent.</summary>
    static readonly Vector3[] Shaft = [new(0, 0.8f, 0), new(0.25f, 2.6f, 0.3f), new(0.15f, 4.7f, 1.1f), new(-1.25f, 6.6f, 2.2f)];

    protected override Baking Baking => Baking.Flying;

    protected override void Draw(Pen pen)
    {
        pen.In(Rubber).Lathe(28, (0.9f, 0), (0.95f, 0.08f), (0.86f, 0.22f), (0.58f, 0.45f), (0.48f, 0.8f), (0.48f, 1.15f), (0, 1.2f));
        pen.In(Wood).Bolster(16, [.. Shaft.Select(static (place, i) => (place, 0.3f + 0.05f * i))]);
        var end = pen.Along(Shaft[^1], Shaft[^1] - Shaft[^2]);
        foreach (var side in new[] { -1, 1 })
        {
            foreach (var (along, paint) in new[] { (0.45f, Rubber), (-0.35f, White), (-1.15f, Rubber) })
                end.In(paint).Bolster(16, (new(0.35f * side, along - 0.5f, 0), 0.4f), (new(1.2f * side, along + 0.25f, 0), 0.46f));
            foreach (var (far, half) in new[] { (1, 0.5f), (1.55f, 0.85f) }) // lines that say how it quivers
                pen.In(White).Bolster(10, [.. from part in new[] { -1, -0.5f, 0, 0.5f, 1 } select (Shaft[1] + new Vector3(side * far * (1 - 0.16f * part * part), 0.5f + half * part, 0), 0.11f)]);
        }
    }
}
