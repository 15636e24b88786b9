/*
 * Draws the palm and the cactus that Grow puts in place of trees and pines where the theme is hot.
 * Both start at the pen's origin, on the ground, and leave place, turn and size of the plant to
 * the caller. The seed varies only the leaves of the palm and the height of the cactus's arms.
 */
using static Engine.Animation.Ease;

namespace Game.Battlefield.Scenery;

static partial class Plants
{
    /// <summary>A bent trunk of rings, a bunch of nuts, and leaves that hang.</summary>
    static void Palm(this Pen pen, int seed)
    {
        const int Rings = 8, Leaves = 8;
        // The trunk's middle line: the sideways part grows with the square, so it leaves the
        // ground upright and ends 0.45 m aside at a height of 2.3 m.
        Vector3 At(float share) => new(0.45f * share * share, 2.3f * share, 0);
        for (var i = 0; i < Rings; i++)
            pen.In(i % 2 == 0 ? 0xA87B4Cu : 0x96693Eu, gloss: 0).Rod(At((float)i / Rings), At((i + 1.15f) / Rings), 0.16f - 0.009f * i, 0.125f - 0.009f * i, 9);
        var top = pen.At(At(1));
        for (var i = 0; i < 3; i++)
            top.In(0x7A4E30u, gloss: 0.2f).Ball(new(0.16f * MathF.Sin(i * 2.1f), -0.08f, 0.16f * MathF.Cos(i * 2.1f)), 0.11f, segments: 8);
        for (var i = 0; i < Leaves; i++)
            top.At(default, turn: new(0, i * 360f / Leaves + 17 * Noise.Pick(seed, i), 0)).PalmLeaf(1.35f + 0.25f * Noise.Pick(i, seed), i % 2 == 0);
    }

    static void PalmLeaf(this Pen pen, float length, bool isLight)
    {
        const int Parts = 6;
        var (rim, spine) = (new int[Parts + 1, 2], new int[Parts + 1]);
        for (var i = 0; i <= Parts; i++)
        {
            var share = (float)i / Parts;
            // The sine lifts the leaf, the square pulls it down: about 0.13 m up at half its
            // length, 0.52 m below its root at the tip.
            var (reach, height) = (length * share, 0.34f * MathF.Sin(share * 2.4f) - 0.75f * share * share);
            // The sine's range stops short of 0 and π, so neither end closes to a point; every
            // other pair of corners is drawn in by a fifth, for a jagged rim.
            var half = 0.27f * MathF.Sin(MathF.PI * (0.08f + 0.9f * share)) * (i % 2 == 0 ? 1 : 0.8f);
            var green = pen.In(new Paint(Color.Lerp(Color.Hex(isLight ? 0x7FA63Cu : 0x5F8C36u), Color.Hex(0xB9C25A), 0.5f * Between(0.3f, 1, share)), 0.05f,
                Sway: 0.1f * share));
            spine[i] = green.Corner(new(0, height, reach), Vector3.UnitY);
            for (var side = 0; side < 2; side++)
                rim[i, side] = green.Corner(new((side * 2 - 1) * half, height - 0.1f, reach), new((side * 2 - 1) * 0.4f, 1, 0));
        }
        for (var i = 0; i < Parts; i++)
            for (var side = 0; side < 2; side++)
            {
                var (a, b, c, d) = (spine[i], spine[i + 1], rim[i + 1, side], rim[i, side]);
                pen.Quad(a, b, c, d);
                // The same corners in reverse order, so that the leaf can be seen from below too.
                pen.Quad(d, c, b, a);
            }
    }

    /// <summary>A fat trunk with ribs, two arms, and a flower on its head.</summary>
    static void Cactus(this Pen pen, int seed)
    {
        const uint Green = 0x5E9450, Light = 0x7FB065;
        pen = pen.At(default, scale: 1.25f);
        var skin = pen.Shaded(static (place, green) => Color.Lerp(green, Color.Hex(Light), 0.8f * Between(0.2f, 2, place.Y)));
        // Nine ribs around; the trunk's 36 segments give four to each, enough to meet crest and
        // groove.
        float Ribs(float angle, float height) => 1 + 0.07f * MathF.Cos(angle * 9);
        skin.In(new Paint(Green, 0.08f)).Lathe(36, Ribs, (0.2f, 0), (0.27f, 0.35f), (0.28f, 1.3f), (0.24f, 1.62f), (0.13f, 1.78f), (0, 1.82f));
        foreach (var side in new[] { -1, 1 })
        {
            // The side goes into the pick, so the two arms branch off at different heights.
            var foot = 0.62f + 0.35f * Noise.Pick(seed, side);
            var arm = new Vector3(side * 0.56f, foot + 0.08f, 0);
            // The elbow begins inside the trunk and ends inside the upright part, which hides both
            // joints.
            skin.In(new Paint(Green, 0.08f)).Tube(0.13f, new(side * 0.2f, foot, 0), new(side * 0.45f, foot, 0), arm, arm + new Vector3(0, 0.12f, 0));
            skin.At(arm).In(new Paint(Green, 0.08f)).Lathe(24, Ribs, (0.14f, 0), (0.15f, 0.4f), (0.1f, 0.56f), (0, 0.6f));
        }
        // Petals and heart use the plain pen, as the skin's shading would blend them with green.
        for (var i = 0; i < 6; i++)
            pen.At(new(0, 1.8f, 0), turn: new(0, i * 60, 0)).In(0xF07AA0u, gloss: 0.1f).Blob(new(0, 0.04f, 0.09f), new(0.05f, 0.04f, 0.09f), fineness: 1,
                dents: 0);
        pen.In(0xF6C945u, gloss: 0.1f).Ball(new(0, 1.86f, 0), 0.05f, segments: 8);
    }
}
