using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E6;

/// <summary>The wet prints of somebody who has come out of the tub, from the right to the pen.</summary>
sealed class PawPrintsModel : Model
{
    /// <summary>Where they begin, and what they bend towards on the way.</summary>
    static readonly Vector3 From = new(19.5f, 0, -9.6f), Bend = new(8, 0, -9.5f);

    /// <summary>How far each is from the middle of the way, in metres.</summary>
    const float Aside = 0.6f;

    const int Steps = 13;

    static readonly Paint Water = new(0x3487CC, 0.1f, glow: 0.06f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        for (var i = 0; i < Steps; i++)
        {
            var left = i / (Steps - 1f); // of the way
            var ahead = Vector3.Normalize(Vector3.Lerp(-Bend, Bend - From, left));
            var side = new Vector3(ahead.Z, 0, -ahead.X) * (i % 2 == 0 ? Aside : -Aside);
            DrawPrint(pen.At(left * left * From + 2 * left * (1 - left) * Bend + side, turn: new(0, float.RadiansToDegrees(MathF.Atan2(ahead.X, ahead.Z)), 0)).In(Water));
        }
    }

    /// <param name="pen">In the middle of it, with z towards its toes.</param>
    static void DrawPrint(Pen pen)
    {
        pen.At(0, 0.02f, -0.15f).Patch(static angle => 0.5f - 0.1f * MathF.Sin(angle), square: 9, around: 18);
        foreach (var (aside, ahead) in new[] { (-0.56f, 0.3f), (-0.2f, 0.62f), (0.2f, 0.62f), (0.56f, 0.3f) })
            pen.At(aside, 0.02f, ahead).Patch(static _ => 0.19f, square: 9, around: 12);
    }
}
