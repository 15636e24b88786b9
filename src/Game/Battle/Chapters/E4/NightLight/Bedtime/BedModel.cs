namespace Game.Battle.Chapters.E4.Bedtime;

/// <summary>A doll's bed. Its pillow lies ahead; the blanket is a piece that slides up from the foot.</summary>
sealed class BedModel : Model
{
    /// <summary>Metres.</summary>
    public static readonly Vector3 Size = new(3.2f, 1, 4.2f);

    /// <summary>How far the blanket lies back while nobody is in the bed, in metres.</summary>
    public const float Folded = -0.9f;

    static readonly Paint Frame = new(0xE9DCC0, 0.15f), Sheet = new(0xFFF8EC, 0.02f, glow: 0.1f), Quilt = new(0x6C8FE8, 0.02f, glow: 0.1f), Star = new(0xFFD65A, 0.1f, glow: 0.4f);

    protected override void Draw(Pen pen)
    {
        var (wide, length) = (Size.X, Size.Z);
        pen.In(Frame).Box(0, 0.34f, 0, wide, 0.3f, length, 0.06f);
        pen.In(Frame).Box(0, 0.85f, length / 2 - 0.1f, wide + 0.1f, 1.9f, 0.18f, 0.08f, topWidth: 0.7f);
        pen.In(Frame).Box(0, 0.5f, -length / 2 + 0.1f, wide + 0.1f, 0.95f, 0.18f, 0.08f, topWidth: 0.85f);
        pen.In(Star).At(0, 1.2f, length / 2 - 0.2f).Along(default, -Vector3.UnitZ).Lathe(20, (0.26f, 0), (0.26f, 0.05f), (0, 0.05f));
        pen.In(Sheet).Box(0, 0.6f, 0, wide - 0.2f, 0.3f, length - 0.4f, 0.12f);
        pen.At(new(0, 0.86f, length / 2 - 0.75f), turn: new(-14, 0, 0)).In(Sheet).Box(0, 0, 0, wide - 0.6f, 0.3f, 0.8f, 0.14f);
        var quilt = pen.Piece("blanket", at: new(0, 0, Folded));
        quilt.In(Quilt).Box(0, 0.98f, -0.45f, wide - 0.05f, 0.66f, 2.4f, 0.2f);
        quilt.In(Sheet).Box(0, 1.02f, 0.72f, wide - 0.04f, 0.66f, 0.3f, 0.14f);
        foreach (var (x, z) in new[] { (-0.7f, -0.1f), (0.1f, -0.5f), (0.75f, 0.05f), (-0.35f, -0.95f), (0.7f, -0.95f) })
            quilt.In(Star).Disc(new(x, 1.3f, z), Vector3.UnitY, 0.16f, 0.03f);
    }
}
