/*
 * Draws the common rocket body and the ornaments that tell the kinds apart. Missile measures in
 * metres from the tail, while the ornaments count in radii from the shoulder, with Z forwards, so
 * a negative Z lies back along the body. They fit a body of any thickness and can be chained, as
 * Spike and Aerial are for RC_AP_GM.
 */
using static Game.Presentation.Paints;

namespace Game.Combat.Missiles;

/// <summary>What missiles are drawn with: their body, and one thing on each that says what it does. Those take the pen of <see cref="MissileModel"/>.</summary>
static class MissileShapes
{
    public static readonly Paint Red = new(0xE5482F, 0.35f), Sky = new(0x7CC8F0, 0.35f), Green = new(0x4CC26B, 0.35f), Violet = new(0x9A6BE0, 0.35f);

    /// <summary>A missile with four fins.</summary>
    public static void Missile(this Pen pen, Vector3 tail, Vector3 direction, float length, float radius, Paint nose)
    {
        // From here on the pen's Y is the flight axis, and each Lathe pair is a distance from that
        // axis and one from the tail.
        var (missile, r) = (pen.Along(tail, direction), radius);
        missile.In(Black).Lathe(14, (0, r * 0.2f), (r * 0.7f, 0));
        missile.In(Cream).Lathe(14, (r * 0.7f, 0), (r, r * 0.4f), (r, length - r * 2.4f));
        // The nose starts 0.1 radius before the body ends and is slightly wider, so no gap shows.
        // With length 1.05 and radius 0.13 it starts at 0.725 m, and the body ends at 0.738 m.
        missile.In(nose).Lathe(14, (r * 1.02f, length - r * 2.5f), (r * 0.86f, length - r * 1.5f), (r * 0.5f, length - r * 0.5f), (0, length));
        missile.In(Dark).Lathe(14, (r * 1.04f, r * 1.6f), (r * 1.04f, r * 2.1f));
        for (var i = 0; i < 4; i++)
        {
            (float Out, float Up)[] fin = [(0.8f, 0), (0.8f, 2.4f), (1.9f, -0.2f), (1.9f, 1.1f)];
            missile.In(nose).At(default, turn: new(0, 45 + 90 * i, 0))
                .Slab(0.004f, fin.Select(corner => (0.014f, corner.Up * r, corner.Out * r)));
        }
    }

    /// <summary>
    /// Its foot, 0.45 wide, hides in the nose, which is 0.5 wide there; its point stands 1.9 radii
    /// beyond the tip at 2.5.
    /// </summary>
    public static void Spike(Pen pen) => pen.In(Steel).Along(new(0, 0, 2), Vector3.UnitZ).Lathe(10, (0.45f, 0), (0.2f, 1.2f), (0, 2.4f));

    public static void Lenses(Pen pen)
    {
        for (var i = 0; i < 4; i++)
            pen.At(default, turn: new(0, 0, 45 + 90 * i)).In(Beam).Blob(new(0, 1, -1), new(0.3f, 0.3f, 0.5f), dents: 0);
    }

    public static void Shield(Pen pen) => pen.In(Brass).Along(new(0, 0, 0.2f), Vector3.UnitZ).Lathe(16, (1, 0), (1.7f, 0.1f), (1.6f, 0.4f), (0.9f, 0.5f));

    /// <summary>A basket full.</summary>
    public static void Eggs(Pen pen)
    {
        // The row is both the place along the body and the twist: 1.6 radii further back turns it
        // by 48 degrees, so eggs 72 degrees apart do not line up.
        foreach (var (row, paint) in new[] { (-0.9f, White), (-2.5f, Sky), (-4.1f, Yellow) })
            for (var i = 0; i < 5; i++)
                pen.At(default, turn: new(0, 0, 72 * i + row * 30)).In(paint).Blob(new(0, 1.05f, row), new(0.52f, 0.52f, 0.75f), dents: 0);
    }

    public static void Aerial(Pen pen)
    {
        pen.In(Dark).Rod(new(0, 0.9f, -2.5f), new(0, 2.6f, -4), 0.07f);
        pen.In(Ember).Blob(new(0, 2.7f, -4.1f), new(0.24f), dents: 0);
    }

    public static void Cross(Pen pen)
    {
        for (var i = 0; i < 4; i++)
        {
            var side = pen.At(default, turn: new(0, 0, 90 * i)).In(Green);
            side.Box(0, 0.98f, -1.7f, 0.35f, 0.2f, 1.4f, 0.03f);
            side.Box(0, 0.98f, -1.7f, 1.1f, 0.2f, 0.4f, 0.03f);
        }
    }

    /// <summary>
    /// Two equal outlines, 0.16 radii apart, span one solid wing, whose root at 0.8 lies inside the
    /// body.
    /// </summary>
    public static void Wings(Pen pen) => pen.OnBothSides(side => side.In(Violet)
        .Convex(0.03f, Wing(0.08f).Concat(Wing(-0.08f))));

    static IEnumerable<Vector3> Wing(float y) => [new(0.8f, y, -0.4f), new(0.8f, y, -3.6f), new(3.2f, y, -3.8f), new(3.2f, y, -2.9f)];
}
