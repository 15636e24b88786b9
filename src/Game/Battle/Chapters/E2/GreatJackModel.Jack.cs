/*
 * Draws the man himself for GreatJackModel, whose Draw sets a pen at his neck for DrawBody, and a
 * turned and enlarged one for DrawHead. His felt, his left hand and his gaze come from Wear, so a
 * subclass changes them there. Most of him is made of ready solids, but DrawRuff and DrawSmile lay
 * a grid of corners and join them into quads. Nose, eyes, cheeks and mouth are placed through
 * OnFace and follow Middle and Skull, while the horns of his cap stand at fixed places and must be
 * moved by hand.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E2;

// Jack himself. He looks along the pen's z, and his neck is where it is.
partial class GreatJackModel
{
    /// <summary>Of his head: its middle, and how far it reaches from there, in metres.</summary>
    static readonly Vector3 Middle = new(0, 1.15f, 0), Skull = new(1.25f, 1.2f, 1.15f);

    /// <summary>
    /// Measured from his neck, as Wear.Hand is; an Outfit can move only the left one.
    /// </summary>
    static readonly Vector3 RightHand = new(2.1f, 1.3f, 0.6f);

    static readonly Paint Skin = new(0xFFCFA2, 0.1f, glow: 0.18f), Cheek = new(0xF58E78, 0.1f), Nose = new(0xE8301F, 0.6f), White = new(0xFFFFFF, 0.4f, glow: 0.25f), Dark = new(0x2B2030, 0.6f),
        Throat = new(0x7A1F2A, 0.1f), Tongue = new(0xF2706E, 0.2f), Purple = new(0x8A4FC0, 0.08f), Bell = new(0xFFC933, 0.7f), Linen = new(0xFFF6E4, 0, glow: 0.1f), Green = new(0x27A878, 0.08f);

    /// <summary>His jerkin, his collar, and his arms: both hands are up.</summary>
    void DrawBody(Pen pen)
    {
        foreach (var (side, felt, hand) in new[] { (-1, Wear.Left, Wear.Hand), (1, Wear.Right, RightHand) })
        {
            pen.In(felt).Bolster(16, (new(side * 0.22f, -0.55f, 0), 0.6f), (new(side * 0.2f, 0.1f, 0), 0.45f));
            // The sleeve ends 0.35 below the middle of the hand, whose radius is 0.42, so the
            // glove hides its open end.
            pen.In(felt).Bolster(14, (new(side * 0.5f, -0.2f, 0.1f), 0.26f), (new(side * 1.5f, -0.05f, 0.3f), 0.27f), (hand - new Vector3(0, 0.35f, 0.02f), 0.24f));
            pen.In(Bell).Hoop(hand - new Vector3(0, 0.3f, 0), Vector3.UnitY, 0.26f, 0.09f, segments: 18);
            pen.In(White).Ball(hand, 0.42f, segments: 20);
            pen.In(White).Bolster(10, (hand + new Vector3(-side * 0.25f, 0.1f, 0.15f), 0.15f), (hand + new Vector3(-side * 0.45f, 0.32f, 0.2f), 0.13f));
        }
        DrawRuff(pen.At(0, 0.02f, 0), Bell, 1.75f);
        DrawRuff(pen.At(0, 0.16f, 0), Linen, 1.5f);
    }

    /// <summary>Linen in pleats, which hangs down a little towards its hem. In the folds it is darker.</summary>
    static void DrawRuff(Pen pen, Paint cloth, float radius)
    {
        const int Pleats = 13, Around = Pleats * 8, Rings = 3;
        const float Inner = 0.45f, Deep = 0.16f, Droop = 0.42f;
        // Each side of the cloth gets corners of its own, since its normals point the other way,
        // and its quads run in the opposite order.
        foreach (var face in new[] { -1, 1 })
        {
            var last = new int[Rings + 1];
            for (var i = 0; i <= Around; i++)
            {
                int[] next = [.. from ring in Enumerable.Range(0, Rings + 1) select Corner((float)ring / Rings, MathF.Tau * i / Around, face)];
                // A quad needs two columns, so the first one only fills last. The column at i =
                // Around lies on the first again and closes the ring.
                for (var ring = 0; ring < Rings && i > 0; ring++)
                    if (face > 0)
                        pen.Quad(last[ring], last[ring + 1], next[ring + 1], next[ring]);
                    else
                        pen.Quad(last[ring], next[ring], next[ring + 1], last[ring + 1]);
                last = next;
            }
        }

        int Corner(float share, float angle, int face)
        {
            const float Step = 0.01f;
            // The slope is taken from neighbours 0.01 away on either side; the sign of Y then
            // turns the normal up, and face turns it down for the underside.
            var normal = Vector3.Cross(Place(share, angle + Step) - Place(share, angle - Step), Place(share + Step, angle) - Place(share - Step, angle)).Normalised();
            // The same sine lifts the pleat, so crests are light and folds dark: from 0.70 to 1.02
            // at the hem, but an even 0.86 at the neck, where share is 0.
            var light = 0.86f + 0.16f * MathF.Sin(Pleats * angle) * share;
            return pen.In(cloth with { Color = cloth.Color * light }).Corner(Place(share, angle), face * MathF.Sign(normal.Y) * normal);
        }

        Vector3 Place(float share, float angle)
        {
            var (way, far) = (MathF.SinCos(angle), float.Lerp(Inner, radius, share));
            // Pleats grow evenly with share and the droop with its square: halfway out it sinks by
            // 0.105, at the hem by 0.42.
            return new(far * way.Cos, share * Deep * MathF.Sin(Pleats * angle) - Droop * share * share, far * way.Sin);
        }
    }

    /// <summary>He laughs, with his cap on.</summary>
    void DrawHead(Pen pen)
    {
        pen.At(Middle).At(Matrix4x4.CreateScale(Skull)).In(Skin).Ball(default, 1, segments: 34);
        DrawSmile(pen);
        pen.In(Nose).Ball(OnFace(0, 0.08f) + new Vector3(0, 0, 0.14f), 0.29f, segments: 22);
        foreach (var (side, felt) in new[] { (-1, Wear.Left), (1, Wear.Right) })
        {
            var eye = pen.At(OnFace(side * 0.46f, 0.46f));
            eye.In(White).At(Matrix4x4.CreateScale(0.43f, 0.52f, 0.26f)).Ball(default, 1, segments: 26);
            // The pupil reaches 0.16 + 0.13 = 0.29 forward, past the white at 0.26; less would
            // bury it.
            eye.In(Dark).At(Wear.Gaze.X, Wear.Gaze.Y, 0.16f).At(Matrix4x4.CreateScale(0.27f, 0.34f, 0.13f)).Ball(default, 1, segments: 24);
            eye.In(White).Ball(new(Wear.Gaze.X + 0.07f, Wear.Gaze.Y + 0.13f, 0.27f), 0.1f, segments: 10);
            pen.In(Cheek).At(OnFace(side * 0.84f, -0.12f)).At(Matrix4x4.CreateScale(0.24f, 0.2f, 0.16f)).Ball(default, 1, segments: 18);
            pen.In(Skin).Ball(Middle + new Vector3(side * 1.24f, 0, 0), 0.28f, segments: 16);
            pen.In(felt).Bolster(22, (new(side * 0.36f, 2, -0.15f), 0.88f), (new(side * 0.95f, 2.75f, -0.1f), 0.62f), (new(side * 1.7f, 2.75f, 0), 0.36f), (new(side * 2.1f, 2.25f, 0.1f), 0.14f));
            pen.In(Bell).Ball(new(side * 2.15f, 2.05f, 0.12f), 0.27f, segments: 18);
        }
        pen.At(Middle + new Vector3(0, 0.72f, -0.1f)).At(Matrix4x4.CreateScale(1.16f, 1, 1)).In(Bell).Hoop(default, new(0, 1, -0.16f), 1.04f, 0.16f, segments: 44);
    }

    /// <summary>He laughs, so that one sees his upper teeth.</summary>
    static void DrawSmile(Pen pen)
    {
        const int Columns = 20, Rows = 4;
        const float Half = 0.8f, Deep = 0.68f;
        // Tongue and teeth lie 0.015 before the throat, so that they don't flicker against it.
        // They share one depth because they don't overlap: in the middle the teeth end at 0.34 and
        // the tongue begins at 0.5.
        Fill(Throat, 0.03f, 1, static open => 0, static open => 1);
        Fill(Tongue, 0.045f, 0.6f, static open => 1 - 0.5f * open, static open => 0.98f);
        Fill(White, 0.045f, 0.8f, static open => 0.04f, static open => 0.04f + 0.3f * MathF.Sqrt(open));

        // A part of his mouth: its share of the width, and where it begins and ends, from 0 at the upper lip to 1 at the lower one. It is open by 0 to 1.
        void Fill(Paint paint, float before, float breadth, Func<float, float> from, Func<float, float> to)
        {
            var corners = new int[Columns + 1, Rows + 1];
            for (var i = 0; i <= Columns; i++)
                for (var k = 0; k <= Rows; k++)
                {
                    var side = 2f * i / Columns - 1;
                    var (x, open) = (side * breadth, 1 - side * side);
                    // Breadth must not exceed 1, or the root has no real value. For the throat,
                    // the middle column drops by the full 0.68, while at either end the root is 0
                    // and the rows meet in one point, the corner of his mouth.
                    var down = float.Lerp(from(open), to(open), (float)k / Rows) * Deep * MathF.Sqrt(1 - x * x);
                    corners[i, k] = pen.In(paint).Corner(OnFace(Half * x, 0.2f * x * x - 0.32f - down) + new Vector3(0, 0, before), Vector3.UnitZ);
                }
            for (var i = 0; i < Columns; i++)
                for (var k = 0; k < Rows; k++)
                    pen.Quad(corners[i, k], corners[i + 1, k], corners[i + 1, k + 1], corners[i, k + 1]);
        }
    }

    /// <summary>A place on his face, by metres from its middle.</summary>
    static Vector3 OnFace(float x, float y) => Middle + Skull.Front(x, y);
}
