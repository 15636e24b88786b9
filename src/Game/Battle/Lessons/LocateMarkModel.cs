/*
 * Draws the ring and four wedges as separately named pieces, so that the clip in LocateMark can
 * turn the one and push the others.
 */
namespace Game.Battle.Lessons;

/// <summary>A ring of brass studs on the ground, and wedges that point to its middle: drive here.</summary>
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
        ring.In(Shadow).Lathe(40, (Radius - 0.2f, 0), (Radius + 0.2f, 0), (Radius + 0.2f, 0.05f), (Radius - 0.2f, 0.05f), (Radius - 0.2f, 0));
        // 12 studs stand 30 degrees apart; the clip's turn has to stay a multiple of that.
        for (var i = 0; i < Studs; i++)
            ring.At(default, turn: new(0, 360f * i / Studs, 0)).In(Gold).Box(0, 0.07f, Radius, 0.5f, 0.08f, 0.3f, 0.03f);
        for (var side = 0; side < 4; side++)
        {
            var wedge = pen.Piece($"wedge {side}", at: new(0, 0.05f, 0), turn: new(0, 90 * side, 0));
            // Two mirrored halves meet along x = 0, from the tip at 0.42 to the notch at 0.7: an
            // arrowhead with its tip nearest the middle.
            wedge.In(Gold).Plate([new(0, 0.42f), new(-0.26f, 0.82f), new(0, 0.7f)], 0, 0.08f, 0.02f);
            wedge.In(Gold).Plate([new(0, 0.42f), new(0, 0.7f), new(0.26f, 0.82f)], 0, 0.08f, 0.02f);
        }
    }
}
