using Game.Battlefield.Scenery;
using static Engine.Animation.Ease;

namespace Game.Battle.Chapters.E7;

// Some moons are biscuits: icing has run down to their rims, with sprinkles in it.
sealed partial class MoonModel
{
    /// <summary>Whether it is an iced biscuit, and no cheese.</summary>
    public bool IsIced { get; init; }

    static readonly Color Icing = Color.Hex(0x1CB0C4), IcingSwirl = Color.Hex(0x34D2CC), IcingRim = Color.Hex(0xC8FFF4), IcingShade = Color.Hex(0x1A94A4),
        Biscuit = Color.Hex(0xE0A050), Toasted = Color.Hex(0x9A5A28);
    static readonly Paint[] Sprinkles = [.. new uint[] { 0xFF5CA8, 0xFFD62E, 0x9A78F5, 0xFF9632 }.Select(static rgb => new Paint(rgb, 0, glow: 0.15f))];
    static readonly Paint Shine = new(0xFFFFFF, 0, glow: 0.3f);

    /// <summary>Where the icing ends, in metres from the middle.</summary>
    static float BrimAt(float angle) => Flat - 0.1f + 0.45f * MathF.Sin(9 * angle) - 0.25f * MathF.Sin(5 * angle + 1.4f);

    static float BrimAt(Vector3 place) => BrimAt(MathF.Atan2(place.Z, place.X));

    /// <summary>Two colours are stirred into each other. It is thick: light lies along its end.</summary>
    static Color IcingAt(Vector3 place)
    {
        const int Arms = 8;
        const float Twist = 0.16f;
        var far = place.XZ_To_Vector2().Length();
        var swirl = MathF.Sin(Arms * MathF.Atan2(place.Z, place.X) + Twist * far);
        return Color.Lerp(Color.Lerp(Icing, IcingSwirl, Between(-0.5f, 0.5f, swirl)), IcingRim, Between(1.1f, 0.2f, BrimAt(place) - far));
    }

    /// <summary>Dark in the shade of the icing.</summary>
    static Color BiscuitAt(Vector3 place) => Color.Lerp(Toasted, Biscuit, Between(0, 0.6f, place.XZ_To_Vector2().Length() - BrimAt(place)));

    /// <summary>Flat, for one drives across them, and none where one begins. Light lies on the far side of each.</summary>
    void DrawSprinkles(Pen pen)
    {
        const int Count = 22;
        const float Apart = 4, Height = 0.006f, Half = 1, Radius = 0.62f;
        for (var i = 0; i < Count; i++)
        {
            var (way, far) = (MathF.SinCos(i * 2.4f + 1), Apart * MathF.Sqrt(i + 0.5f));
            var place = new Vector3(way.Cos * far, Height, way.Sin * far);
            if (Vector2.Distance(place.XZ_To_Vector2(), start + Ahead) < Pool)
                continue;
            var turn = new Vector3(0, 150 * (Noise.Pick(i, 6) - 0.5f), 0);
            DrawSprinkle(pen.At(place + new Vector3(0.14f, 0, -0.2f), turn).In(new Paint(IcingShade, 0)), Half, Radius);
            var sprinkle = pen.At(place + new Vector3(0, Height, 0), turn);
            DrawSprinkle(sprinkle.In(Sprinkles[i % Sprinkles.Length]), Half, Radius);
            DrawSprinkle(sprinkle.At(-0.12f, Height, 0.24f).In(Shine), 0.5f, 0.13f);
        }
    }

    /// <summary>Round at both ends.</summary>
    /// <param name="half">So far from its middle is that of each end, in metres.</param>
    /// <param name="radius">Of its ends.</param>
    static void DrawSprinkle(Pen pen, float half, float radius) => pen.Patch(angle =>
    {
        var (aside, along) = MathF.SinCos(angle);
        (aside, along) = (MathF.Abs(aside), MathF.Abs(along));
        return along * radius < aside * half ? radius / aside : along * half + MathF.Sqrt(radius * radius - half * half * aside * aside);
    }, square: 1, around: 28);
}
