/*
 * Draws the trap in its set pose, sitting on the ground with the pedal towards +Z. Board, coil and
 * pedal stay fixed, while bar, latch and cheese are named pieces that Mousetrap looks up and
 * TrapSpring turns or scales about the origins given here. Moving an origin therefore changes the
 * motion too.
 */
namespace Game.Devices.Traps;

/// <summary>A mousetrap, set: the bar lies back over its coil, a catch holds it down, and a piece of cheese waits on the pedal.</summary>
public sealed class MousetrapModel : Model
{
    /// <summary>Metres.</summary>
    public const float Width = 1.7f, Length = 2.7f;

    /// <summary>How high the axle of the bar lies, and how long the bar is, in metres.</summary>
    const float Axle = 0.24f, Reach = 1.08f;

    static readonly Paint Pine = new(0xE3B679, 0.1f), Grain = new(0xC9945A, 0.05f), Print = new(0xD0352B, 0.1f), Steel = new(0xC9D0D8, 0.75f), Dark = new(0x8E979F, 0.6f),
        Brass = new(0xD9A441, 0.6f), Cheese = new(0xFFD030, 0.25f, glow: 0.16f), Hole = new(0xD99A12, 0.1f);

    protected override void Draw(Pen pen)
    {
        pen.In(Pine).Box(0, 0.08f, 0, Width, 0.16f, Length, 0.035f);
        for (var i = -2; i <= 2; i++)
            pen.In(Grain).Box(i * 0.31f + 0.05f, 0.161f, 0.05f * i, 0.02f, 0.006f, Length - 0.3f - 0.1f * Math.Abs(i), 0);
        foreach (var side in new[] { -1, 1 }) // where one had better not put his tracks
            for (var i = 0; i < 4; i++)
                pen.At(new(side * 0.7f, 0.163f, 0.28f + i * 0.3f), turn: new(0, 45 * side, 0)).In(Print).Box(0, 0, 0, 0.1f, 0.012f, 0.3f, 0);
        DrawCoil(pen.At(0, Axle, 0));

        // The origin lies on the axle, so a half turn about X carries the bar's far end from z =
        // -1.08 over to z = 1.08, across the cheese.
        var bar = pen.Piece("bar", at: new(0, Axle, 0)).In(Steel);
        bar.Tube(0.05f, new(-0.62f, 0, 0), new(-0.62f, 0, -Reach + 0.1f), new(-0.55f, 0, -Reach), new(0.55f, 0, -Reach), new(0.62f, 0, -Reach + 0.1f), new(0.62f, 0, 0));

        // Hinged behind the bar, the latch passes over it at a height of 0.36 m and ends at z =
        // 0.4, just before the pedal.
        var latch = pen.Piece("latch", at: new(0, 0.2f, -1.22f));
        latch.In(Brass).Tube(0.03f, new(0, 0, 0), new(0, 0.16f, 0.1f), new(0, 0.16f, 1.3f), new(0, 0.08f, 1.62f));
        pen.In(Brass).Hoop(new(0, 0.19f, -1.22f), Vector3.UnitX, 0.05f, 0.02f, segments: 10);

        pen.In(Brass).Box(0, 0.185f, 0.74f, 0.62f, 0.03f, 0.66f, 0.01f);
        // The factor 1.35 goes into the drawing, not onto the piece, because TrapSpring overwrites
        // the scale of the piece.
        DrawCheese(pen.Piece("cheese", at: new(0, 0.2f, 0.76f)).At(default, scale: 1.35f));
    }

    static void DrawCoil(Pen pen)
    {
        pen.In(Dark).Rod(new(-0.74f, 0, 0), new(0.74f, 0, 0), 0.035f);
        foreach (var side in new[] { -1, 1 })
        {
            // Eight points make a turn, so 49 give six full ones, running from x = 0.16 to 0.568,
            // inside the bar's arms at 0.62. The gap in the middle leaves room for the latch.
            pen.In(Steel).Tube(0.032f, [.. Enumerable.Range(0, 49).Select(i =>
            {
                var (sine, cosine) = MathF.SinCos(i / 8f * MathF.Tau);
                return new Vector3(side * (0.16f + i * 0.0085f), sine * 0.1f, cosine * 0.1f);
            })]);
            pen.In(Dark).Box(side * 0.72f, -0.06f, 0, 0.06f, 0.2f, 0.16f, 0.01f);
        }
    }

    /// <summary>A wedge with holes, as mice dream of it.</summary>
    static void DrawCheese(Pen pen)
    {
        pen.In(Cheese).Plate([new(0, -0.36f), new(0.34f, 0.3f), new(0, 0.38f), new(-0.34f, 0.3f)], 0, 0.4f, 0.035f);
        foreach (var (x, z, radius) in new[] { (0.02f, -0.12f, 0.07f), (-0.12f, 0.16f, 0.09f), (0.13f, 0.18f, 0.06f) })
            pen.In(Hole).Disc(new(x, 0.392f, z), Vector3.UnitY, radius, 0.012f, segments: 12);
        // Each hole sits on a slanted side, a share of the way from the tip to the wide end: 0.3
        // gives x = 0.102, z = -0.162. The direction is square to that side.
        foreach (var (side, along, height, radius) in new[] { (1, 0.3f, 0.2f, 0.08f), (1, 0.7f, 0.13f, 0.06f), (-1, 0.4f, 0.14f, 0.07f), (-1, 0.75f, 0.27f, 0.06f) })
            pen.In(Hole).Disc(new(side * 0.34f * along, height, -0.36f + 0.66f * along), new(side * 0.66f, 0, -0.34f), radius, 0.012f, segments: 12);
    }
}
