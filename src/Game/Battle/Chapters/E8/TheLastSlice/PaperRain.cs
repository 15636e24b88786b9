using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E8;

/// <summary>Large round confetti, as children throw it at a party.</summary>
static class PaperRain
{
    /// <summary>It lies all around the pen.</summary>
    /// <param name="bits">How much there is of it.</param>
    /// <param name="near">Metres from there to the nearest.</param>
    /// <param name="far">And to the farthest.</param>
    public static void Confetti(this Pen pen, int bits, float near, float far, Paint[] papers)
    {
        const float Golden = 2.39996f; // radians from one to the next: no rows show
        for (var i = 0; i < bits; i++)
        {
            var (sine, cosine) = MathF.SinCos(Golden * i);
            pen.At(new Vector3(cosine, 0, sine) * MathF.Sqrt(float.Lerp(near * near, far * far, (i + 0.5f) / bits))).In(papers[i % papers.Length]).Round(0.42f, square: 9, around: 16);
        }
    }
}
