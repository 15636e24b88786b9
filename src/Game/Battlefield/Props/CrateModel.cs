/*
 * Draws one side six times, turned about the middle of the crate, so that a change to the side
 * shows on all of them.
 */
namespace Game.Battlefield.Props;

/// <summary>A box of boards in a frame.</summary>
public sealed class CrateModel : Model
{
    /// <summary>Metres.</summary>
    public const float Size = 1.1f;

    static readonly Paint Frame = new(0xE0AE72, 0.08f), Nail = new(0x5A5048, 0.3f);
    static readonly Paint[] Boards = [new(0xB57C48, 0.05f), new(0xC48A54, 0.05f), new(0xAA7240, 0.05f)];

    /// <summary>The boards have their corners under the frame, and would be dark all over.</summary>
    protected override Baking Baking => Baking.Toy with { Darkest = 0.55f };

    protected override void Draw(Pen pen)
    {
        const float Half = Size / 2, Beam = 0.15f;
        var middle = pen.At(0, Half, 0);
        foreach (var turn in new Vector3[] { new(0, 0, 0), new(0, 90, 0), new(0, 180, 0), new(0, 270, 0), new(-90, 0, 0), new(90, 0, 0) })
        {
            // After the turn, z points out of the crate and 0 is its surface; what has a negative
            // z lies further in.
            var side = middle.At(default, turn).At(0, 0, Half);
            // Three boards at steps of 0.27 fill the 0.8 between the beams, with gaps of 0.01. The
            // turn shifts the colours, so sides that meet at an upright edge mostly differ.
            for (var i = 0; i < 3; i++)
                side.In(Boards[(i + (int)turn.Y / 90) % 3]).Box((i - 1) * 0.27f, 0, -0.07f, 0.26f, Size - Beam, 0.06f, 0.012f);
            foreach (var end in new[] { -1, 1 })
            {
                side.In(Frame).Box(end * (Half - Beam / 2), 0, -0.03f, Beam, Size, 0.07f, 0.02f);
                // Shorter by two beams, to fit between the uprights, and 0.002 deeper, so that
                // their faces never share a plane.
                side.In(Frame).Box(0, end * (Half - Beam / 2), -0.032f, Size - 2 * Beam, Beam, 0.07f, 0.02f);
                foreach (var corner in new[] { -1, 1 })
                    side.In(Nail).Box(end * (Half - 0.07f), corner * (Half - 0.07f), 0.008f, 0.035f, 0.035f, 0.01f, 0.004f);
            }
            // Its ends run in under the corners of the frame, which stands 0.014 prouder and hides
            // them.
            side.In(Frame).At(default, turn: new(0, 0, 45)).Box(0, 0, -0.034f, Beam * 0.8f, Size * 1.02f, 0.05f, 0.015f);
        }
    }
}
