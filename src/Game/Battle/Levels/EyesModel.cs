/*
 * Draws both states of the eyes in the same place, as two pieces; Eyes finds them by the names
 * "open" and "closed" and shows one at a time.
 */
namespace Game.Battle.Levels;

/// <summary>Two eyes that look at the camera, and the same with their lids down.</summary>
sealed class EyesModel : Model
{
    static readonly Paint White = new(0xC8CCD8, 0, glow: 1), Black = new(0x14121C, 0, glow: 1), Lid = new(0xA08468, 0, glow: 1);

    protected override Baking Baking => Baking.Flying;

    protected override void Draw(Pen pen)
    {
        var (open, closed) = (pen.Piece("open"), pen.Piece("closed"));
        foreach (var side in new[] { -1, 1 })
        {
            var middle = new Vector3(side * 0.36f, 0, 0);
            // Larger than the eye and set 0.12 back from the viewer, who is at negative Z, this
            // ball shows as a dark rim.
            foreach (var eye in new[] { open, closed })
                eye.In(Black).Ball(middle + new Vector3(0, 0, 0.12f), 0.39f, segments: 24);
            open.In(White).Ball(middle, 0.34f, segments: 24);
            // Minus side shifts each pupil inwards, from 0.36 to 0.30 off the centre.
            open.In(Black).Ball(middle + new Vector3(-side * 0.06f, 0.03f, -0.24f), 0.16f);
            closed.In(Lid).Ball(middle, 0.34f, segments: 24);
            closed.In(Black).Tube(0.035f, middle + new Vector3(-0.25f, -0.02f, -0.24f), middle + new Vector3(0, -0.12f, -0.34f), middle + new Vector3(0.25f, -0.02f, -0.24f));
        }
    }
}
