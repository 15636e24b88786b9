/*
 * Draws a tin top leaning over on its point. All parts hang on one tilted pen, so they are laid
 * out upright, from the tip at the origin to the knob, and tip over together.
 */
namespace Game.Battlefield.Belongings;

sealed class SpinningTopModel : Model
{
    static readonly Paint Tin = new(0xF2E6CC, 0.45f), Brass = new(0xD9A94A, 0.55f), Knob = new(0xE2B23C, 0.45f);
    static readonly uint[] Stripes = [0x3F83A8, 0xF2E6CC, 0xE2B23C, 0xF2E6CC, 0x5B9C72, 0xF2E6CC];

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f };

    protected override void Draw(Pen pen)
    {
        var top = pen.At(new(0.4f, 0.15f, 0), turn: new(18, 0, 24));
        top.In(Brass).Lathe(16, (0, 0), (0.16f, 0.3f), (0.3f, 0.5f));
        // Once round counts 12 stripes, twice through the six colours, so there is no seam where
        // the angle wraps. Height adds 0.3 a metre, which makes the stripes slant.
        top.Shaded(static (place, _) => Color.Hex(Stripes[(int)((MathF.Atan2(place.Z, place.X) / MathF.Tau + 0.5f) * 12 + 0.3f * place.Y) % Stripes.Length])).In(Tin)
            .Lathe(48, (0.3f, 0.45f), (1.3f, 1.1f), (1.95f, 1.7f), (2.1f, 2), (1.95f, 2.3f), (1.3f, 2.75f), (0.45f, 3));
        top.In(Brass).Hoop(new(0, 2, 0), Vector3.UnitY, 2.08f, 0.1f, segments: 32);
        top.In(Brass).Rod(new(0, 2.95f, 0), new(0, 4, 0), 0.14f, segments: 12);
        top.In(Knob).Ball(new(0, 4.1f, 0), 0.42f, segments: 12);
    }
}
