using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E8.Music;

/// <summary>An old gramophone with a happy face on its box, which leans back to look up at whoever looks down. It sings and throws up its hands, and notes come out of its horn.</summary>
sealed class RecordPlayerModel : Model
{
    /// <summary>Metres: how wide its box is, how deep, and how high.</summary>
    public const float Width = 9.2f, Depth = 6.2f, Height = 4;

    public const int Notes = 2, Hands = 2;

    /// <summary>The middle of its record, and of the mouth of its horn.</summary>
    public static readonly Vector3 Record = new(-2.3f, Height + 0.12f, 1.4f), Mouth = new(1.5f, 6.2f, 2.6f);

    /// <summary>Where its horn opens to, and where the camera is.</summary>
    static readonly Vector3 Song = new Vector3(0.25f, 0.8f, -0.42f).Normalised(), Viewer = new(0, 0.9f, -0.42f);

    static readonly Paint Wood = new(0xFF843A, 0.25f, glow: 0.5f), Lid = new(0xFFBE74, 0.2f, glow: 0.08f), Gold = new(0xFFC42E, 0.5f, glow: 0.25f), Inside = new(0xFFCC3A, 0.3f, glow: 0.6f),
        Shellac = new(0x2A2430, 0.6f), Groove = new(0x564C62, 0.6f), Label = new(0xFF7FB0, 0.2f, glow: 0.1f), Cream = new(0xFFF3D6, 0.2f, glow: 0.1f), Blush = new(0xFF8C8C, 0.1f, glow: 0.15f),
        Ink = new(0x3A1A1E, 0.4f), Iris = new(0x3CB4E8, 0.4f, glow: 0.3f);

    /// <summary>The horn's inside: far down, and at its rim.</summary>
    static readonly Color Deep = Color.Hex(0xF07A1E), Rim = Color.Hex(0xFFF0A8);

    static readonly uint[] Tunes = [0xFFFFFF, 0xFF8FBC, 0xB79BFF];

    /// <summary>-1 or 1: on which side of it a hand is.</summary>
    public static int SideOf(int hand) => 2 * hand - 1;

    protected override void Draw(Pen pen)
    {
        const float Side = Width / 2, Half = Depth / 2, Brow = -0.2f; // where its front ends above
        pen.In(Wood).Slab(0.55f, (Side - 0.1f, 0.2f, -Half + 0.1f), (Side - 0.1f, 0.2f, Half - 0.1f), (Side - 0.3f, Height, Half - 0.2f), (Side - 0.3f, Height, Brow));
        pen.In(Gold).Box(0, 0.14f, 0, Width + 0.2f, 0.28f, Depth + 0.2f, 0.1f);
        pen.In(Lid).Box(0, Height, (Half + Brow) / 2, Width - 0.2f, 0.24f, Half - Brow + 0.2f, 0.1f);
        DrawFace(pen.Along(new(0, Height * 0.52f, (Brow - Half) / 2), new(0, Half + Brow, -Height)).At(default, scale: 1.3f));
        DrawRecord(pen.Piece("record", at: Record));
        pen.Piece("arm", at: new(0.3f, Height + 0.3f, 0.3f)).In(Gold).Tube(0.14f, default, new(-0.7f, 0.25f, 0), new(-1.7f, 0, 0.6f));
        for (var hand = 0; hand < Hands; hand++)
            DrawHand(pen.Piece($"hand {hand}", at: new(SideOf(hand) * (Side - 0.3f), 2.7f, -1)), SideOf(hand));
        var foot = new Vector3(-3.4f, Height, 2.4f);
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
        pen.In(Ink).Plate([.. Enumerable.Range(0, 13).Select(static i => MathF.SinCos(i * MathF.PI / 12) is var way ? new Vector2(way.Cos, -0.6f - 0.8f * way.Sin) : default)], 0, 0.14f, 0.05f);
        pen.In(Cream).Box(0, 0.14f, -0.7f, 1.4f, 0.08f, 0.2f, 0.04f);
        pen.In(Blush).Egg(new(0, 0.1f, -1.16f), new(0.46f, 0.12f, 0.2f), segments: 18);
    }

    /// <summary>A glove that it throws up as it sings.</summary>
    /// <param name="pen">In its shoulder.</param>
    static void DrawHand(Pen pen, int side)
    {
        pen.In(Gold).Bolster(12, (default, 0.3f), (new(side * 0.75f, 0.3f, 0), 0.3f), (new(side * 0.95f, 1.1f, 0), 0.28f));
        var glove = pen.Along(new(side, 1.75f, 0), Viewer).At(default, scale: 0.92f).In(Cream);
        glove.Egg(default, new(0.72f, 0.45f, 0.66f), segments: 18);
        glove.In(Label).Bolster(12, (new(-0.38f, 0, -0.72f), 0.24f), (new(0.38f, 0, -0.72f), 0.24f));
        foreach (var finger in new[] { -0.45f, 0, 0.45f })
            glove.Bolster(8, (new(finger, 0, 0.3f), 0.25f), (new(1.4f * finger, 0, 0.95f - finger * finger), 0.25f));
        glove.Bolster(8, (new(-0.4f * side, 0.1f, -0.1f), 0.25f), (new(-0.95f * side, 0.15f, 0.2f), 0.23f));
    }

    static void DrawRecord(Pen pen)
    {
        pen.In(Shellac).Disc(default, Vector3.UnitY, 1.6f, 0.12f, segments: 44);
        foreach (var groove in new[] { 0.9f, 1.15f, 1.4f })
            pen.In(Groove).Lathe(40, (groove + 0.03f, 0.125f), (groove - 0.03f, 0.125f));
        pen.In(Label).Disc(new(0, 0.1f, 0), Vector3.UnitY, 0.7f, 0.05f, segments: 28);
        foreach (var side in new[] { -1, 1 })
            pen.In(Cream).Box(side * 1.1f, 0.125f, 0, 0.7f, 0.01f, 0.09f, 0); // by it one sees it turn
    }

    /// <summary>It opens like a morning glory, with eight petals.</summary>
    static void DrawHorn(Pen pen)
    {
        const float Long = 2.7f;
        var throat = Mouth - Song * Long;
        pen.In(Gold).Bolster(16, (new(-3.4f, Height, 2.5f), 0.4f), (new(-3.5f, Height + 1.3f, 3.5f), 0.44f), (new(-1.8f, Height + 1.1f, 4.5f), 0.54f), (throat + Song * 0.2f, 0.62f));
        var bell = pen.Along(throat, Song);
        bell.In(Gold).Lathe(80, Petals, (0.55f, 0), (0.72f, 0.8f), (1.05f, 1.5f), (1.6f, 2.15f), (2.2f, 2.55f), (2.6f, Long));
        bell.In(Inside).Shaded(Throat).Lathe(80, Petals, (2.6f, Long), (2.2f, 2.62f), (1.5f, 2.26f), (1, 1.7f), (0.6f, 0.9f), (0, 0.7f));

        static Color Throat(Vector3 place, Color color)
        {
            var (away, crease) = (new Vector2(place.X, place.Z).Length(), 1 - MathF.Abs(MathF.Sin(4 * MathF.Atan2(place.Z, place.X))));
            return away > 2.3f ? Rim : Color.Lerp(Deep, color, Math.Clamp(away / 2.1f - 0.6f * crease * crease, 0, 1));
        }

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
