namespace Game.Battle.Chapters.E5;

/// <summary>What a tongue is covered with: soft, round at its edges, with a darker line in its middle.</summary>
static class TongueSkin
{
    /// <summary>From its middle to its edge, in metres.</summary>
    const float Half = 1.42f;

    public static readonly Paint Flesh = new(0xFF84AC, 0.2f, glow: 0.15f), Rim = new(0xF0628E, 0.25f, glow: 0.1f);

    /// <summary>From the middle to the edge: the share of the way there, the height in metres, how much of a swelling it has, and how dark it is.</summary>
    static readonly (float Share, float Height, float Swollen, float Dark)[] Side =
    [
        (0, 0.075f, 0, 1), (0.05f, 0.075f, 0, 1), (0.12f, 0.085f, 0.05f, 0), (0.35f, 0.09f, 0.2f, 0), (0.5f, 0.09f, 0.6f, 0), (0.62f, 0.09f, 0.92f, 0),
        (0.72f, 0.085f, 1, 0), (0.82f, 0.08f, 0.92f, 0.1f),
        (0.9f, 0.07f, 0.68f, 0.4f), (0.96f, 0.05f, 0.38f, 0.8f), (1, 0, 0, 1),
    ];
    static readonly (float Share, float Height, float Swollen, float Dark)[] Across = [.. Side.Skip(1).Reverse().Select(static point => point with { Share = -point.Share }), .. Side];

    /// <summary>Draws a piece of tongue that leads along a way.</summary>
    /// <param name="steps">How many parts it is drawn in.</param>
    /// <param name="way">From 0 to 1: its middle there, and where the left is for who goes along. The longer that is, the broader is the tongue.</param>
    /// <param name="swelling">How much higher it is there on both sides of its middle, in metres.</param>
    public static void Lick(this Pen pen, int steps, Func<float, (Vector3 Middle, Vector3 Left)> way, Func<float, float>? swelling = null)
    {
        var rows = new Vector3[steps + 1][];
        for (var i = 0; i <= steps; i++)
        {
            var (middle, left) = way((float)i / steps);
            var swollen = swelling?.Invoke((float)i / steps) ?? 0;
            rows[i] = [.. Across.Select(point => middle + left * (Half * point.Share) + new Vector3(0, point.Height + swollen * point.Swollen, 0))];
        }
        int[] last = [];
        for (var i = 0; i <= steps; i++)
        {
            int[] next = [.. Across.Select((point, k) => pen.In(Flesh with { Color = Color.Lerp(Flesh.Color, Rim.Color, point.Dark) }).Corner(rows[i][k], UpAt(i, k)))];
            for (var k = 0; k + 1 < last.Length; k++)
                pen.Quad(last[k], next[k], next[k + 1], last[k + 1]);
            last = next;
        }

        Vector3 UpAt(int i, int k) => Vector3.Cross(rows[i][Math.Min(k + 1, Across.Length - 1)] - rows[i][Math.Max(k - 1, 0)], rows[Math.Min(i + 1, steps)][k] - rows[Math.Max(i - 1, 0)][k]);
    }
}
