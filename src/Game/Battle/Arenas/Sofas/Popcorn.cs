/*
 * Draws a tub of popcorn with whatever pen it is given, so the caller decides on place, tilt and
 * size. The paper comes first, then a floor near the top and a rim, and last the heap. Nothing is
 * random: equal calls give equal tubs.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Sofas;

/// <summary>What one eats before a film.</summary>
static class Popcorn
{
    static readonly Paint Teal = new(0x1FB5B0, 0.1f), White = new(0xFFF8E8, 0.1f), Shade = new(0xE0A83C, 0), Yellow = new(0xFFC93C, 0), Cream = new(0xFFDC98, 0);

    /// <summary>A striped tub, three metres high and heaped.</summary>
    public static void DrawTub(Pen pen)
    {
        const int Stripes = 20, Pieces = 16;
        for (var i = 0; i < Stripes; i++)
        {
            var paper = pen.In(i % 2 == 0 ? Teal : White);
            var (from, to) = (MathF.SinCos(MathF.Tau * i / Stripes), MathF.SinCos(MathF.Tau * (i + 1) / Stripes));
            paper.Quad(Rim(from, 1.6f, 2.6f, 1), Rim(from, 1.15f, 0, 1), Rim(to, 1.15f, 0, 1), Rim(to, 1.6f, 2.6f, 1));
            // The inside runs through its corners the other way round and has its normals turned
            // inwards. It reaches down only to 2, just below the floor at 2.1 that hides the
            // hollow.
            paper.Quad(Rim(to, 1.55f, 2.6f, -1), Rim(to, 1.4f, 2, -1), Rim(from, 1.4f, 2, -1), Rim(from, 1.55f, 2.6f, -1));

            int Rim((float Sin, float Cos) way, float radius, float height, int outward) => paper.Corner(new(way.Cos * radius, height, way.Sin * radius), outward * new Vector3(way.Cos, 0, way.Sin));
        }
        pen.At(0, 2.1f, 0).In(Shade).Round(1.45f, square: 3, around: 20);
        pen.In(White).Hoop(new(0, 2.6f, 0), Vector3.UnitY, 1.58f, 0.09f, segments: 48);
        // Each piece is 2.4 radians on from the last, and the root spreads them evenly. The heap
        // falls outwards: piece 0 lies at 3.15, piece 15 is 1.24 out and at about 2.57.
        for (var i = 0; i < Pieces; i++)
            if ((MathF.SinCos(i * 2.4f), 0.32f * MathF.Sqrt(i)) is var (way, far))
                DrawPiece(pen.At(far * way.Cos, 3.15f - 0.38f * far * far, far * way.Sin), seed: i);
    }

    static void DrawPiece(Pen pen, int seed) => pen.In(seed % 3 == 0 ? Yellow : Cream).Blob(default, new(0.42f, 0.34f, 0.4f), fineness: 1, dents: 0.3f, dentSize: 1.8f, seed: seed);
}
