/*
 * Draws a round biscuit with a bite out of its +x side, then chocolate chips on top and crumbs
 * before the bite. Whole gives the outline for the dough, its colours and the chips, and TopAt the
 * height of the top, so a change to either moves them together.
 */
namespace Game.Battlefield.Belongings;

sealed class BiscuitModel : Model
{
    /// <summary>
    /// Height is that of the rim; TopAt lifts the middle to 1.65 times as much.
    /// </summary>
    const float Radius = 3.7f, Height = 1;

    static readonly Paint Dough = new(0xE0A050, 0.1f), Inside = new(0xF3CE8A, 0), Chocolate = new(0x5A3222, 0.45f);

    static readonly Color Toasted = Color.Hex(0x9A5A2A);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f };

    protected override void Draw(Pen pen)
    {
        // The side near the outline stays pale. Elsewhere the toast grows with the cube of the
        // distance: an eighth at half the radius, all of it at the rim.
        pen.In(Dough).Shaded(static (place, dough) => (place with { Y = 0 }).Length() < Whole(MathF.Atan2(place.Z, place.X)) * Radius - 0.45f || place.Y > Height * 0.85f ? Color.Lerp(dough, Toasted, MathF.Pow((place with { Y = 0 }).Length() / Radius, 3)) * (0.9f + 0.2f * Noise.Smooth(place * 1.5f)) : Inside.Color)
            .Lathe(72, static (angle, _) => Whole(angle), (Radius - 0.3f, 0), (Radius, 0.25f), (Radius, Height * 0.5f), (Radius * 0.93f, Height * 0.85f), (Radius * 0.75f, TopAt(Radius * 0.75f)), (Radius * 0.4f, TopAt(Radius * 0.4f)), (0, TopAt(0)));
        for (var i = 0; i < 13; i++)
        {
            // The root spreads the chips evenly over the area as they spiral outwards.
            var (way, far) = (MathF.SinCos(i * 2.4f), 0.95f * MathF.Sqrt(i));
            // Chips too near the edge or in the bite are left out: the limit is 3.2 where the
            // biscuit is whole, so the last, at 3.29, never appears.
            if (far < Whole(MathF.Atan2(way.Sin, way.Cos)) * Radius - 0.5f)
                pen.At(way.Cos * far, TopAt(far) - 0.08f, way.Sin * far).In(Chocolate).Dome(default, 0.36f + 0.16f * Noise.Pick(i), squash: 0.9f, segments: 22);
        }
        // From 2.8 metres, inside the bite, to 5.7, well beyond the rim.
        for (var i = 0; i < 7; i++)
            pen.In(i % 2 == 0 ? Dough : Inside).Blob(new(Radius * (0.75f + 0.13f * i), 0.16f, (Noise.Pick(i, 4) - 0.5f) * 3.4f), new(0.2f + 0.2f * Noise.Pick(i, 5)), seed: i);
    }

    /// <summary>It has risen in the oven.</summary>
    static float TopAt(float far) => Height * (1.65f - 0.65f * MathF.Pow(far / Radius, 2));

    /// <summary>How much of its radius is left in a direction: two rows of teeth have been there.</summary>
    static float Whole(float angle)
    {
        const float Far = 1.25f, Mouth = 0.72f;
        var (sine, cosine) = MathF.SinCos(angle);
        var across = Mouth * Mouth - Far * Far * sine * sine;
        // The nearer point where a ray from the middle meets the circle of the mouth, as a share
        // of the radius: straight ahead 1.25 - 0.72 + 0.035 = 0.565. A ray that misses it, or
        // points away, keeps 1.
        return cosine < 0 || across < 0 ? 1 : Math.Min(1, Far * cosine - MathF.Sqrt(across) + 0.035f * MathF.Cos(angle * 22));
    }
}
