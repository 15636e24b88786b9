using Game.Battlefield.Belongings;
using Game.Battlefield.Props;

namespace Game.Battle.Chapters.E6;

/// <summary>A seal pup balances a ball on its head. It leans back, for one looks down on it, and looks a little to the left.</summary>
sealed class SealPupModel : Model
{
    /// <summary>In metres.</summary>
    public static readonly Vector3 Size = new(4, 3, 4);

    const float Lean = 42;

    /// <summary>From the middle of its head to its skin, in metres.</summary>
    static readonly Vector3 Skull = new(1.6f, 1.35f, 1.3f);

    static readonly Paint Skin = new(0xB4DCFF, 0.3f, glow: 0.22f), White = new(0xFFFFFF, 0.15f, glow: 0.2f), Dark = new(0x2A2440, 0.5f), Pink = new(0xFF8FB4, 0.1f, glow: 0.1f);
    static readonly Paint[] Stripes = [new(0xFF4FA0, 0.35f, glow: 0.15f), White, new(0x12BFB0, 0.35f, glow: 0.15f), White, new(0x8A4FF0, 0.35f, glow: 0.15f), White];

    protected override Baking Baking => Baking.Toy with { Reach = 1, Darkest = 0.7f, Zenith = 0.05f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0, 0.8f, 0), turn: new(0, 180, 0)).At(default, turn: new(-Lean, 0, 0));
        pen.In(Skin).Egg(new(0, 1.1f, 0), new(1.65f, 1.75f, 1.3f), segments: 28);
        pen.In(White).Egg(new(0.1f, 1, 0.45f), new(1.2f, 1.4f, 1.05f), segments: 26);
        pen.OnBothSides(static side =>
        {
            side.At(new(1.9f, 1.1f, 0.3f), turn: new(0, 0, 50)).In(Skin).Egg(default, new(0.5f, 1.05f, 0.28f), segments: 18);
            side.At(new(0.6f, -0.65f, 0.9f), turn: new(0, 0, -38)).In(Skin).Egg(default, new(0.5f, 0.95f, 0.3f), segments: 18);
        });
        DrawHead(pen.At(new(0, 3.3f, 0.3f), turn: new(0, 26, -5)));
        BallModel.Draw(pen.At(new(-0.1f, 5.5f, 0.35f), turn: new(50, 20, 25), scale: 1.08f), Stripes, meridians: 4, parallels: 12);
    }

    /// <param name="pen">In its middle. It looks along z.</param>
    static void DrawHead(Pen pen)
    {
        pen.In(Skin).Egg(default, Skull, segments: 34);
        pen.OnBothSides(static side =>
        {
            side.In(White).Egg(new(0.4f, -0.42f, 1.08f), new(0.52f, 0.42f, 0.45f), segments: 20);
            side.In(Pink).OnFront(Skull, 1.18f, -0.32f).Dome(default, 0.27f, squash: 0.25f, segments: 18);
        });
        pen.In(Dark).Egg(new(0, -0.12f, 1.46f), new(0.3f, 0.21f, 0.2f), segments: 18);
        foreach (var eye in new[] { -0.68f, 0.68f })
            pen.Along(new(eye, 0.32f, 0.88f), new(0.15f * eye, 0.1f, 1)).Eye(0.52f, pupil: 36, segments: 26);
    }
}
