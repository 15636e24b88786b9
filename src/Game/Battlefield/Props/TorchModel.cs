/*
 * Draws the torch by turning outlines around a level axis that runs forwards, so heights in those
 * outlines count metres from the tail at 0 to the rim at Length. The switch, pegs and base are
 * placed from the ground instead. Torch takes Length for its lens and Obstacle, but keeps a height
 * of its own for the beam.
 */
using static Game.Presentation.Paints;

namespace Game.Battlefield.Props;

/// <summary>A pocket torch of tin that looks ahead. A clothes peg of wood on either side keeps it from rolling away.</summary>
sealed class TorchModel : Model
{
    /// <summary>Metres.</summary>
    public const float Length = 3;

    /// <summary>How high above the ground its axis lies, in metres.</summary>
    const float Height = 0.78f;

    static readonly Paint Tin = new(0xD63B2F, 0.45f), Ribs = new(0xF3EDE0, 0.35f), Chrome = new(0xA9B2BC, 0.6f), Mirror = new(0xFFF2C8, 0.6f, glow: 0.35f),
        Bulb = new(0xFFE9A0, 0.4f, glow: 0.8f), Wood = new(0xD9A868, 0.08f);

    protected override void Draw(Pen pen)
    {
        const float Half = Length / 2, Body = 0.42f, Head = 0.72f;
        // Starting half a length back centres it on its stand: outline height 0 falls at z -1.5,
        // and 3 at z 1.5.
        var torch = pen.Along(new(0, Height, -Half), Vector3.UnitZ);
        torch.In(Chrome).Lathe(28, (0, 0), (Body - 0.1f, 0), (Body, 0.08f), (Body, 0.3f));
        torch.In(Tin).Lathe(28, (Body - 0.02f, 0.3f), (Body - 0.02f, 1.75f));
        for (var i = 0; i < 4; i++)
            torch.In(Ribs).Hoop(new(0, 0.5f + i * 0.14f, 0), Vector3.UnitY, Body - 0.02f, 0.035f, segments: 28);
        // Behind the rim the outline turns inwards and ends at radius 0.62, height 2.92, just
        // where the mirror ends, so that no gap shows.
        torch.In(Chrome).Lathe(32, (Body, 1.72f), (Body + 0.02f, 1.9f), (Head - 0.06f, 2.5f), (Head, 2.56f), (Head, 2.95f), (Head - 0.06f, Length), (Head - 0.1f, 2.92f));
        torch.In(Mirror).Lathe(28, (0.12f, 2.62f), (Head - 0.3f, 2.7f), (Head - 0.1f, 2.92f));
        torch.In(Bulb).Ball(new(0, 2.72f, 0), 0.15f);
        pen.In(Brass).Box(0, Height + Body, -0.35f, 0.2f, 0.08f, 0.5f, 0.03f); // the switch
        pen.In(Steel).Box(0, Height + Body + 0.06f, -0.25f, 0.12f, 0.1f, 0.16f, 0.03f);
        foreach (var (z, width) in new[] { (-0.95f, 0.24f), (0.2f, 0.24f) })
            foreach (var side in new[] { -1, 1 })
                pen.At(new(side * 0.34f, 0.28f, z), turn: new(0, 0, side * 18)).In(Wood).Box(0, 0, 0, 0.16f, 0.72f, width, 0.03f);
        pen.In(Wood).Box(0, 0.06f, -0.38f, 1.15f, 0.12f, 1.6f, 0.04f);
    }
}
