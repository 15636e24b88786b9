using Game.Battlefield.Scenery;
using static Engine.Animation.Ease;

namespace Game.Battle.Chapters.E7;

// Some moons are biscuits: icing has run down to their rims, with sprinkles in it.
sealed partial class MoonModel
{
    /// <summary>Whether it is an iced biscuit, and no cheese.</summary>
    public bool IsIced { get; init; }

    static readonly Color Icing = Color.Hex(0x7CE6CE), IcingRim = Color.Hex(0xD8FFF0), IcingShade = Color.Hex(0x58BFA8), Biscuit = Color.Hex(0xE0A050), Toasted = Color.Hex(0x9A5A28);
    static readonly Paint[] Sprinkles = [.. new uint[] { 0xFFFFFF, 0xFF9CC4, 0xFFE06A, 0xB79CFF }.Select(static rgb => new Paint(rgb, 0))];

    /// <summary>Where the icing ends, in metres from the middle.</summary>
    static float BrimAt(float angle) => Flat - 0.5f - 0.7f * MathF.Sin(9 * angle + 2.5f) - 0.35f * MathF.Sin(5 * angle + 1);

    static float BrimAt(Vector3 place) => BrimAt(MathF.Atan2(place.Z, place.X));

    /// <summary>It is thick: light lies along its end.</summary>
    static Color IcingAt(Vector3 place) => Color.Lerp(Icing, IcingRim, Between(1.1f, 0.2f, BrimAt(place) - place.XZ_To_Vector2().Length()));

    /// <summary>Dark in the shade of the icing.</summary>
    static Color BiscuitAt(Vector3 place) => Color.Lerp(Toasted, Biscuit, Between(0, 0.6f, place.XZ_To_Vector2().Length() - BrimAt(place)));

    /// <summary>Flat, for one drives across them.</summary>
    static void DrawSprinkles(Pen pen)
    {
        const int Count = 88;
        const float Apart = 1.92f, Height = 0.006f;
        for (var i = 0; i < Count; i++)
        {
            var (way, far) = (MathF.SinCos(i * 2.4f + 1.8f), Apart * MathF.Sqrt(i + 0.5f));
            var place = new Vector3(way.Cos * far, Height, way.Sin * far);
            var turn = new Vector3(0, 180 * Noise.Pick(i, 6), 0);
            DrawSprinkle(pen.At(place + new Vector3(0.1f, 0, -0.12f), turn).In(new Paint(IcingShade, 0)));
            DrawSprinkle(pen.At(place + new Vector3(0, Height, 0), turn).In(Sprinkles[i % Sprinkles.Length]));
        }
    }

    /// <summary>Round at both ends.</summary>
    static void DrawSprinkle(Pen pen)
    {
        const float Radius = 0.26f, Half = 0.45f; // so far from its middle is that of each end, in metres
        pen.Patch(angle =>
        {
            var (aside, along) = MathF.SinCos(angle);
            (aside, along) = (MathF.Abs(aside), MathF.Abs(along));
            return along * Radius < aside * Half ? Radius / aside : along * Half + MathF.Sqrt(Radius * Radius - Half * Half * aside * aside);
        }, square: 1, around: 20);
    }
}
