/*
 * Draws a bone that lies along x, tied with a ribbon. Draw lifts and shrinks the pen once, puts
 * shaft, band and knot in the middle, and has OnBothSides mirror the knobs, loops and ribbon ends,
 * which are therefore given for one side only.
 */
namespace Game.Battle.Chapters.E1;

/// <summary>Seven metres long, with a bow around its middle.</summary>
sealed class GiftBoneModel : Model
{
    static readonly Paint Bone = new(0xFFF3DC, 0.2f, glow: 0.2f), Bow = new(0xFF6FA6, 0.25f, glow: 0.12f), Knot = new(0xF04E8C, 0.25f, glow: 0.1f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.6f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        // Lift and scale belong together: the knobs are 1 high from their middle, times 0.8, so
        // they just touch the ground.
        pen = pen.At(new(0, 0.8f, 0), scale: 0.8f);
        pen.In(Bone).Bolster(26, (new(-3, 0, 0), 0.8f), (default, 0.75f), (new(3, 0, 0), 0.8f));
        pen.In(Knot).Rod(new(-0.4f, 0, 0), new(0.4f, 0, 0), 0.86f, segments: 26);
        pen.In(Knot).Egg(new(0, 1.05f, -0.3f), new(0.45f, 0.4f, 0.45f), segments: 20);
        pen.OnBothSides(static side =>
        {
            side.In(Bone).Egg(new(3.5f, 0, 0.85f), new(1.15f, 1, 1.1f), segments: 30);
            side.In(Bone).Egg(new(3.5f, 0, -0.85f), new(1.15f, 1, 1.1f), segments: 30);
            side.At(new(1, 1.25f, -0.3f), turn: new(0, 0, 20)).In(Bow).Egg(default, new(0.95f, 0.35f, 0.75f), segments: 24);
            side.In(Bow).Bolster(14, (new(0.2f, 1, -0.5f), 0.2f), (new(0.6f, 0.7f, -1.1f), 0.28f), (new(1, 0, -1.5f), 0.3f));
        });
    }
}
