using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E8.Music;

/// <summary>An old gramophone, as plump as a cushion, whose face leans back to look up at whoever looks down. It sings and throws up its hands, and notes come out of its horn.</summary>
sealed class RecordPlayerModel : Model
{
    /// <summary>Metres: how wide its box is, how deep, and how high.</summary>
    public const float Width = 9.2f, Depth = 6.2f, Height = 4;

    public const int Notes = 2, Hands = 2;

    /// <summary>The middle of its record, and of the mouth of its horn.</summary>
    public static readonly Vector3 Record = new(-1.7f, Height + 0.12f, 2.6f), Mouth = new(1.5f, 6.2f, 2.6f);

    /// <summary>Its side view, from the foot up: half its width, and the height, in metres.</summary>
    static readonly (float Half, float Height)[] Side = [(4, 0), (4.45f, 0.3f), (4.65f, 0.9f), (4.7f, 1.7f), (4.6f, 2.5f), (4.35f, 3.1f), (4.1f, 3.4f)];

    /// <summary>How deep its box is, as a share of its width; how far back that leans with each metre up; and where the middle of its foot is, in metres.</summary>
    const float Flat = 0.56f, Slope = 0.85f, Ahead = -0.8f;

    /// <summary>An egg that is as round as its front, where it laughs.</summary>
    static readonly Vector3 Front = new(8, 8, 2.5f);

    /// <summary>Where its horn opens to, and where the camera is.</summary>
    static readonly Vector3 Song = new Vector3(0.25f, 0.8f, -0.42f).Normalised(), Viewer = new(0, 0.9f, -0.42f);

    static readonly Paint Wood = new(0xFF843A, 0.2f, glow: 0.3f), Lid = new(0xFFBE74, 0.2f, glow: 0.08f), Gold = new(0xFFC42E, 0.5f, glow: 0.25f), Inside = new(0xFFCC3A, 0.3f, glow: 0.6f),
        Shellac = new(0x2A2430, 0.6f), Groove = new(0x564C62, 0.6f), Label = new(0xFF7FB0, 0.2f, glow: 0.1f), Cream = new(0xFFF3D6, 0.2f, glow: 0.3f), Blush = new(0xFF8C8C, 0.1f, glow: 0.15f),
        Iris = new(0x3CB4E8, 0.4f, glow: 0.3f);

    /// <summary>The horn's inside: far down, and at its rim.</summary>
    static readonly Color Deep = Color.Hex(0xF07A1E), Rim = Color.Hex(0xFFF0A8);

    static readonly uint[] Tunes = [0xFFFFFF, 0xFF8FBC, 0xB79BFF];

    /// <summary>-1 or 1: on which side of it a hand is.</summary>
    public static int SideOf(int hand) => 2 * hand - 1;

    protected override void Draw(Pen pen)
    {
        var body = pen.At(new Matrix4x4(1, 0, 0, 0, 0, 1, Slope, 0, 0, 0, Flat, 0, 0, 0, Ahead, 1));
        body.In(Wood).Lathe(56, Squarish, Side);
        body.In(Gold).Lathe(56, Squarish, (4.1f, 3.3f), (4.45f, 3.42f), (4.45f, 3.6f), (4.1f, 3.75f));
        body.In(Lid).Lathe(56, Squarish, (4.2f, 3.6f), (4, 3.85f), (3.6f, Height), (0, Height + 0.06f));
        pen.OnBothSides(static side => side.In(Gold).Egg(new(2.75f, 0.4f, -3), new(1.05f, 0.5f, 0.9f), segments: 20));
        DrawFace(pen.At(new(0, Height / 2, Ahead + Slope * Height / 2 - Flat * Side.Max(static ring => ring.Half)), turn: new(0, 180, 0))
            .At(default, turn: new(-float.RadiansToDegrees(MathF.Atan(Slope)), 0, 0)));
        DrawRecord(pen.Piece("record", at: Record));
        pen.Piece("arm", at: new(0.5f, Height + 0.3f, 1.7f)).In(Gold).Tube(0.16f, default, new(-0.6f, 0.25f, 0), new(-1.5f, 0, 0.5f));
        for (var hand = 0; hand < Hands; hand++)
            DrawHand(pen.Piece($"hand {hand}", at: new(SideOf(hand) * 4.2f, 2.5f, 0)), SideOf(hand));
        var foot = new Vector3(-2.5f, Height, 4);
        DrawHorn(pen.Piece("horn", at: foot).At(-foot));
        for (var note = 0; note < Notes; note++)
            DrawNote(pen.Piece($"note {note}", at: Mouth).Along(default, Viewer).At(default, scale: 1.25f).In(new Paint(Tunes[note], 0.3f, glow: 0.4f)));
    }

    /// <summary>Its plan is a square with very round corners.</summary>
    static float Squarish(float angle, float height)
    {
        const float Power = 3.2f;
        var (sine, cosine) = MathF.SinCos(angle);
        return MathF.Pow(MathF.Pow(MathF.Abs(sine), Power) + MathF.Pow(MathF.Abs(cosine), Power), -1 / Power);
    }

    /// <param name="pen">In the middle of its front, with z to whoever looks.</param>
    static void DrawFace(Pen pen)
    {
        pen.OnBothSides(static side =>
        {
            side.Along(new(1.7f, 1.2f, -0.15f), new(-0.04f, 0.02f, 1)).Eye(1.3f, Iris, pupil: 44);
            side.In(Blush).Egg(new(3.3f, -0.45f, -0.15f), new(0.72f, 0.52f, 0.3f), segments: 22);
        });
        pen.Piece("mouth", at: new(0, -0.4f, 0)).At(0, 0, 0.1f - Front.Z).Laugh(Front, half: 1.95f, height: 0, deep: 1.75f);
    }

    /// <summary>A glove that it throws up as it sings.</summary>
    /// <param name="pen">In its shoulder.</param>
    static void DrawHand(Pen pen, int side)
    {
        pen.In(Wood).Bolster(16, (default, 0.5f), (new(side * 1.1f, 0, -0.2f), 0.46f), (new(side * 1.5f, 1, 0), 0.42f));
        var glove = pen.Along(new(side * 1.6f, 1.8f, 0), Viewer).At(default, scale: 1.12f).In(Cream);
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
        pen.In(Gold).Bolster(16, (new(-2.5f, Height - 0.2f, 4), 0.42f), (new(-3.1f, Height + 1.3f, 4.4f), 0.46f), (new(-1.5f, Height + 1.2f, 4.9f), 0.54f), (throat + Song * 0.2f, 0.62f));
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
