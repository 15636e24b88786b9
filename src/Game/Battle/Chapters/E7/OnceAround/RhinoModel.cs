using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E7;

/// <summary>It wears a doughnut on its horn like a hat, and has the crumbs of another on its lips. It leans back, for one looks down on it.</summary>
sealed class RhinoModel : Model
{
    /// <summary>In metres.</summary>
    public static readonly Vector3 Size = new(7, 4, 6.5f);

    const float Lean = 44;

    static readonly Paint Hide = new(0x7C8AF0, 0.1f, glow: 0.16f), Light = new(0xCFCBFF, 0.1f, glow: 0.2f), Ivory = new(0xFFE594, 0.3f, glow: 0.45f), Pink = new(0xFF8FAE, 0.1f, glow: 0.1f),
        Ink = new(0x3A3560, 0.2f), Crumb = new(0xE09A40, 0.05f, glow: 0.1f);

    /// <summary>Metres from the middle of its body, its head and its snout to their sides, tops and fronts.</summary>
    static readonly Vector3 Body = new(2.5f, 2, 1.75f), Skull = new(2, 1.75f, 1.5f), Snout = new(2.05f, 1.2f, 1.45f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Darkest = 0.55f, Zenith = 0.06f };

    protected override void Draw(Pen pen)
    {
        var rhino = pen.At(Matrix4x4.CreateScale(1, 1, -1)).At(new(0, 0, 1.9f), turn: new(0, -10, 0), scale: 1.15f); // as one sees it: x to the right, z to whoever looks
        rhino.OnBothSides(static side =>
        {
            side.In(Hide).Bolster(18, (new(1, 0.95f, 0.2f), 1), (new(1.8f, 0.95f, 1.3f), 1));
            DrawFoot(side.At(new(1.95f, 1.05f, 1.7f), turn: new(38, 14, 0), scale: 1.12f));
        });
        DrawBody(rhino.At(new(0, 0.5f, 0), turn: new(-Lean, 0, 0)));
    }

    /// <summary>It shows its sole along y, with its toes towards -z.</summary>
    static void DrawFoot(Pen pen)
    {
        pen.In(Hide).Egg(default, new(1, 0.62f, 1), segments: 26);
        pen.At(Matrix4x4.CreateScale(0.55f, 0.2f, 0.5f) * Matrix4x4.CreateTranslation(0, 0.5f, 0.2f)).In(Light).Dome(default, 1, segments: 24);
        foreach (var (x, z) in new[] { (-0.6f, -0.62f), (0, -0.86f), (0.6f, -0.62f) })
            pen.In(Ivory).Along(new(x, 0.2f, z), new(x, 1, z)).Dome(default, 0.31f, latitude: -40, segments: 18);
    }

    static void DrawBody(Pen pen)
    {
        var body = pen.At(0, 1.6f, -0.2f);
        body.In(Hide).Egg(default, Body, segments: 30);
        body.In(Light).Bump(new(0, -0.1f, 0.4f), new(1.75f, 1.6f, 1.5f), segments: 28);
        pen.OnBothSides(static side =>
        {
            side.In(Hide).Bolster(18, (new(1.6f, 2.3f, 0.2f), 0.8f), (new(2.9f, 1.9f, 0.8f), 0.76f), (new(3.5f, 2.5f, 1.3f), 0.8f));
            foreach (var (x, y) in new[] { (3.1f, 3.08f), (3.6f, 3.24f), (4.08f, 2.94f) })
                side.In(Ivory).Bump(new(x, y, 1.55f), new(0.27f, 0.29f, 0.29f), segments: 18);
        });
        DrawHead(pen.At(new(0, 4.8f, 0), turn: new(0, -20, 9), scale: 1.38f));
    }

    /// <summary>It looks along z. Its horn grows from its broad snout, and rises between its eyes.</summary>
    static void DrawHead(Pen pen)
    {
        pen.In(Hide).Egg(default, Skull, segments: 34);
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(Hide).Egg(new(2 * side, 1.3f, -0.1f), new(0.58f, 0.68f, 0.32f), segments: 22);
            pen.In(Pink).Bump(new(2.02f * side, 1.3f, 0.12f), new(0.36f, 0.44f, 0.17f), segments: 20);
            pen.Along(new(1.2f * side, 0.42f, 0.85f), new(-0.1f - 0.2f * side, 0.4f, 1)).Eye(0.74f, pupil: 55, segments: 30);
        }
        var snout = pen.At(0, -0.95f, 0.8f);
        snout.In(Light).Egg(default, Snout, segments: 32);
        snout.OnBothSides(static side =>
        {
            side.In(Ink).OnFront(Snout, 0.95f, 0.45f).Dome(default, 0.2f, squash: 0.4f, segments: 16);
            side.In(Pink).OnFront(Snout, 1.6f, -0.1f).Dome(default, 0.28f, squash: 0.3f, segments: 20);
        });
        snout.Laugh(Snout, half: 0.95f, height: -0.15f, deep: 0.62f);
        foreach (var (x, y, size) in new[] { (-1.05f, -0.4f, 0.17f), (-0.75f, -0.68f, 0.12f), (0.98f, -0.5f, 0.15f) })
            snout.In(Crumb).OnFront(Snout, x, y).Dome(default, size, segments: 10);
        pen.In(Ivory).Bolster(26, (new(0, -0.35f, 1.15f), 0.9f), (new(0, 0.9f, 1.3f), 0.52f), (new(0, 2.3f, 1.05f), 0.36f), (new(0, 3.6f, 1.1f), 0.1f));
        pen.At(new(0, 2.2f, 1.05f), turn: new(20, 0, 0)).Doughnut(radius: 0.98f, thick: 0.54f);
    }
}
