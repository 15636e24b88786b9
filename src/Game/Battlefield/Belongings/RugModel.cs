/*
 * Lays eight rings around each other and stretches them to an oval, which reaches 8 * 0.62 * 1.5 =
 * 7.4 m from its middle to either end.
 */
namespace Game.Battlefield.Belongings;

/// <summary>An oval, fifteen metres long.</summary>
sealed class RugModel : Model
{
    const int Rings = 8;
    const float Wide = 0.62f;

    static readonly uint[] Rags = [0x1F8F96, 0x2FA9A8, 0x1F8F96, 0xF2CF7A];

    protected override Baking Baking => Baking.Scenery with { Rays = 8 };

    protected override void Draw(Pen pen)
    {
        var oval = pen.At(Matrix4x4.CreateScale(1.5f, 1, 1));
        for (var i = 0; i < Rings; i++)
        {
            // A copy, for a lambda shares the loop's own i and would see it change if it ran
            // later.
            var (inside, ring) = (i * Wide, i);
            // Colours count from the rim inwards. The shade changes in steps of 1 / (9 * (ring +
            // 1)) radians, so that patches are about 0.07 m long at the outer edge of any ring,
            // before the stretch.
            oval.In(new Paint(Rags[(Rings - i) % Rags.Length], 0)).Shaded((at, rag) => rag * (0.86f + 0.2f * Noise.Pick((int)MathF.Floor(9 * (ring + 1) * MathF.Atan2(at.Z, at.X)), ring)))
                .Lathe(24 + 8 * i, (inside + Wide, 0.012f), (inside + Wide * 0.5f, 0.035f), (inside, 0.016f));
        }
    }
}
