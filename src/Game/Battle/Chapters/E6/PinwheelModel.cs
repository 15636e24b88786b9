using Game.Battle.Arenas.Bathtub;

namespace Game.Battle.Chapters.E6;

/// <summary>A paper windmill, stuck into a bar of soap. It leans back, for one looks down on it.</summary>
sealed class PinwheelModel : Model
{
    public const string Wheel = "wheel";

    const float Lean = 38, Stick = 5.2f, Radius = 2.7f;

    static readonly Paint Pink = new(0xFF5C9C, 0.1f, glow: 0.14f), Rose = new(0xFFB3D0, 0.1f, glow: 0.14f), White = new(0xFFFFFF, 0.1f, glow: 0.2f), Pale = new(0xD6E8F6, 0.1f, glow: 0.16f),
        Button = new(0xFFD23C, 0.3f, glow: 0.15f);

    protected override Baking Baking => Baking.Toy with { Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        BathThings.Soap(pen, new(3.6f, 1.5f, 2.8f), seed: 0);
        var stick = pen.At(new(0, 1, 0), turn: new(Lean, 0, 0));
        stick.In(White).Rod(default, new(0, Stick, 0), 0.2f);
        var wheel = stick.Piece(Wheel, at: new(0, Stick, -0.5f), turn: new(12, 0, 0));
        for (var i = 0; i < 4; i++)
            DrawVane(wheel.At(default, turn: new(0, 0, 90 * i)), i % 2 == 0 ? (Pink, Rose) : (White, Pale));
        wheel.In(Button).Egg(new(0, 0, -0.5f), new(0.5f, 0.5f, 0.3f), segments: 20);
    }

    /// <summary>An eighth of the wheel, and the end of the paper that is bent to its middle.</summary>
    static void DrawVane(Pen pen, (Paint Front, Paint Back) look)
    {
        pen.In(look.Front).Convex(0.04f, new(0, 0, -0.4f), new(0, 0, 0), new(0, Radius, 0), new(0, Radius, -0.15f), new(0.72f * Radius, 0.72f * Radius, 0), new(0.72f * Radius, 0.72f * Radius, -0.15f), new(0.2f * Radius, 0.55f * Radius, -0.6f));
        pen.In(look.Back).Convex(0.04f, new(0, 0, -0.3f), new(0, 0, 0), new(0.72f * Radius, 0.72f * Radius, 0), new(0.72f * Radius, 0.72f * Radius, -0.1f), new(0.55f * Radius, 0.2f * Radius, 0), new(0.55f * Radius, 0.2f * Radius, -0.1f));
    }
}
