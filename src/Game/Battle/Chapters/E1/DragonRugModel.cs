using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E1;

/// <summary>The face of a dragon, sewn from cloth. It has seen a biscuit to its right.</summary>
sealed class DragonRugModel : Model
{
    /// <summary>From one cloth to the next, and how broad the hem is, in metres.</summary>
    const float Layer = 0.015f, Hem = 0.16f;

    static readonly Paint White = new(0xFFFAEE, 0, glow: 0.2f), Skin = new(0x7C3CEC, 0, glow: 0.2f), Snout = new(0xDCC0FF, 0, glow: 0.2f), Horn = new(0xFFC62E, 0, glow: 0.2f), Pink = new(0xFF7FAE, 0, glow: 0.2f), Ink = new(0x2C1A44, 0);

    protected override Baking Baking => Baking.Mat;

    /// <summary>Whoever looks along z sees it upright.</summary>
    protected override void Draw(Pen pen)
    {
        pen = pen.At(0, 0.1f, 0);
        foreach (var side in new[] { -1, 1 })
        {
            foreach (var lean in new[] { 62, 88, 114 })
                DrawSpike(pen.At(new(1.6f * side, 0, 0.3f), turn: new(0, lean * side, 0)), Pink, length: 2.5f, breadth: 1.5f, bend: 0);
            DrawSpike(pen.At(new(1.1f * side, 0, 1.4f), turn: new(0, 22 * side, 0)), Horn, length: 2.6f, breadth: 1.7f, bend: -0.8f * side);
        }
        var head = pen.At(0, 2 * Layer, 0);
        DrawCloth(head.At(0, 0, 0.3f), Skin, 2.75f, 2.2f);
        var face = head.At(0, 2 * Layer, 0);
        DrawOval(face.At(0, 0, -0.95f), Snout, 1.95f, 1.05f);
        face = face.At(0, Layer, 0);
        DrawOval(face.At(0.75f, 0, -1.62f), Pink, 0.42f, 0.55f);
        face.At(0, Layer, -1).In(Ink).Ribbon(static at => new(at, 0.32f * at * at - 0.5f), -1.25f, 1.25f, breadth: 0.17f, steps: 14);
        foreach (var side in new[] { -1, 1 })
        {
            DrawOval(face.At(0.5f * side, 0, -0.5f), Ink, 0.17f, 0.22f);
            var eye = face.At(1.05f * side, 0, 0.95f);
            DrawOval(eye, White, 0.88f, 0.92f);
            DrawOval(eye.At(0.29f, Layer, -0.04f), Ink, 0.56f, 0.6f);
            DrawOval(eye.At(0.13f, 2 * Layer, 0.24f), White, 0.18f, 0.18f);
        }
    }

    /// <summary>With a hem around it.</summary>
    static void DrawCloth(Pen pen, Paint paint, float halfWidth, float halfHeight)
    {
        DrawOval(pen, White, halfWidth + Hem, halfHeight + Hem);
        DrawOval(pen.At(0, Layer, 0), paint, halfWidth, halfHeight);
    }

    /// <summary>From the pen along z, with a hem around it.</summary>
    /// <param name="bend">How far its tip is to the right, in metres.</param>
    static void DrawSpike(Pen pen, Paint paint, float length, float breadth, float bend)
    {
        pen.In(White).Ribbon(Way, 0, 1 + Hem / length, at => MathF.Max(0, breadth * (1 - at)) + 2 * Hem, steps: 8);
        pen.At(0, Layer, 0).In(paint).Ribbon(Way, 0, 1, at => breadth * (1 - at), steps: 8);

        Vector2 Way(float at) => new(bend * at * at, length * at);
    }

    static void DrawOval(Pen pen, Paint paint, float halfWidth, float halfHeight) =>
        pen.At(Matrix4x4.CreateScale(halfWidth, 1, halfHeight)).In(paint).Round(1, square: 3);
}
