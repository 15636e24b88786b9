using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E8;

/// <summary>A heart with a scalloped rim between two guests, one of whom is in love.</summary>
sealed class HeartRugModel : Model
{
    /// <summary>Half the side of the square in the heart, on two sides of which its halves are round, in metres.</summary>
    const float Half = 2.35f;

    static readonly Paint Lace = new(0xFFFFFF, 0, glow: 0.5f);

    /// <summary>Hearts in the heart, from the smallest: it beats. With the share of the whole that each is.</summary>
    static readonly (float Share, Paint Paint)[] Beats = [(0.46f, new(0xFFE0EA, 0, glow: 0.4f)), (0.72f, new(0xFFBCD2, 0, glow: 0.4f)), (1, new(0xFF94B8, 0, glow: 0.4f))];

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    /// <summary>The upper pieces come first: what they hide then costs nothing.</summary>
    protected override void Draw(Pen pen)
    {
        pen = pen.At(Matrix4x4.CreateScale(1, 1, 1.12f)).At(0, 0.045f, 0); // for one looks at it aslant
        // it shines like a balloon
        pen.At(-1.68f, 0.045f, 1.68f).In(Lace).Ribbon(static angle => 1.64f * new Vector2(MathF.Cos(angle), MathF.Sin(angle)), 1.8f, 3.4f,
            static angle => 0.5f * MathF.Sin(MathF.PI * (angle - 1.8f) / 1.6f), steps: 16);
        foreach (var (layer, (share, paint)) in Beats.Index())
            pen.At(0, 0.036f - 0.008f * layer, 0).In(paint).Patch(angle => share * RimAt(angle), square: 9, around: 96);
        pen.OnBothSides(DrawLace);
    }

    /// <summary>Round scallops along one half of the heart.</summary>
    static void DrawLace(Pen pen)
    {
        const int Along = 6, Around = 9;
        var corner = MathF.Sqrt(2) * Half;
        for (var i = 0; i < Along; i++)
            Scallop(corner * new Vector2((float)i / Along, (float)i / Along - 1));
        for (var i = 0; i <= Around; i++)
        {
            var (sine, cosine) = MathF.SinCos(MathF.PI * ((float)i / Around - 0.25f));
            Scallop(new Vector2(corner / 2) + Half * new Vector2(cosine, sine));
        }

        void Scallop(Vector2 place) => pen.At(place.X, 0, place.Y).In(Lace).Round(0.56f, square: 9, around: 16);
    }

    /// <summary>How far the heart reaches in a direction, in metres.</summary>
    static float RimAt(float angle)
    {
        var (sine, cosine) = MathF.SinCos(angle - MathF.PI / 4);
        return Half * MathF.Max(1 / MathF.Max(MathF.Abs(sine), MathF.Abs(cosine)), 2 * MathF.Max(sine, cosine));
    }
}
