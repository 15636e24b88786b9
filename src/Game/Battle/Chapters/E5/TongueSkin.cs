namespace Game.Battle.Chapters.E5;

/// <summary>What a tongue is covered with: soft, round at its edges, with a darker line in its middle.</summary>
static class TongueSkin
{
    /// <summary>From its middle to its edge, in metres.</summary>
    const float Half = 1.42f;

    public static readonly Paint Flesh = new(0xFF84AC, 0.2f, glow: 0.15f), Rim = new(0xF0628E, 0.25f, glow: 0.1f);

    /// <summary>From the middle to the edge: the share of the way there, the height in metres, and how dark it is.</summary>
    static readonly (float Share, float Height, float Dark)[] Side = [(0, 0.075f, 1), (0.05f, 0.075f, 1), (0.12f, 0.085f, 0), (0.5f, 0.09f, 0), (0.82f, 0.08f, 0.1f), (0.95f, 0.06f, 0.8f), (1, 0, 1)];
    static readonly (float Share, float Height, float Dark)[] Across = [.. Side.Skip(1).Reverse().Select(static point => point with { Share = -point.Share }), .. Side];

    /// <summary>Draws a piece of tongue that leads along a way.</summary>
    /// <param name="steps">How many parts it is drawn in.</param>
    /// <param name="way">From 0 to 1: its middle there, and where the left is for who goes along.</param>
    public static void Lick(this Pen pen, int steps, Func<float, (Vector3 Middle, Vector3 Left)> way)
    {
        int[] last = [];
        for (var i = 0; i <= steps; i++)
        {
            var (middle, left) = way((float)i / steps);
            int[] next = [.. Across.Select(point => pen.In(Flesh with { Color = Color.Lerp(Flesh.Color, Rim.Color, point.Dark) })
                .Corner(middle + left * (Half * point.Share) + new Vector3(0, point.Height, 0), Vector3.UnitY + left * (0.7f * MathF.Pow(point.Share, 3))))];
            for (var k = 0; k + 1 < last.Length; k++)
                pen.Quad(last[k], next[k], next[k + 1], last[k + 1]);
            last = next;
        }
    }
}
