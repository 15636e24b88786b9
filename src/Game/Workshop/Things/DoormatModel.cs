/*
 * Draws a square mat lying on a block. Both nested variants share this drawing and pass in only
 * the rim colour and the end where the bar goes.
 */
namespace Game.Workshop.Things;

/// <summary>A coir mat on top of a block: a green one leads in, a red one leads out.</summary>
abstract class DoormatModel(uint color, bool leadsIn) : Model
{
    /// <summary>Metres.</summary>
    const float Size = 2.5f, Thickness = 0.09f;

    static readonly Paint Coir = new(0xC79A5E, 0);

    protected override void Draw(Pen pen)
    {
        pen = pen.At(0, CMapCommon.RECT_HEIGHT, 0);
        pen.In(new Paint(color, 0)).Box(0, Thickness / 2, 0, Size, Thickness, Size, 0.04f);
        // At 2.1 metres against 2.5, and 0.02 higher, the coir leaves a coloured rim 0.2 wide all
        // round.
        pen.In(Coir).Box(0, Thickness / 2 + 0.02f, 0, Size - 0.4f, Thickness, Size - 0.4f, 0.03f);
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 12; i++)
                pen.In(new Paint(Color.Hex(0xF4E6C4), 0)).Box((i - 5.5f) * Size / 12, 0.02f, side * (Size / 2 + 0.06f), 0.07f, 0.03f, 0.16f, 0.01f);
        var mark = pen.In(new Paint(color, 0));
        foreach (var at in new[] { -0.3f, 0.25f }) // two arrows to the right
            foreach (var side in new[] { -1, 1 })
                mark.At(new(at, Thickness + 0.02f, side * 0.26f), turn: new(0, side * 45, 0)).Box(0, 0, 0, 0.85f, 0.05f, 0.2f, 0.01f);
        // Leading in, the bar lies at -0.9, behind the arrows; leading out, at 0.9, beyond their
        // tips.
        mark.Box(leadsIn ? -0.9f : 0.9f, Thickness + 0.02f, 0, 0.16f, 0.05f, 1.3f, 0.01f);
    }
    public sealed class In() : DoormatModel(0x5E9450, leadsIn: true);

    public sealed class Out() : DoormatModel(0xC8413A, leadsIn: false);
}
