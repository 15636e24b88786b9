/*
 * Builds a ball, a tilted ring around it, and a face whose parts get their depth from On, which
 * puts them on the ball's surface.
 */
namespace Game.Battle.Arenas.MoonBlanket;

/// <summary>A stuffed planet with a ring. It smiles ahead.</summary>
sealed class PlanetModel : Model
{
    /// <summary>
    /// A place given to On must lie within this distance of the middle, or the root is NaN. For
    /// (0.5, 0.45) the depth is about 1.28.
    /// </summary>
    const float Radius = 1.45f;

    static readonly Paint Plush = new(0xFFA04A, 0.1f, glow: 0.58f), Ring = new(0xFFD04A, 0.3f, glow: 0.65f), Blush = new(0xF2705E, 0), Black = new(0x20242C, 0.4f);

    protected override Baking Baking => Baking.Flying;

    protected override void Draw(Pen pen)
    {
        pen.In(Plush).Lathe(44, [.. from i in Enumerable.Range(0, 21) let way = MathF.SinCos((i / 20f - 0.5f) * MathF.PI) select (Radius * way.Cos, Radius * way.Sin)]);
        // The outline ends where it begins, which closes the ring. Its inner 1.75 leaves a gap of
        // 0.3 around the ball.
        pen.At(default, turn: new(48, 0, 34)).In(Ring).Lathe(48, (1.75f, 0), (1.8f, -0.08f), (2.35f, -0.08f), (2.4f, 0), (2.35f, 0.08f), (1.8f, 0.08f), (1.75f, 0));
        pen.OnBothSides(static half =>
        {
            half.In(Black).Ball(On(0.5f, 0.45f), 0.2f);
            half.In(Blush).Blob(On(0.85f, 0.08f), new(0.24f, 0.2f, 0.12f), dents: 0);
        });
        pen.In(Black).Tube(0.08f, [.. from i in Enumerable.Range(-4, 9) let way = MathF.SinCos(i * 0.27f) select On(0.38f * way.Sin, 0.46f - 0.34f * way.Cos)]);
    }

    /// <summary>A place on its face.</summary>
    static Vector3 On(float x, float y) => new(x, y, MathF.Sqrt(Radius * Radius - x * x - y * y));
}
