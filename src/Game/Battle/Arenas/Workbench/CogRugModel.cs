using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Workbench;

/// <summary>A rug like a great cog, on which the tin robot sits. One drives over it.</summary>
sealed class CogRugModel : Model
{
    const int Teeth = 12;

    /// <summary>From its middle to half of its teeth, how far those stand out, and how broad its hem is, in metres.</summary>
    const float Radius = 5.5f, Tooth = 0.42f, Hem = 0.3f;

    static readonly Paint Cream = new(0xFFF6DC, 0, glow: 0.25f), Mint = new(0x1FB7AE, 0, glow: 0.2f);

    protected override Baking Baking => Baking.Mat;

    protected override void Draw(Pen pen)
    {
        DrawCog(pen.At(0, 0.012f, 0).In(Cream), Radius);
        DrawCog(pen.At(0, 0.02f, 0).In(Mint), Radius - Hem);
    }

    static void DrawCog(Pen pen, float radius) =>
        pen.Patch(angle => radius + Tooth * Math.Clamp(2.5f * MathF.Sin(Teeth * angle), -1, 1), square: 1.2f, around: 16 * Teeth);
}
