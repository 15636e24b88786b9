using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E1;

/// <summary>What somebody whispers, in a balloon as in a comic that lies on the snow. Its tip points to the right, at whoever says it.</summary>
sealed class HushModel : Model
{
    /// <summary>Half its length and half its breadth, and its edge, in metres.</summary>
    const float Long = 5.6f, Broad = 3.5f, Edge = 0.4f;

    static readonly Vector3[] Tip = [new(4.8f, 0, -0.6f), new(8.8f, 0, 3.3f), new(3.6f, 0, 2.4f)];

    static readonly Paint Ink = new(0x24408C, 0), Yellow = new(0xFFE25A, 0, glow: 0.25f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        foreach (var (layer, paint) in new[] { Ink, Yellow }.Index())
        {
            var sheet = pen.At(0, 0.1f + 0.015f * layer, 0).In(paint);
            sheet.Patch(angle => RadiusAt(angle) - Edge * layer, square: 3, around: 64);
            int[] tip = [.. from corner in Tip select sheet.Corner(Vector3.Lerp(corner, new(5.4f, 0, 1.9f), 0.22f * layer), Vector3.UnitY)];
            sheet.Triangle(tip[0], tip[1], tip[2]);
        }
        var words = pen.At(new(-0.7f, 0.13f, 0), turn: new(90, 0, 0)).In(Ink);
        words.Write("SHH", height: 2.6f, stroke: 0.62f, care: 0.75f);
        words.At(4.5f, 0, 0).Line(0.65f, new(0.2f, 1.4f), new(0, -0.3f));
        words.At(4.5f, 0, 0).Line(0.7f, new(-0.05f, -1.25f), new(0, -1.25f));
    }

    /// <summary>An oval with fuller corners.</summary>
    static float RadiusAt(float angle)
    {
        const float Fullness = 2.6f;
        var (sine, cosine) = MathF.SinCos(angle);
        return MathF.Pow(MathF.Pow(MathF.Abs(cosine) / Long, Fullness) + MathF.Pow(MathF.Abs(sine) / Broad, Fullness), -1 / Fullness);
    }
}
