using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E1;

/// <summary>A page with lines. Whoever begins on its left half shoots at the leg of a tower on its right, as a child draws it, and an enemy slides off.</summary>
sealed class DrawnTowerModel : Model
{
    /// <summary>Of the page, and between its lines, in metres.</summary>
    const float Width = 15, Depth = 8.8f, Line = 1.1f;

    /// <summary>How far up from its middle the shot flies, in metres.</summary>
    const float Shot = -1.7f;

    const int Dashes = 3;
    const float Layer = 0.015f;

    static readonly Paint Paper = new(0xFFF2C8, 0, glow: 0.4f), Flash = new(0xFFB81C, 0, glow: 0.2f), Rim = new(0x2F8FE0, 0, glow: 0.1f), Blue = new(0x9AD4F6, 0, glow: 0.2f),
        Wood = new(0x9C5A2A, 0, glow: 0.1f), Red = new(0xF0382C, 0, glow: 0.15f), Ink = new(0x3A3348, 0);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen = pen.At(0, 0.1f, 0);
        pen.In(Rim).Sheet(Width + 0.5f, Depth + 0.5f, square: 3);
        pen.At(0, Layer, 0).In(Paper).Sheet(Width, Depth, square: 3);
        for (var z = Line - Depth / 2; z < Depth / 2 - 0.5f; z += Line)
            pen.At(0, 2 * Layer, z).In(Blue).Sheet(Width, 0.1f, square: 3);
        for (var dash = 0; dash < Dashes; dash++)
            pen.At(1.25f * dash - 3, 3 * Layer, Shot).In(Ink).Sheet(0.75f, 0.26f, square: 3);
        DrawTower(pen.At(3.7f, 3 * Layer, 0));
    }

    static void DrawTower(Pen pen)
    {
        pen.At(-1.9f, 0, Shot).In(Flash).Star(1.3f, square: 3);
        pen = pen.At(0, Layer, 0);
        Stroke(pen.In(Wood), new(1.7f, 0.9f), new(2.1f, -3.4f));
        Stroke(pen.In(Wood), new(-1.9f, -0.1f), new(-1.85f, -1.35f), end: 0.1f);
        Stroke(pen.In(Wood), new(-2.1f, -3.4f), new(-1.95f, -2.05f), end: 0.1f);
        Stroke(pen.In(Wood), new(-2.9f, -0.3f), new(2.7f, 1.1f));
        DrawEnemy(pen.At(new(-0.7f, Layer, 0.95f), turn: new(0, -14, 0)));
    }

    static void DrawEnemy(Pen pen)
    {
        pen.At(0.2f, 0, 0.75f).At(Matrix4x4.CreateScale(1, 1, 0.8f)).In(Red).Round(1, square: 3);
        Stroke(pen.In(Red), new(0, 1), new(-2.5f, 1.15f), 0.4f, 0.4f);
        pen.In(Red).Sheet(3.8f, 1, square: 3);
        foreach (var wheel in new[] { -1.2f, 0, 1.2f })
            pen.At(wheel, Layer, -0.2f).In(Ink).Round(0.5f, square: 3, around: 16);
    }

    static void Stroke(Pen pen, Vector2 from, Vector2 to, float start = 0.55f, float end = 0.55f) => pen.Ribbon(along => Vector2.Lerp(from, to, along), 0, 1, along => float.Lerp(start, end, along));
}
