using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E1;

/// <summary>A shield of cloth, and on it what he fights for.</summary>
sealed class BiscuitArmsModel : Model
{
    /// <summary>Half as wide as the shield is, how broad its hem is, and from one cloth to the next, in metres.</summary>
    const float Half = 3, Hem = 0.32f, Layer = 0.015f;

    const float Biscuit = 1.9f;

    static readonly Paint Gold = new(0xFFC62E, 0, glow: 0.2f), Blue = new(0x2878F0, 0, glow: 0.14f), Sky = new(0x62B4FF, 0, glow: 0.16f);

    protected override Baking Baking => Baking.Mat;

    protected override void Draw(Pen pen)
    {
        pen = pen.At(0, 0.1f, 0);
        pen.In(Gold).Patch(static angle => Half * Outline(angle), square: 3, around: 96);
        pen.At(0, Layer, 0).In(Blue).Patch(static angle => (Half - Hem) * Outline(angle), square: 3, around: 96);
        foreach (var quarter in new[] { 0, 180 })
            pen.At(new(0, 2 * Layer, 0), turn: new(0, quarter, 0)).In(Sky).Patch(angle => (Half - Hem) * Outline(angle + float.DegreesToRadians(quarter)), share: 0.25f, square: 3, around: 96);
        var biscuit = pen.At(0, 3 * Layer, -0.35f);
        biscuit.In(Biscuits.Crust).Patch(static angle => Biscuit * Biscuits.Rim(angle) + 0.13f, square: 3, around: 96);
        biscuit.At(0, Layer, 0).In(Biscuits.Dough).Patch(static angle => Biscuit * Biscuits.Rim(angle), square: 3, around: 96);
        foreach (var chip in Biscuits.Chips)
            biscuit.At(Biscuit * chip.X, 2 * Layer, Biscuit * chip.Y).In(Biscuits.Chocolate).Round(0.28f, square: 3, around: 20);
    }

    /// <summary>That of a knight's shield, as a share of half its width: nearly straight above, and round towards the point below.</summary>
    static float Outline(float angle)
    {
        const float Belly = 0.5f;
        var (sine, cosine) = MathF.SinCos(angle);
        return sine > 0
            ? MathF.Pow(MathF.Pow(MathF.Abs(cosine), 8) + MathF.Pow(sine, 8), -1 / 8f)
            : MathF.Sqrt(Belly * Belly * cosine * cosine + 1 + 2 * Belly) - Belly * MathF.Abs(cosine);
    }
}
