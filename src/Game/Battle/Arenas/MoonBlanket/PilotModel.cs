/*
 * Builds a head from a flattened ball, a mirrored pair of eyes and a tube for the mouth.
 */
namespace Game.Battle.Arenas.MoonBlanket;

/// <summary>The head of somebody from the moon, two metres wide. It looks ahead, and is pleased.</summary>
sealed class PilotModel : Model
{
    static readonly Paint Green = new(0x86DC4A, 0.3f, glow: 0.12f), White = new(0xFFFFFF, 0.4f, glow: 0.3f), Black = new(0x1E2028, 0.5f);

    protected override Baking Baking => Baking.Flying;

    protected override void Draw(Pen pen)
    {
        // Seventeen points from -90 to 90 degrees make a half circle, which is spun into a ball of
        // radius 1 before the scale applies.
        pen.In(Green).At(Matrix4x4.CreateScale(1.28f, 1.16f, 0.95f)).Lathe(40, [.. from i in Enumerable.Range(0, 17) let way = MathF.SinCos((i / 16f - 0.5f) * MathF.PI) select (way.Cos, way.Sin)]);
        pen.OnBothSides(static half =>
        {
            half.In(White).Ball(new(0.5f, 0.3f, 0.78f), 0.5f, segments: 26);
            half.In(Black).Ball(new(0.45f, 0.3f, 1.1f), 0.27f, segments: 22);
        });
        // Here i runs from -4 to 4: the middle lies lowest, at -0.54, and the ends at about -0.31.
        pen.In(Black).Tube(0.09f, [.. from i in Enumerable.Range(-4, 9) let way = MathF.SinCos(i * 0.27f) select new Vector3(0.55f * way.Sin, -0.1f - 0.44f * way.Cos, 0.92f - 0.06f * MathF.Abs(i) / 4)]);
    }
}
