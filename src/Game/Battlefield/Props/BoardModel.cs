/*
 * Draws a fixed foot and rod, and above them a piece of its own, "board", whose origin is the
 * hinge, so that it can turn while the foot stays.
 */
namespace Game.Battlefield.Props;

/// <summary>A tin target on a hinge.</summary>
public sealed class BoardModel : Model
{
    /// <summary>Metres, from the hinge up.</summary>
    public const float Height = 1.9f, Width = 1.6f;

    static readonly Paint Red = new(0xDE3E2C, 0.15f), Cream = new(0xFFF4DC, 0.15f), Wood = new(0xB67E4B, 0.05f), Steel = new(0x6A6E76, 0.4f);

    protected override void Draw(Pen pen)
    {
        pen.In(Wood).Box(0, 0.07f, 0, Width, 0.14f, 0.5f, 0.03f);
        pen.In(Steel).Rod(new(-0.6f, 0.18f, 0), new(0.6f, 0.18f, 0), 0.05f);
        var board = pen.Piece("board", at: new(0, 0.18f, 0));
        board.In(Wood).Box(0, 0.3f, 0.05f, 0.14f, 0.7f, 0.08f);
        // The middle at 1.1 and the radius of 0.8 make up Height, and twice the radius is Width.
        var face = board.At(new(0, 1.1f, 0), turn: new(-90, 0, 0)); // its y now looks at who fires
        Paint[] rings = [Red, Cream, Red, Cream, Red];
        // Radii go 0.8, 0.64, 0.48, 0.32, 0.16, each ring 0.012 prouder than the last, so none is
        // buried. The first alone also forms the edge.
        for (var i = 0; i < rings.Length; i++)
            face.In(rings[i]).Lathe(28, (0.8f - i * 0.16f, i == 0 ? -0.06f : 0), (0.8f - i * 0.16f, 0.02f + i * 0.012f), (0, 0.02f + i * 0.012f));
        face.In(Wood).Lathe(28, (0, -0.06f), (0.8f, -0.06f));
    }
}
