using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E3;

/// <summary>A slice of toast that lies on the floor, large enough to serve a tank on.</summary>
sealed class ToastMatModel : Model
{
    static readonly Paint Crust = new(0xE07F2A, 0), Crumb = new(0xFFE09A, 0);

    protected override Baking Baking => Baking.Mat;

    protected override void Draw(Pen pen)
    {
        pen.At(0, 0.05f, 0).In(Crust).Patch(static angle => Outline(angle, 0), square: 1.2f, around: 80);
        pen.At(0, 0.065f, 0).In(Crumb).Patch(static angle => Outline(angle, 0.45f), square: 1.2f, around: 80);
    }

    /// <summary>A square loaf that has risen over its tin on both sides.</summary>
    /// <param name="inside">Metres from its edge.</param>
    static float Outline(float angle, float inside)
    {
        const float Half = 3.1f, Lobe = 1.85f;
        var (sine, cosine) = MathF.SinCos(angle);
        var loaf = (Half - inside) * MathF.Pow(MathF.Pow(Math.Abs(cosine), 7) + MathF.Pow(Math.Abs(sine), 7), -1 / 7f);
        var centre = new Vector2(1.75f, 1.75f);
        var along = Math.Abs(cosine) * centre.X + sine * centre.Y;
        var left = (Lobe - inside) * (Lobe - inside) - centre.LengthSquared() + along * along;
        return left > 0 ? Math.Max(loaf, along + MathF.Sqrt(left)) : loaf;
    }
}
