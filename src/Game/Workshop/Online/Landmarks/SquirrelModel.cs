using Game.Battlefield.Belongings;

namespace Game.Workshop.Online.Landmarks;

/// <summary>A thief on tiptoe, with full cheeks and a lollipop as large as itself. It leans back, for one looks down on it, and squints at the owl on its right.</summary>
sealed class SquirrelModel : Model
{
    /// <summary>Degrees by which it leans back, and turns to whoever begins to the right of it; and how large it is.</summary>
    const float Lean = 56, Turn = -12, Large = 0.92f;

    /// <summary>From the middle of its head to its sides, its top and its front, in metres.</summary>
    static readonly Vector3 Skull = new(1.8f, 1.45f, 1.3f);

    static readonly Paint Fur = new(0x9C5C38, 0, glow: 0.16f), Dark = new(0x6E3A24, 0, glow: 0.1f), Light = new(0xFFE6C6, 0, glow: 0.32f), Pink = new(0xFF8FA6, 0.1f, glow: 0.2f),
        Ink = new(0x2C1A20, 0.5f), Throat = new(0x5A1228, 0), Tooth = new(0xFFFFFF, 0.4f, glow: 0.4f), Sugar = new(0xFFF6EC, 0.5f, glow: 0.35f), Berry = new(0xFF3F9A, 0.5f, glow: 0.25f);

    protected override Baking Baking => Baking.Toy with { Reach = 1, Zenith = 0.05f, Darkest = 0.6f };

    protected override void Draw(Pen pen)
    {
        var squirrel = pen.At(Matrix4x4.CreateScale(Large, Large, -Large)).At(new(0, 0.3f, 0), turn: new(-Lean, Turn, 0)); // as one sees it: x to the right, z to whoever looks
        DrawTail(squirrel);
        squirrel.In(Fur).Egg(new(0.25f, 2.1f, 0), new(1.7f, 1.55f, 1.15f), segments: 18);
        squirrel.In(Light).Bump(new(0.2f, 1.95f, 0.4f), new(1.3f, 1.25f, 1), segments: 20);
        squirrel.In(Fur).Bolster(12, (new(-0.7f, 0.85f, 0.6f), 0.65f), (new(-1.5f, 0.3f, 1.1f), 0.5f));
        squirrel.Along(new(-1.9f, 0.2f, 1.4f), new(0.3f, 0.1f, 1)).At(default, turn: new(0, 160, 0)).Paw(0.72f, Dark, Pink); // the foot it lifts
        squirrel.In(Fur).Bolster(12, (new(1, 0.9f, 0.5f), 0.65f), (new(1.2f, 0.1f, 0.9f), 0.48f));
        squirrel.In(Dark).Bolster(12, (new(1.2f, -0.15f, 1.1f), 0.42f), (new(0.35f, -0.55f, 1.55f), 0.56f)); // on tiptoe
        DrawLollipop(squirrel.At(-2.7f, 3.35f, 1.9f));
        DrawArm(squirrel, new(-0.95f, 2.7f, 0.6f), new(-1.6f, 2.05f, 1.4f), new(-2.2f, 1.55f, 1.95f));
        DrawArm(squirrel, new(1.6f, 2.6f, 0.5f), new(1.85f, 1.85f, 1.1f), new(1.15f, 1.7f, 1.6f));
        DrawHead(squirrel.At(new(0.4f, 4.4f, 0.25f), turn: new(-6, 6, 4), scale: 1.14f));
    }

    static void DrawArm(Pen pen, Vector3 shoulder, Vector3 elbow, Vector3 paw)
    {
        pen.In(Fur).Bolster(12, (shoulder, 0.5f), (elbow, 0.48f), (paw, 0.42f));
        pen.In(Dark).Ball(paw, 0.52f);
    }

    /// <summary>As large as all the rest of it.</summary>
    static void DrawTail(Pen pen)
    {
        pen.In(Fur).Bolster(20, (new(0.9f, 0.9f, -0.4f), 0.5f), (new(2.2f, 0.95f, -0.4f), 0.95f), (new(3.1f, 2.2f, -0.3f), 1.25f), (new(3, 3.8f, -0.2f), 1.3f), (new(3.3f, 5, -0.1f), 1.2f), (new(4.05f, 5.75f, 0), 1), (new(4.9f, 5.65f, 0), 0.75f), (new(5.3f, 4.95f, 0.1f), 0.42f));
        pen.In(Light).Bolster(10, (new(2.9f, 1.7f, 0.55f), 0.35f), (new(3.3f, 2.6f, 0.6f), 0.6f), (new(3.15f, 3.9f, 0.7f), 0.66f), (new(3.5f, 5, 0.65f), 0.6f), (new(4.15f, 5.6f, 0.6f), 0.5f), (new(4.85f, 5.5f, 0.45f), 0.36f), (new(5.2f, 5, 0.35f), 0.2f));
    }

    /// <param name="pen">In its middle.</param>
    static void DrawLollipop(Pen pen)
    {
        const int Steps = 26;
        const float Turns = 2.2f;
        pen.In(Sugar).Rod(default, new(0.52f, -2.6f, 0), 0.15f);
        pen.Along(default, Vector3.UnitZ).In(Sugar).Lathe(28, (0, -0.3f), (1.35f, -0.3f), (1.65f, -0.1f), (1.68f, 0.08f), (1.5f, 0.28f), (1.2f, 0.34f), (0, 0.36f));
        pen.At(Matrix4x4.CreateScale(1, 1, 0.5f) * Matrix4x4.CreateTranslation(0, 0, 0.3f)).In(Berry)
            .Tube(0.2f, [.. from step in Enumerable.Range(0, Steps + 1) let share = (float)step / Steps let angle = MathF.Tau * Turns * share select 1.5f * share * new Vector3(MathF.Cos(angle), MathF.Sin(angle), 0)]);
    }

    /// <param name="pen">In its middle.</param>
    static void DrawHead(Pen pen)
    {
        pen.In(Fur).Egg(default, Skull, segments: 24);
        pen.OnBothSides(static side =>
        {
            side.In(Fur).Bolster(10, (new(0.95f, 0.95f, 0), 0.55f), (new(1.3f, 1.6f, 0), 0.4f), (new(1.42f, 2.05f, 0), 0.14f));
            side.In(Pink).Bump(new(1.12f, 1.35f, 0.3f), new(0.26f, 0.42f, 0.2f), segments: 14);
            side.In(Light).Bump(new(1.02f, -0.6f, 0.6f), new(1.05f, 0.85f, 0.85f), segments: 22); // full of nuts
            side.In(Pink).Bump(new(1.45f, -0.45f, 1.15f), new(0.34f, 0.24f, 0.28f), segments: 14);
            side.In(Dark).Tube(0.08f, new(0.4f, 1.18f, 1.05f), new(0.75f, 1.16f, 1), new(1.1f, 0.98f, 0.95f));
        });
        pen.In(Light).Bump(new(0, -0.4f, 1.05f), new(0.6f, 0.42f, 0.5f));
        pen.In(Ink).Bump(new(0, -0.2f, 1.45f), new(0.25f, 0.18f, 0.18f), segments: 14);
        pen.In(Throat).Bump(new(0, -1, 1.15f), new(0.42f, 0.42f, 0.35f));
        pen.OnBothSides(static side => side.In(Tooth).Box(new(0.14f, -0.84f, 1.46f), new(0.25f, 0.32f, 0.12f), chamfer: 0.05f));
        foreach (var eye in new[] { -0.74f, 0.74f })
            pen.Along(Skull.Front(eye, 0.36f) - new Vector3(0, 0, 0.3f), new(1.4f, 0.25f, 1)).Eye(0.72f, pupil: 54, segments: 20);
    }
}
