/*
 * Lays a scorpion of felt on the floor in thin layers. DrawShape draws the whole outline twice,
 * first wider and in the colour of the seam, then in felt a little higher, so that a border is
 * left around everything. Draw then puts stitches and eyes on top. The turn at its start comes
 * before all of them, which keeps the layers in line.
 */
using Game.Battlefield.Scenery;

namespace Game.Battlefield.Belongings;

/// <summary>A scorpion, seven metres long, that looks up the map and has its sting raised beside it.</summary>
sealed class ScorpionMatModel : Model
{
    static readonly Paint Felt = new(0xE08A5A, 0), Seam = new(0xFFF3DC, 0), Sting = new(0x3F8C92, 0), Eye = new(0x3A3040, 0);

    protected override Baking Baking => Baking.None;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen = pen.At(default, turn: new(0, -8, 0));
        // The seam stands in for the sting's colour, too, so that the border is the same all
        // around.
        DrawShape(pen.At(0, 0.02f, 0), Seam, Seam, more: 0.36f);
        DrawShape(pen.At(0, 0.034f, 0), Felt, Sting, more: 0);

        // Here the height is y, since the shift comes before the turn that lays the lines flat.
        var thread = pen.At(new(0, 0.05f, 0), turn: new(90, 0, 0)).In(Seam);
        foreach (var z in new[] { -0.1f, -0.65f, -1.2f })
            thread.Line(0.13f, new(-0.75f, z + 0.12f), new(0, z - 0.1f), new(0.75f, z + 0.12f));
        foreach (var side in new[] { -1, 1 })
        {
            pen.At(side * 0.46f, 0.05f, 0.95f).In(Seam).Round(0.36f, square: 9);
            pen.At(side * 0.42f, 0.062f, 1.04f).In(Eye).Round(0.2f, square: 9);
        }
    }

    /// <param name="more">How much wider everything is, in metres.</param>
    static void DrawShape(Pen pen, Paint paint, Paint sting, float more)
    {
        // Round takes a radius and Line a full width, so only half of the extra goes in here: 0.18
        // m on each side, as with the lines. The stretch makes it 0.25 at head and tail.
        pen.At(Matrix4x4.CreateScale(1, 1, 1.4f)).In(paint).Round(1.2f + more / 2, square: 9);
        var flat = pen.At(default, turn: new(90, 0, 0)).In(paint);
        foreach (var side in new[] { -1, 1 })
        {
            // Legs, arms and tail begin inside the body, which hides where they start; a narrower
            // body would have to keep covering x = 0.8.
            foreach (var z in new[] { 0.5f, -0.15f, -0.8f })
                flat.Line(0.26f + more, new(side * 0.8f, z), new(side * 1.75f, z + 0.2f), new(side * 2.2f, z - 0.45f));
            flat.Line(0.42f + more, new(side * 0.7f, 1), new(side * 1.7f, 1.45f), new(side * 1.8f, 2.2f));
            // A claw is one bent line, open ahead between x = 1.25 and 2.35, with its bend where
            // the arm ends.
            flat.Line(0.5f + more, new(side * 1.25f, 3.5f), new(side * 1.15f, 2.8f), new(side * 1.75f, 2.3f), new(side * 2.4f, 2.75f), new(side * 2.35f, 3.5f));
        }
        // The tail leaves the body at the back and curls forward beside it on the right only, so
        // it stands outside the loop over both sides.
        flat.Line(0.62f + more, new(0, -1.3f), new(0.4f, -2), new(1.3f, -2.45f), new(2.4f, -2.3f), new(3.1f, -1.6f), new(3.25f, -0.6f));
        flat.In(sting).Line(0.62f + more, new(3.25f, -0.3f), new(3.2f, 0));
        // The point is thinner than the sting's root and bends back towards the body.
        flat.In(sting).Line(0.22f + more, new(3.2f, 0.1f), new(2.85f, 0.75f));
    }
}
