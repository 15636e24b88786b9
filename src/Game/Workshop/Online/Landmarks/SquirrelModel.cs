using Game.Battlefield.Belongings;

namespace Game.Workshop.Online.Landmarks;

/// <summary>A masked thief on tiptoe, with a finger on its lips, and behind its back a lollipop as large as its head. It leans back, for one looks down on it,
/// and squints at the owl on its right.</summary>
sealed class SquirrelModel : Model
{
    /// <summary>Degrees by which it leans back, and turns to whoever begins to the right of it; and how large it is.</summary>
    const float Lean = 54, Turn = 8, Large = 0.87f;

    /// <summary>From the middle of its head to its sides, its top and its front, in metres.</summary>
    static readonly Vector3 Skull = new(1.85f, 1.5f, 1.3f);

    static readonly Paint Fur = new(0xC46A32, 0, glow: 0.16f), Dark = new(0x7A3E24, 0, glow: 0.1f), Light = new(0xFFE6C6, 0, glow: 0.32f), Pink = new(0xFF8FA6, 0.1f, glow: 0.2f),
        Ink = new(0x2C1A20, 0.5f), Mask = new(0x2B2350, 0.1f), Sugar = new(0xFFF6EC, 0.5f, glow: 0.35f), Berry = new(0xFF3F9A, 0.5f, glow: 0.25f);

    protected override Baking Baking => Baking.Toy with { Reach = 1, Zenith = 0.05f, Darkest = 0.6f };

    protected override void Draw(Pen pen)
    {
        var squirrel = pen.At(Matrix4x4.CreateScale(Large, Large, -Large)).At(new(0, 0.3f, 0), turn: new(-Lean, Turn, 0)); // as one sees it: x to the right, z to whoever looks
        DrawTail(squirrel);
        DrawLollipop(squirrel.At(-4, 2.9f, 0));
        squirrel.In(Fur).Egg(new(0, 1.9f, 0), new(1.35f, 1.65f, 1.1f), segments: 24);
        squirrel.In(Light).Bump(new(0, 1.8f, 0.4f), new(0.95f, 1.3f, 0.9f), segments: 22);
        DrawLeg(squirrel, new(-0.6f, 0.8f, 0.5f), new(-1.9f, 0.8f, 1.3f), new(-1.5f, -0.4f, 1.1f), new(-2.2f, -0.8f, 1.5f)); // the one it lifts
        DrawLeg(squirrel, new(0.55f, 0.8f, 0.4f), new(0.75f, -0.1f, 0.8f), new(0.65f, -0.9f, 1), new(0.3f, -1.5f, 1.4f));
        squirrel.In(Fur).Bolster(12, (new(-0.9f, 2.7f, 0.2f), 0.48f), (new(-1.7f, 1.9f, 0), 0.46f), (new(-2.4f, 1.4f, 0), 0.42f));
        squirrel.In(Dark).Ball(new(-2.6f, 1.3f, 0), 0.5f);
        squirrel.In(Fur).Bolster(12, (new(0.95f, 2.6f, 0.4f), 0.48f), (new(2.2f, 2.3f, 1.2f), 0.46f), (new(0.7f, 2.8f, 2.2f), 0.4f));
        DrawHead(squirrel.At(new(0, 4.5f, 0.35f), turn: new(-4, 12, 4), scale: 1.1f));
    }

    /// <summary>On the tip of its toes.</summary>
    static void DrawLeg(Pen pen, Vector3 hip, Vector3 knee, Vector3 heel, Vector3 toes)
    {
        pen.In(Fur).Bolster(12, (hip, 0.62f), (knee, 0.52f), (heel, 0.36f));
        pen.In(Dark).Bolster(12, (heel, 0.4f), (toes, 0.5f));
    }

    /// <summary>As large as all the rest of it.</summary>
    static void DrawTail(Pen pen)
    {
        pen.In(Fur).Bolster(20, (new(0.6f, 0.9f, -0.4f), 0.5f), (new(2, 0.7f, -0.4f), 0.95f), (new(3.1f, 1.7f, -0.3f), 1.25f), (new(3.3f, 3.4f, -0.2f), 1.3f),
            (new(3.6f, 4.7f, -0.1f), 1.2f), (new(4.3f, 5.5f, 0), 1), (new(5.1f, 5.4f, 0), 0.75f), (new(5.5f, 4.7f, 0.1f), 0.42f));
        pen.In(Light).Bolster(10, (new(2.8f, 1.2f, 0.55f), 0.35f), (new(3.3f, 2.2f, 0.6f), 0.6f), (new(3.4f, 3.5f, 0.7f), 0.66f),
            (new(3.8f, 4.7f, 0.65f), 0.6f), (new(4.4f, 5.35f, 0.6f), 0.5f), (new(5.05f, 5.25f, 0.45f), 0.36f), (new(5.4f, 4.75f, 0.35f), 0.2f));
    }

    /// <param name="pen">In its middle.</param>
    static void DrawLollipop(Pen pen)
    {
        const int Steps = 26;
        const float Turns = 2.2f;
        pen.In(Sugar).Rod(default, new(1.75f, -2, 0), 0.15f);
        pen.Along(default, Vector3.UnitZ).In(Berry).Lathe(28, (0, -0.3f), (1.35f, -0.3f), (1.65f, -0.1f), (1.68f, 0.08f), (1.5f, 0.28f), (1.2f, 0.34f), (0, 0.36f));
        pen.At(Matrix4x4.CreateScale(1, 1, 0.5f) * Matrix4x4.CreateTranslation(0, 0, 0.3f)).In(Sugar)
            .Tube(0.2f, [.. from step in Enumerable.Range(0, Steps + 1) let share = (float)step / Steps let angle = MathF.Tau * Turns * share
                select 1.5f * share * new Vector3(MathF.Cos(angle), MathF.Sin(angle), 0)]);
    }

    /// <param name="pen">In its middle.</param>
    static void DrawHead(Pen pen)
    {
        pen.In(Fur).Egg(default, Skull, segments: 28);
        pen.OnBothSides(static side =>
        {
            side.In(Fur).Bolster(10, (new(0.95f, 0.95f, 0), 0.55f), (new(1.3f, 1.6f, 0), 0.4f), (new(1.42f, 2.05f, 0), 0.14f));
            side.In(Pink).Bump(new(1.12f, 1.35f, 0.3f), new(0.26f, 0.42f, 0.2f), segments: 14);
            side.In(Light).Bump(new(0.85f, -0.62f, 0.55f), new(0.95f, 0.72f, 0.85f), segments: 22); // full of nuts
            side.In(Pink).Bump(new(1.3f, -0.55f, 1.1f), new(0.34f, 0.24f, 0.28f), segments: 14);
            side.In(Mask).Bump(new(0.85f, 0.36f, 0.3f), new(1.12f, 0.86f, 1.14f), segments: 24);
        });
        pen.In(Ink).Bump(new(0, -0.28f, 1.45f), new(0.26f, 0.19f, 0.18f), segments: 14);
        foreach (var eye in new[] { -0.74f, 0.74f })
            pen.Along(Skull.Front(eye, 0.36f) - new Vector3(0, 0, 0.2f), new(0.75f, 0.1f, 1)).Eye(0.66f, pupil: 54, segments: 22);
        pen.Mirrored().At(new(-0.28f, -1.45f, 1.85f), scale: 0.85f).In(Dark).HushingHand();
    }
}
