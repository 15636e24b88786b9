/*
 * Draws a flattened sock as one bent tube, with a ribbed cuff at its open end. The tube gets its
 * pattern from ColorAt, which works out ring, heel or toes from the place alone; the cuff has a
 * plain colour.
 */
namespace Game.Battlefield.Belongings;

sealed class SockModel : Model
{
    static readonly Color Cream = Color.Hex(0xF4E8CE), Blue = Color.Hex(0x4A7FA6), Mustard = Color.Hex(0xDDA93C);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f };

    protected override void Draw(Pen pen)
    {
        var flat = pen.At(Matrix4x4.CreateScale(1, 0.6f, 1)).Shaded(static (place, _) => ColorAt(place));
        flat.In(new Paint(Cream, 0)).Bolster(56, (new(-0.6f, 1, 3.2f), 1.05f), (new(-0.6f, 1, 1), 1.02f), (new(-0.45f, 1.05f, -1.1f), 1.15f), (new(0.4f, 1, -2.4f), 1.1f), (new(2, 0.95f, -2.9f), 0.95f));
        var cuff = pen.At(Matrix4x4.CreateScale(1, 0.6f, 1)).Along(new(-0.6f, 1, 3.1f), Vector3.UnitZ);
        // Twenty ribs on 40 segments leave two for each, a crest and a hollow. Fewer segments
        // would lose them.
        cuff.In(new Paint(Mustard, 0)).Lathe(40, static (angle, _) => 1 + 0.03f * MathF.Cos(angle * 20), (1, 0), (1.16f, 0.1f), (1.18f, 0.9f), (1, 1), (0.8f, 0.8f), (0, 0.3f));
    }

    /// <summary>Rings round the leg, and a heel and toes of their own.</summary>
    static Color ColorAt(Vector3 place)
    {
        // Beyond the heel the foot runs along x, so the measure goes on there: x = 1 at z = -2.5
        // gives -1.4 - 1.4 = -2.8, which is 0.2 from a multiple of 1.3, hence blue.
        var along = place.Z > -1.4f ? place.Z : -1.4f - MathF.Max(0, place.X + 0.4f);
        var isEnd = place.X > 1.7f || place.Z < -1.6f && place.X < 0.1f;
        var stitch = 0.95f + 0.07f * Noise.Pick((int)MathF.Floor(place.X * 8), (int)MathF.Floor(place.Z * 8));
        return (isEnd ? Mustard : MathF.Abs(MathF.IEEERemainder(along, 1.3f)) < 0.33f ? Blue : Cream) * stitch;
    }
}
