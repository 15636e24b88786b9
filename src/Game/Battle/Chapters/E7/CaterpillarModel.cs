using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E7;

/// <summary>The holes in the moon are its work. It looks out of one, and laughs at its own <see cref="CaterpillarEndModel"/>, which kicks out of another.</summary>
sealed class CaterpillarModel : Model
{
    public const string Head = "head", Arm = "arm";

    /// <summary>How many times as large its head is as it is drawn, and how far that leans back, in degrees: one looks down on it.</summary>
    const float Headed = 1.5f, Lean = 50;

    internal static readonly Paint Light = new(0xA4E62E, 0.25f, glow: 0.08f), Dark = new(0x2FB04C, 0.25f, glow: 0.08f), Pink = new(0xFF7FB0, 0.3f, glow: 0.1f);

    /// <summary>From its middle to its skin, along each axis, in metres.</summary>
    static readonly Vector3 Skull = new(2, 1.8f, 1.75f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.5f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        foreach (var (paint, place, radius) in new[] { (Light, new Vector3(0, 0.2f, 0), 2.2f), (Dark, new(0, 1.3f, 0.4f), 2.25f), (Light, new(0, 2.5f, 1.3f), 2) })
            pen.In(paint).Egg(place, new Vector3(1, 0.82f, 1) * radius, segments: 26);
        DrawArm(pen, new(1.5f, 1.6f, -0.3f), new(2.6f, 0.9f, -1), new(2.3f, 0.6f, -1.7f));
        DrawArm(pen.Piece(Arm, at: new(-1.5f, 1.7f, -0.1f)), default, new(-1.2f, 0.1f, -0.4f), new(-2.2f, 1, 0));
        DrawHead(pen.Piece(Head, at: new(0, 4, 3), turn: new(0, 192, 0)).At(default, turn: new(-Lean, 0, 0)).At(default, turn: new(0, 0, -7), scale: Headed));
    }

    static void DrawArm(Pen pen, Vector3 shoulder, Vector3 elbow, Vector3 hand)
    {
        pen.In(Dark).Bolster(18, (shoulder, 0.5f), (elbow, 0.48f), (hand, 0.42f));
        pen.In(Pink).Ball(hand, 0.68f, segments: 20);
    }

    /// <summary>It looks along z.</summary>
    static void DrawHead(Pen pen)
    {
        pen.In(Light).Egg(default, Skull, segments: 36);
        pen.Laugh(Skull, half: 1.05f, height: -0.5f, deep: 0.8f);
        pen.OnBothSides(static side =>
        {
            side.In(Pink).OnFront(Skull, 1.5f, -0.5f).Dome(default, 0.36f, squash: 0.25f, segments: 16);
            side.In(Dark).Taper(0.16f, 0.13f, 8, new(0.6f, 1.5f, 0.2f), new(0.75f, 1.95f, 0.2f), new(1.1f, 2.25f, 0.3f));
            side.In(Pink).Ball(new(1.15f, 2.35f, 0.35f), 0.42f, segments: 20);
        });
        foreach (var side in new[] { -1, 1 }) // both look at him
            pen.Along(new(0.76f * side, 0.45f, 1.2f), new(0.1f * side + 0.1f, -0.1f, 1)).Eye(0.84f);
    }
}
