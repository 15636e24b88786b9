using Game.Battlefield.Scenery;

namespace Game.Workshop.Online.Landmarks;

/// <summary>A square with round corners, in one calm colour.</summary>
sealed class HemmedRugModel : Model
{
    /// <summary>Metres from its middle to its sides, and how broad its hem is.</summary>
    const float Reach = 6.4f, Hem = 0.5f;

    static readonly Paint Violet = new(0x6848B0, 0), Cream = new(0xFFF0CC, 0);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen.At(0, 0.045f, 0).In(Violet).Patch(static angle => Outline(angle, Reach - Hem), square: Reach);
        pen.At(0, 0.03f, 0).In(Cream).Patch(static angle => Outline(angle, Reach), square: Reach);
    }

    static float Outline(float angle, float reach)
    {
        const float Squareness = 6; // 2 would be a circle
        var (sine, cosine) = MathF.SinCos(angle);
        return reach / MathF.Pow(MathF.Pow(MathF.Abs(sine), Squareness) + MathF.Pow(MathF.Abs(cosine), Squareness), 1 / Squareness);
    }
}
