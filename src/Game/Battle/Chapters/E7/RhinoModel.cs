using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E7;

/// <summary>A shell has hit it from behind, where rhinos are thin: it leaps up and aside, with both hands on its cheeks. Oh!</summary>
sealed class RhinoModel : Model
{
    const float Large = 1.24f, Lean = 42, Yaw = 14, Aside = 12;

    static readonly Paint Hide = new(0x9C86F2, 0.1f, glow: 0.1f), Cream = new(0xFFF0D2, 0.1f, glow: 0.28f), Ivory = new(0xFFD45E, 0.35f, glow: 0.2f), Pink = new(0xFF8FAE, 0.1f, glow: 0.1f),
        Ink = new(0x2C2440, 0.4f), Mouth = new(0x7A1E3C, 0.1f), Cloth = new(0xFFFFFF, 0.05f, glow: 0.25f), Dots = new(0xFF4F8B, 0.05f, glow: 0.1f);

    /// <summary>The middle of its trunk, and half its size.</summary>
    static readonly Vector3 Middle = new(0, 1.45f, 0), Trunk = new(1.65f, 2.1f, 1.35f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.5f, Zenith = 0.1f };

    /// <summary>It leans back, for one looks down on it, and away from whoever begins beside it, to whom it turns. On the pen it looks along z.</summary>
    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0, 2, 0), turn: new(0, 180, 0), scale: Large).At(default, turn: new(-Lean, 0, 0)).At(default, turn: new(0, 0, Aside)).At(default, turn: new(0, Yaw, 0));
        pen.In(Hide).Egg(Middle, Trunk);
        pen.In(Cream).Bump(Middle + new Vector3(0, 0.25f, 0.45f), new(1.3f, 1.35f, 1.14f), segments: 30);
        DrawPants(pen);
        pen.OnBothSides(static side =>
        {
            side.In(Hide).Bolster(20, (new(1.1f, 2.5f, 0), 0.55f), (new(2.55f, 2.1f, 0.7f), 0.56f), (new(2.3f, 3.3f, 1.5f), 0.5f));
            DrawHand(side.At(new(1.95f, 3.95f, 1.75f), turn: new(0, 0, 28)));
            side.In(Hide).Bolster(18, (new(0.9f, -0.1f, 0.2f), 0.7f), (new(1.65f, -1.1f, 0.75f), 0.62f));
            DrawFoot(side.At(new(1.8f, -1.35f, 1), turn: new(-8, 12, -28)));
        });
        DrawHead(pen.At(new(0, 4.8f, 0.2f), scale: 1.12f));
    }

    /// <summary>They go round its hips, and a little way down its legs.</summary>
    static void DrawPants(Pen pen)
    {
        const float Wide = 1.06f, Waist = 14, Cuff = 0.84f;
        var hips = pen.At(Matrix4x4.CreateScale(Trunk * Wide) * Matrix4x4.CreateTranslation(Middle));
        hips.In(Cloth).Along(default, -Vector3.UnitY).Dome(default, 1, latitude: Waist, segments: 40);
        foreach (var way in new Vector3[] { new(0, -0.55f, 1), new(-0.62f, -0.42f, 0.8f), new(0.62f, -0.42f, 0.8f) })
            DrawDot(hips.Along(default, way), 1, 0.17f);
        pen.OnBothSides(static side =>
        {
            var knee = new Vector3(1.3f, -0.5f, 0.5f);
            side.In(Cloth).Bolster(24, (new(0.85f, 0, 0.1f), 0.9f), (knee, Cuff));
            foreach (var way in new Vector3[] { new(-0.3f, 0.3f, 1), new(0.8f, 0.65f, 0.6f) })
                DrawDot(side.Along(knee, way), Cuff, 0.25f);
        });
    }

    /// <summary>On a ball around the pen, where y leaves it.</summary>
    static void DrawDot(Pen pen, float ball, float size) => pen.In(Dots).Lathe(20, (size, ball - size * size / 2 / ball - 0.02f), (size * 0.6f, ball + 0.01f), (0, ball + 0.02f));

    /// <summary>Its fingers are on top.</summary>
    static void DrawHand(Pen pen)
    {
        pen.In(Hide).Egg(default, new(0.66f, 0.72f, 0.5f), segments: 22);
        for (var nail = -1; nail <= 1; nail++)
            pen.In(Ivory).Blob(new(0.38f * nail, 0.6f - 0.14f * Math.Abs(nail), 0.2f), new(0.2f), fineness: 1, dents: 0);
    }

    /// <summary>Its sole looks along z, and its toes are on top.</summary>
    static void DrawFoot(Pen pen)
    {
        pen.In(Hide).Egg(default, new(0.9f, 0.9f, 0.6f), segments: 22);
        pen.In(Cream).Bump(new(0, -0.15f, 0.35f), new(0.56f, 0.5f, 0.3f));
        for (var nail = -1; nail <= 1; nail++)
            pen.In(Ivory).Blob(new(0.48f * nail, 0.7f - 0.18f * Math.Abs(nail), 0.3f), new(0.25f), fineness: 1, dents: 0);
    }

    /// <summary>It looks along z.</summary>
    static void DrawHead(Pen pen)
    {
        pen.In(Hide).Egg(default, new(1.9f, 1.6f, 1.45f), segments: 36);
        pen.In(Cream).Egg(new(0, -0.75f, 0.9f), new(1.4f, 0.95f, 1.05f), segments: 32);
        pen.In(Ivory).Bolster(20, (new(0, -0.1f, 1.7f), 0.43f), (new(0, 0.45f, 1.95f), 0.31f), (new(0, 1.2f, 2.05f), 0.12f));
        pen.In(Ivory).Bolster(14, (new(0, 1.25f, 0.95f), 0.32f), (new(0, 1.85f, 1.1f), 0.12f));
        pen.In(Mouth).Bump(new(0, -1.08f, 1.74f), new(0.5f, 0.66f, 0.3f), segments: 24);
        pen.In(Pink).Bump(new(0, -1.28f, 1.88f), new(0.27f, 0.2f, 0.18f), segments: 16);
        pen.OnBothSides(static side =>
        {
            side.In(Ink).Bump(new(0.72f, -0.55f, 1.78f), new(0.13f, 0.17f, 0.12f), segments: 12);
            side.In(Hide).Egg(new(1.4f, 1.5f, -0.1f), new(0.55f, 0.72f, 0.3f), segments: 22);
            side.In(Pink).Bump(new(1.42f, 1.5f, 0.12f), new(0.33f, 0.5f, 0.16f));
        });
        foreach (var side in new[] { -1, 1 }) // both look at what has hit it
            pen.Along(new(0.98f * side, 0.25f, 0.98f), new(0.12f * side + 0.2f, 0.02f, 1)).Eye(0.7f);
    }
}
