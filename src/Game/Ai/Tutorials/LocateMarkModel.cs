/*
 * Builds a mark from two named pieces, a ring at the ground and a pin above its middle, each in a
 * bright paint set off by a darker one.
 */
namespace Game.Ai.Tutorials;

/// <summary>A ring of brass studs on the ground, and above it an arrow that points down: drive here.</summary>
public sealed class LocateMarkModel : Model
{
    /// <summary>Metres.</summary>
    public const float Radius = 1.45f;

    const int Studs = 12;

    static readonly Paint Gold = new(0xFFC93C, gloss: 0.3f, glow: 0.75f), Shadow = new(0xC4700F, gloss: 0.2f, glow: 0.35f);

    protected override Baking Baking => Baking.Flying;

    protected override void Draw(Pen pen)
    {
        var ring = pen.Piece("ring", at: new(0, 0.05f, 0));
        for (var i = 0; i < Studs; i++)
        {
            // Twelve studs stand 30 degrees apart: the pen is turned first, so the same shift by
            // the radius along z lands elsewhere on the circle.
            var stud = ring.At(default, turn: new(0, 360f * i / Studs, 0));
            stud.In(Shadow).Box(0, 0, Radius, 0.44f, 0.06f, 0.24f, 0.02f);
            stud.In(Gold).Box(0, 0.05f, Radius, 0.36f, 0.06f, 0.16f, 0.02f);
        }
        var pin = pen.Piece("pin", at: new(0, 2.1f, 0));
        pin.In(Gold).Lathe(4, (0, -0.62f), (0.5f, 0), (0.22f, 0.02f), (0.22f, 0.5f), (0, 0.5f));
        pin.In(Shadow).Lathe(4, (0.22f, 0.5f), (0.26f, 0.53f), (0.26f, 0.6f), (0, 0.6f));
    }
}
