using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E8.Music;

/// <summary>An old gramophone with a happy face on its box, which leans back to look up at whoever looks down. Notes come out of its horn.</summary>
sealed class RecordPlayerModel : Model
{
    /// <summary>Metres: how wide and deep its box is, and how high.</summary>
    public const float Width = 6.2f, Height = 3.3f;

    public const int Notes = 3;

    /// <summary>The middle of its record, and of the mouth of its horn.</summary>
    public static readonly Vector3 Record = new(-0.45f, Height + 0.12f, 1.25f), Mouth = new(2.3f, 5.5f, 3.3f);

    /// <summary>Where its horn opens to, and where the camera is.</summary>
    static readonly Vector3 Song = new Vector3(0.6f, 0.72f, -0.34f).Normalised(), Viewer = new(0, 0.9f, -0.42f);

    static readonly Paint Wood = new(0xF6A454, 0.25f, glow: 0.32f), Lid = new(0xFFBE74, 0.2f, glow: 0.08f), Gold = new(0xFFC42E, 0.5f, glow: 0.25f), Inside = new(0xFFCC3A, 0.3f, glow: 0.6f),
        Shellac = new(0x2A2430, 0.6f), Groove = new(0x564C62, 0.6f), Label = new(0xFF7FB0, 0.2f, glow: 0.1f), Cream = new(0xFFF3D6, 0.2f, glow: 0.1f), Blush = new(0xFF8C8C, 0.1f, glow: 0.15f),
        Ink = new(0x3A1A1E, 0.4f), Iris = new(0x3CB4E8, 0.4f, glow: 0.3f);

    /// <summary>The horn's inside: far down, and at its rim.</summary>
    static readonly Color Deep = Color.Hex(0xF07A1E), Rim = Color.Hex(0xFFF0A8);

    static readonly uint[] Tunes = [0xFFFFFF, 0xFF8FBC, 0xB79BFF];

    protected override void Draw(Pen pen)
    {
        const float Half = Width / 2, Brow = -0.6f; // where its front ends above
        pen.In(Wood).Slab(0.2f, (Half - 0.1f, 0.2f, -Half + 0.1f), (Half - 0.1f, 0.2f, Half - 0.1f), (Half - 0.3f, Height, Half - 0.2f), (Half - 0.3f, Height, Brow));
        pen.In(Gold).Box(0, 0.14f, 0, Width + 0.2f, 0.28f, Width + 0.2f, 0.1f);
        pen.In(Lid).Box(0, Height, (Half + Brow) / 2, Width - 0.2f, 0.24f, Half - Brow + 0.2f, 0.1f);
        DrawFace(pen.Along(new(0, Height * 0.52f, (Brow - Half) / 2), new(0, Half + Brow, -Height)));
        DrawRecord(pen.Piece("record", at: Record));
        pen.Piece("arm", at: new(2.4f, Height + 0.3f, 0.1f)).In(Gold).Tube(0.14f, default, new(-0.7f, 0.25f, 0), new(-1.7f, 0, 0.6f));
        var crank = pen.Piece("crank", at: new(Half - 0.2f, 1.7f, 0.4f));
        crank.In(Gold).Tube(0.14f, default, new(0.7f, 0, 0), new(0.75f, 1.1f, 0), new(1.2f, 1.1f, 0));
        crank.In(Label).Bolster(12, (new(1.1f, 1.1f, 0), 0.26f), (new(1.7f, 1.1f, 0), 0.26f));
        var foot = new Vector3(-2, Height, 2.4f);
        DrawHorn(pen.Piece("horn", at: foot).At(-foot));
        for (var note = 0; note < Notes; note++)
            DrawNote(pen.Piece($"note {note}", at: Mouth).Along(default, Viewer).At(default, scale: 1.25f).In(new Paint(Tunes[note], 0.3f, glow: 0.4f)));
    }

    /// <param name="pen">On its front, with y towards the viewer.</param>
    static void DrawFace(Pen pen)
    {
        pen.OnBothSides(static side =>
        {
            side.At(1.25f, -0.25f, 0.55f).Eye(1.02f, Iris);
            side.In(Blush).Egg(new(2.15f, 0.02f, -0.7f), new(0.5f, 0.14f, 0.36f), segments: 18);
        });
        pen.In(Ink).Bolster(10, [.. Enumerable.Range(-3, 7).Select(static i => MathF.SinCos(i * 0.38f) is var way ? (new Vector3(1.05f * way.Sin, 0.06f, -0.3f - 0.85f * way.Cos), 0.13f) : default)]);
    }

    static void DrawRecord(Pen pen)
    {
        pen.In(Shellac).Disc(default, Vector3.UnitY, 1.8f, 0.12f, segments: 44);
        foreach (var groove in new[] { 1, 1.25f, 1.5f })
            pen.In(Groove).Lathe(40, (groove + 0.03f, 0.125f), (groove - 0.03f, 0.125f));
        pen.In(Label).Disc(new(0, 0.1f, 0), Vector3.UnitY, 0.7f, 0.05f, segments: 28);
        foreach (var side in new[] { -1, 1 })
            pen.In(Cream).Box(side * 1.25f, 0.125f, 0, 0.8f, 0.01f, 0.09f, 0); // by it one sees it turn
    }

    /// <summary>It opens like a morning glory, with eight petals.</summary>
    static void DrawHorn(Pen pen)
    {
        const float Long = 2.7f;
        var throat = Mouth - Song * Long;
        pen.In(Gold).Bolster(16, (new(-2.2f, Height, 2.5f), 0.32f), (new(-2.5f, Height + 1, 3.4f), 0.36f), (new(-1.5f, Height + 0.9f, 4.3f), 0.46f), (throat + Song * 0.2f, 0.62f));
        var bell = pen.Along(throat, Song);
        bell.In(Gold).Lathe(80, Petals, (0.55f, 0), (0.72f, 0.8f), (1.05f, 1.5f), (1.6f, 2.15f), (2.2f, 2.55f), (2.6f, Long));
        bell.In(Inside).Shaded(static (place, color) => new Vector2(place.X, place.Z).Length() is var away && away > 2.3f ? Rim : Color.Lerp(Deep, color, Math.Clamp(away / 2.1f, 0, 1)))
            .Lathe(80, Petals, (2.6f, Long), (2.2f, 2.62f), (1.5f, 2.26f), (1, 1.7f), (0.6f, 0.9f), (0, 0.7f));

        static float Petals(float angle, float height) => 1 + 0.08f * Math.Max(0, height - 1.4f) * (MathF.Abs(MathF.Sin(4 * angle)) - 0.5f);
    }

    /// <summary>It shows its side along y, and stands along z.</summary>
    static void DrawNote(Pen pen)
    {
        pen.Egg(new(-0.18f, 0, -0.55f), new(0.42f, 0.2f, 0.32f), segments: 22);
        pen.Rod(new(0.16f, 0, -0.5f), new(0.16f, 0, 0.75f), 0.09f, segments: 6);
        pen.Bolster(8, (new(0.16f, 0, 0.68f), 0.13f), (new(0.5f, 0, 0.4f), 0.13f), (new(0.62f, 0, 0.05f), 0.08f));
    }
}
