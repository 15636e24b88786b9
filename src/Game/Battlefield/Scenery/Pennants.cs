namespace Game.Battlefield.Scenery;

/// <summary>Cloth that waves on a pole.</summary>
static class Pennants
{
    /// <summary>It points along x, and has the pen in the middle of its broad end.</summary>
    /// <param name="cloth">By the share of its length.</param>
    /// <param name="sag">How much lower its tip hangs, in metres.</param>
    public static void Pennant(this Pen pen, float length, float breadth, Func<float, Paint> cloth, float sag = 0)
    {
        const int Strips = 10;
        foreach (var face in new[] { -1, 1 })
        {
            var corners = new int[Strips + 1, 2];
            for (var i = 0; i <= Strips; i++)
            {
                var share = (float)i / Strips;
                var (half, wave) = (breadth / 2 * (1 - 0.85f * share), 0.12f * MathF.Sin(share * 7));
                for (var k = 0; k < 2; k++)
                    corners[i, k] = pen.In(cloth(share)).Corner(new(length * share, (k == 0 ? half : -half) - sag * share, wave + face * 0.008f), new(0, 0.3f, face));
            }
            for (var i = 0; i < Strips; i++)
                if (face < 0)
                    pen.Quad(corners[i, 1], corners[i, 0], corners[i + 1, 0], corners[i + 1, 1]);
                else
                    pen.Quad(corners[i, 0], corners[i, 1], corners[i + 1, 1], corners[i + 1, 0]);
        }
    }
}
