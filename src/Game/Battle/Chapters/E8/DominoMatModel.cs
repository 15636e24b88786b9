using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E8;

/// <summary>A round mat in one colour. Great dominoes are sewn on it, laid end to end as in a game, and tanks drive over them.</summary>
sealed class DominoMatModel : Model
{
    const float Radius = 19, Hem = 0.5f, Square = 3;

    /// <summary>How many times as large as a real one they are.</summary>
    const float Scale = 2.3f;

    static readonly Paint Seam = new(0xFFF3D6, 0), Felt = new(0x6CDCC8, 0, glow: 0.1f), Shade = new(0x3EA898, 0), Edge = new(0xE2B884, 0, glow: 0.1f), Ivory = new(0xFFF6E2, 0, glow: 0.25f);

    /// <summary>Where the foot of each lies, in metres from the middle, its turn in degrees, and its numbers.</summary>
    static readonly (Vector3 Foot, float Turn, int Upper, int Lower)[] Stones = [(new(-13.2f, 0, -2.9f), 84, 5, 3), (new(-6.2f, 0, -4.1f), -6, 6, 5)];

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen.At(0, 0.02f, 0).In(Seam).Lathe(84, (Radius, 0), (Radius - 2 * Hem, 0));
        pen.At(0, 0.03f, 0).In(Felt).Patch(static _ => Radius - Hem, square: Square, around: 84);
        foreach (var (foot, turn, upper, lower) in Stones)
        {
            DrawOutline(new(0.25f, 0.04f, -0.5f), Shade);
            DrawOutline(new(0, 0.05f, -0.28f), Edge); // as if it were thick
            DrawOutline(new(0, 0.06f, 0), Ivory);
            DominoModel.DrawFace(pen.At(foot + new Vector3(0, 0.07f, 0), turn: new(0, turn, 0), scale: Scale).At(default, turn: new(90, 0, 0)), upper, lower, segments: 24);

            void DrawOutline(Vector3 aside, Paint paint) =>
                pen.At(foot + aside, turn: new(0, turn, 0), scale: Scale).At(0, 0, DominoModel.Height / 2).In(paint).Patch(RimAt, square: Square, around: 96);
        }
    }

    /// <summary>How far a stone with round corners reaches from its middle in a direction.</summary>
    static float RimAt(float angle)
    {
        const float Corners = 9;
        var (sine, cosine) = MathF.SinCos(angle);
        return MathF.Pow(MathF.Pow(MathF.Abs(cosine) * 2 / DominoModel.Width, Corners) + MathF.Pow(MathF.Abs(sine) * 2 / DominoModel.Height, Corners), -1 / Corners);
    }
}
