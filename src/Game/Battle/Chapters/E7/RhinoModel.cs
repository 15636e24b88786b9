using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E7;

/// <summary>Something has hit it where rhinos are thin: it leaps up, holds its bottom, and looks round. Ouch!</summary>
sealed class RhinoModel : Model
{
    const float Large = 1.25f, Lean = 42;

    static readonly Paint Hide = new(0x5B93F2, 0.1f, glow: 0.08f), Deep = new(0x2F5FD0, 0.1f), Pale = new(0xD6E6FF, 0.1f, glow: 0.1f), Ivory = new(0xFFE08C, 0.35f, glow: 0.2f), Pink = new(0xFF8FAE, 0.1f, glow: 0.1f),
        Ink = new(0x2C2440, 0.4f), Mouth = new(0x7A1E3C, 0.1f), Cloth = new(0xFFFFFF, 0.05f, glow: 0.12f), Dots = new(0xFF4F8B, 0.05f, glow: 0.1f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.5f, Zenith = 0.1f };

    /// <summary>It is drawn as a picture that leans back: z looks at whoever comes, and x to where it was hit.</summary>
    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0, 1.9f, 0), turn: new(0, 180, 0), scale: Large).At(default, turn: new(-Lean, 0, 0));
        DrawBody(pen.At(new(0.7f, 0.2f, 0), turn: new(26, -112, 0), scale: 1.25f));
        DrawHead(pen.At(new(-1.2f, 5, 0.35f), turn: new(-10, 24, -4), scale: 1.05f));
    }

    /// <summary>It looks along z.</summary>
    static void DrawBody(Pen pen)
    {
        pen.In(Hide).Bolster(24, (new(0, 1.2f, -0.2f), 1.55f), (new(0, 2.9f, 0.3f), 1.15f));
        pen.OnBothSides(static side =>
        {
            Vector3 foot = new(1.2f, -1, -0.5f), hand = new(1.45f, 1.85f, -1.85f);
            side.In(Hide).Bolster(16, (new(0.9f, 0.5f, 0), 0.85f), (foot + new Vector3(0, 0, 0.35f), 0.66f));
            DrawFoot(side.At(foot, turn: new(0, 180, 150)));
            side.In(Hide).Bolster(20, (new(0.95f, 2.8f, 0.1f), 0.55f), (new(2, 2.6f, 0.2f), 0.55f), (new(2.1f, 2, -0.5f), 0.52f), (hand, 0.46f));
            side.In(Hide).Ball(new(2.1f, 2.35f, -0.1f), 0.64f, segments: 20);
            DrawHand(side.At(hand, turn: new(0, 180, 130), scale: 0.66f));
        });
        DrawPants(pen);
        pen.In(Hide).Bolster(12, (new(0, 2.1f, -1.4f), 0.2f), (new(0, 2.5f, -2.5f), 0.17f), (new(0, 3, -3), 0.15f));
        pen.In(Deep).Egg(new(0, 3.2f, -3.1f), new(0.25f, 0.36f, 0.25f), segments: 14);
    }

    static void DrawPants(Pen pen)
    {
        const float Round = 1.2f;
        pen.Along(new(0, 1.2f, -0.15f), new(0, -1, -0.4f)).In(Cloth).Dome(default, 1.64f, latitude: -16, segments: 36);
        pen.OnBothSides(static side =>
        {
            var cheek = side.At(0.68f, 1.05f, -0.95f);
            cheek.In(Cloth).Ball(default, Round, segments: 34);
            foreach (var way in new Vector3[] { new(0.35f, 0.05f, -1), new(-0.3f, -0.6f, -1), new(0.8f, -0.8f, -0.45f), new(-0.25f, 0.75f, -0.8f), new(1, 0.15f, -0.1f) })
                cheek.Along(default, way).In(Dots).Lathe(24, (0.36f, Round - 0.03f), (0.2f, Round + 0.02f), (0, Round + 0.045f));
        });
    }

    /// <summary>Its sole looks along z, and its toes are on top.</summary>
    static void DrawFoot(Pen pen)
    {
        pen.In(Hide).Egg(default, new(0.88f, 0.88f, 0.58f), segments: 20);
        pen.In(Pale).Egg(new(0, -0.15f, 0.35f), new(0.55f, 0.48f, 0.3f), segments: 18);
        DrawNails(pen, new(0.46f, 0.68f, 0.32f));
    }

    /// <summary>Its back looks along z, and its nails are on top.</summary>
    static void DrawHand(Pen pen)
    {
        pen.In(Hide).Egg(default, new(0.95f, 0.95f, 0.8f), segments: 20);
        DrawNails(pen, new(0.5f, 0.82f, 0.12f));
    }

    static void DrawNails(Pen pen, Vector3 last)
    {
        for (var nail = -1; nail <= 1; nail++)
            pen.In(Ivory).Blob(last with { X = last.X * nail, Y = last.Y - 0.18f * Math.Abs(nail) }, new(0.24f), fineness: 1, dents: 0);
    }

    /// <summary>It looks along z.</summary>
    static void DrawHead(Pen pen)
    {
        pen.In(Hide).Egg(default, new(1.85f, 1.6f, 1.45f), segments: 36);
        pen.In(Pale).Egg(new(0, -0.8f, 0.95f), new(1.4f, 0.95f, 1.05f), segments: 32);
        pen.In(Ivory).Bolster(20, (new(0, -0.25f, 1.75f), 0.5f), (new(0, 0.25f, 2.15f), 0.36f), (new(0, 0.85f, 2.3f), 0.14f));
        pen.In(Ivory).Bolster(14, (new(0, 1.1f, 1), 0.34f), (new(0, 1.7f, 1.25f), 0.12f));
        pen.In(Mouth).Egg(new(0, -1.08f, 1.77f), new(0.48f, 0.52f, 0.3f), segments: 24);
        pen.In(Pink).Egg(new(0, -1.26f, 1.93f), new(0.3f, 0.22f, 0.18f), segments: 16);
        pen.OnBothSides(static side =>
        {
            side.In(Ink).Egg(new(0.72f, -0.6f, 1.82f), new(0.13f, 0.18f, 0.12f), segments: 14);
            side.In(Pink).Egg(new(1.5f, -0.4f, 0.95f), new(0.36f, 0.27f, 0.3f), segments: 16);
            side.In(Hide).Egg(new(1.35f, 1.5f, -0.1f), new(0.5f, 0.7f, 0.3f), segments: 22);
            side.In(Pink).Egg(new(1.37f, 1.5f, 0.12f), new(0.3f, 0.48f, 0.16f), segments: 18);
        });
        foreach (var side in new[] { -1, 1 })
            pen.Along(new(1.03f * side, 0.15f, 1), new(0.1f * side + 0.1f, 0.04f, 1)).Eye(0.68f);
    }
}
