/*
 * Draws a flat rug as sheets one above the other, cream, green and cream again, 0.015 apart so
 * that none lies in the plane of another. Draw lays the two grounds and then sends DrawFlake
 * around the wreath.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E1;

/// <summary>Round and knitted, with a wreath of snowflakes and a scalloped edge.</summary>
sealed class SnowflakeRugModel : Model
{
    const float Radius = 5.9f;
    const int Flakes = 12;

    static readonly Paint Wool = new(0x168A62, 0, glow: 0.1f), Cream = new(0xFFF3D6, 0, glow: 0.15f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        // The absolute sine makes two scallops for each of the 12 flakes, 24 in all, with 144 / 24
        // = 6 points for each.
        pen.At(0, 0.1f, 0).In(Cream).Patch(static angle => Radius + 0.28f * MathF.Abs(MathF.Sin(angle * Flakes)), square: 3, around: 144);
        pen.At(0, 0.115f, 0).In(Wool).Round(Radius - 0.15f, square: 3, around: 64);
        for (var i = 0; i < Flakes; i++)
            DrawFlake(pen.At(new(0, 0.13f, 0), turn: new(0, 360f * i / Flakes, 0)).At(0, 0, Radius - 1.15f).In(Cream), i % 2 == 0 ? 0.8f : 0.45f);
    }

    static void DrawFlake(Pen pen, float radius)
    {
        for (var i = 0; i < 6; i++)
        {
            // The inner turn lays the line's upright plane flat, so its y runs outward along the
            // rug.
            var ray = pen.At(default, turn: new(0, 60 * i, 0), scale: radius).At(default, turn: new(90, 0, 0));
            ray.Line(0.2f, default, new(0, 1));
            ray.Line(0.16f, new(-0.3f, 0.9f), new(0, 0.55f), new(0.3f, 0.9f));
        }
    }
}
