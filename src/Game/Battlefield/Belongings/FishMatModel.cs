/*
 * Stacks flat pieces of felt, from the tail at 0.02 m up to the pupil at 0.08 m in steps of 0.012,
 * so that each piece covers what lies below it and a new one needs a height that fits the stack.
 */
using Game.Battlefield.Scenery;

namespace Game.Battlefield.Belongings;

/// <summary>A fish, eight metres long, that looks to the right. Its tail is another piece of felt.</summary>
sealed class FishMatModel : Model
{
    static readonly Paint Felt = new(0xF0BE58, 0), Seam = new(0xFFF3DC, 0), Fin = new(0x3F9C9A, 0), Eye = new(0x3A3040, 0);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        // The turn lays the plane of the lines on the floor: their y becomes z, and up becomes -z,
        // hence the minus before the heights.
        var flat = pen.At(default, turn: new(90, 0, 0));
        foreach (var (height, paint, more) in new[] { (0.02f, Seam, 0.36f), (0.032f, Fin, 0) })
            flat.At(0, 0, -height).In(paint).Line(1.3f + more, new(-3.7f, 1.3f), new(-2, 0), new(-3.7f, -1.3f));
        // The stretch applies to the shift after it, too: the middle is at 0.5 * 1.5 = 0.75, and
        // the seam shows 0.3 m at the ends but 0.2 at the sides.
        var body = pen.At(Matrix4x4.CreateScale(1.5f, 1, 1)).At(0.5f, 0, 0);
        body.At(0, 0.044f, 0).In(Seam).Round(2.25f, square: 9);
        body.At(0, 0.056f, 0).In(Felt).Round(2.05f, square: 9);

        var thread = flat.At(0, 0, -0.068f).In(Seam);
        thread.Line(0.2f, new(1.5f, 1.45f), new(1.1f, 0.6f), new(1.1f, -0.6f), new(1.5f, -1.45f));
        foreach (var x in new[] { -1.2f, 0.1f })
            thread.Line(0.16f, new(x, 0.6f), new(x - 0.4f, 0.2f), new(x - 0.4f, -0.2f), new(x, -0.6f));
        pen.At(2.3f, 0.068f, 0.5f).In(Seam).Round(0.48f, square: 9);
        pen.At(2.38f, 0.08f, 0.5f).In(Eye).Round(0.27f, square: 9);
        thread.In(Eye).Line(0.13f, new(2.6f, -0.75f), new(2.95f, -0.8f), new(3.2f, -0.6f));
    }
}
