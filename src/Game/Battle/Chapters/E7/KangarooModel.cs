using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E7;

/// <summary>She has just thrown her boomerang, and looks after it. Her child looks on from the pouch.</summary>
sealed class KangarooModel : Model
{
    const float Large = 1.3f, Lean = 44;

    static readonly Paint Fur = new(0xC8682C, 0.05f, glow: 0.08f), Cream = new(0xFFEBC8, 0.05f, glow: 0.1f), Pink = new(0xFF9DA8, 0.1f, glow: 0.1f), Ink = new(0x33202A, 0.5f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.5f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(Matrix4x4.CreateScale(Large) * Matrix4x4.CreateRotationY(MathF.PI));
        pen.In(Fur).Bolster(18, (new(-0.8f, 0.6f, -0.5f), 0.7f), (new(-2.2f, 0.5f, 0), 0.58f), (new(-3.2f, 0.6f, 0.9f), 0.42f), (new(-3.5f, 1, 2), 0.26f)); // her tail
        pen.OnBothSides(static side =>
        {
            side.In(Fur).Bolster(16, (new(0.8f, 0.8f, 0.2f), 0.8f), (new(1.25f, 0.55f, 1.5f), 0.6f));
            var foot = side.At(new(1.35f, 0.5f, 1.9f), turn: new(-22, 8, 0));
            foot.In(Fur).Bolster(18, (default, 0.56f), (new(0, 1.7f, 0), 0.5f));
            foot.In(Pink).Egg(new(0, 0.8f, 0.35f), new(0.32f, 0.85f, 0.25f), segments: 20);
        });
        DrawBody(pen.At(new(0, 0.5f, 0), turn: new(-Lean, 0, 0)));
    }

    static void DrawBody(Pen pen)
    {
        pen.In(Fur).Bolster(28, (new(0, 0.8f, 0), 1.45f), (new(0, 2.3f, 0), 1));
        pen.In(Cream).Egg(new(0, 1.25f, 0.5f), new(1.05f, 1.3f, 1.02f), segments: 28);
        pen.In(Fur).Egg(new(0, 0.45f, 1.1f), new(1.05f, 0.75f, 0.7f), segments: 28); // her pouch
        pen.In(Cream).Bolster(10, (new(-0.95f, 0.95f, 1.1f), 0.13f), (new(0, 0.85f, 1.75f), 0.13f), (new(0.95f, 0.95f, 1.1f), 0.13f));
        DrawHead(pen.At(new(0, 1.45f, 1.5f), turn: new(0, 0, 8), scale: 0.46f));
        DrawArm(pen, new(0.9f, 2.1f, 0.1f), new(2, 2, 0.6f), new(2.9f, 2.9f, 0.8f));
        DrawArm(pen, new(-0.9f, 2.1f, 0.1f), new(-1.7f, 1.6f, 0.7f), new(-1.3f, 1.1f, 1.4f));
        DrawHead(pen.At(0, 3.75f, 0.15f));
    }

    static void DrawArm(Pen pen, Vector3 shoulder, Vector3 elbow, Vector3 hand)
    {
        pen.In(Fur).Bolster(14, (shoulder, 0.42f), (elbow, 0.36f), (hand, 0.32f));
        pen.In(Fur).Ball(hand, 0.44f, segments: 16);
    }

    /// <summary>It looks along z.</summary>
    static void DrawHead(Pen pen)
    {
        pen.In(Fur).Egg(default, new(1.2f, 1.1f, 1.05f), segments: 32);
        pen.In(Cream).Egg(new(0, -0.42f, 0.95f), new(0.78f, 0.58f, 0.75f), segments: 26);
        pen.In(Ink).Egg(new(0, -0.12f, 1.62f), new(0.3f, 0.2f, 0.18f), segments: 16);
        pen.In(Ink).Tube(0.05f, [.. from i in Enumerable.Range(-2, 5) select new Vector3(0.14f * i, -0.65f + 0.04f * i * i, 1.66f - 0.02f * i * i)]);
        pen.OnBothSides(static side =>
        {
            var ear = side.At(new(0.65f, 1, -0.1f), turn: new(0, 0, -38));
            ear.In(Fur).Egg(new(0, 0.85f, 0), new(0.46f, 0.95f, 0.24f), segments: 22);
            ear.In(Pink).Egg(new(0, 0.85f, 0.14f), new(0.28f, 0.7f, 0.14f), segments: 18);
            side.In(Pink).Egg(new(0.88f, -0.2f, 0.7f), new(0.25f, 0.18f, 0.2f), segments: 12);
        });
        foreach (var side in new[] { -1, 1 })
            pen.Along(new(0.55f * side, 0.3f, 0.8f), new(0.5f, 0.15f, 1)).Eye(0.44f);
    }
}
