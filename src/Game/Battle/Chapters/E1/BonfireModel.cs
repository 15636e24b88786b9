/*
 * Draws three crossed logs and, above them, a leaning group of flames that share one profile in
 * different sizes and colours.
 */
namespace Game.Battle.Chapters.E1;

/// <summary>Of wood, as a toy: its flames lean back, for one looks down on them.</summary>
sealed class BonfireModel : Model
{
    const float Lean = 42;

    static readonly Paint Bark = new(0x8A5630, 0.02f), Cut = new(0xF0CE98, 0.02f), Orange = new(0xFF7A14, 0.1f, glow: 0.8f), Yellow = new(0xFFCC2E, 0.1f, glow: 0.9f), Pale = new(0xFFF4B0, 0.1f, glow: 1);

    protected override Baking Baking => Baking.Toy with { Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        // Steps of 60 degrees through the middle spread six log ends evenly around.
        foreach (var turn in new[] { 25, 85, 145 })
        {
            var log = pen.At(new(0, 0.3f, 0), turn: new(0, turn, 0));
            log.In(Bark).Rod(new(-1.7f, 0, 0), new(1.7f, 0, 0), 0.3f, segments: 14);
            // Thinner than the bark but 0.04 longer at each end, so the pale wood shows only
            // there.
            log.In(Cut).Rod(new(-1.74f, 0, 0), new(1.74f, 0, 0), 0.22f, segments: 14);
        }
        var fire = pen.At(new(0, 0.7f, 0), turn: new(Lean, 0, 0));
        // The outer flames tilt by 10.5 degrees in opposite directions, and the middle one stands
        // straight.
        foreach (var (x, size) in new[] { (-0.75f, 0.62f), (0, 1), (0.75f, 0.7f) })
            DrawFlame(fire.At(new(x, 0, 0), turn: new(0, 0, -14 * x), scale: size).In(Orange));
        // Smaller flames sit further towards -z, so the orange remains visible around them.
        DrawFlame(fire.At(new(-0.05f, -0.1f, -0.5f), scale: 0.66f).In(Yellow));
        DrawFlame(fire.At(new(0, -0.15f, -0.85f), scale: 0.36f).In(Pale));
    }

    static void DrawFlame(Pen pen) => pen.Lathe(24, (0, -0.35f), (0.55f, -0.1f), (0.85f, 0.45f), (0.8f, 1), (0.55f, 1.7f), (0.26f, 2.5f), (0, 3.3f));
}
