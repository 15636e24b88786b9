using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E1;

/// <summary>A rug like the biscuit of the <see cref="HamsterKnight"/>: he has bitten into this one, too. One drives over it.</summary>
sealed class BiscuitRugModel : Model
{
    /// <summary>Metres: how large it is, how broad its crust and the hem around that are, and from one cloth to the next.</summary>
    const float Radius = 5.1f, Crust = 0.35f, Hem = 0.2f, Layer = 0.015f;

    static readonly Paint White = new(0xFFFAEE, 0, glow: 0.2f);

    protected override Baking Baking => Baking.Mat;

    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0, 0.1f, 0), turn: new(0, 26, 0));
        DrawCloth(pen.In(White), Crust + Hem);
        DrawCloth(pen.At(0, Layer, 0).In(Biscuits.Crust), Crust);
        DrawCloth(pen.At(0, 2 * Layer, 0).In(Biscuits.Dough), 0);
        foreach (var chip in Biscuits.Chips[1..]) // where the player begins, there is none
            pen.At(Radius * chip.X, 3 * Layer, Radius * chip.Y).In(Biscuits.Chocolate).Round(0.5f, square: 3);
    }

    /// <param name="more">How far it reaches beyond the dough, in metres.</param>
    static void DrawCloth(Pen pen, float more)
    {
        const int Rings = 6; // fine enough for the shadows on it
        pen.Lathe(84, (angle, _) => Biscuits.Rim(angle) + more / Radius, [.. from ring in Enumerable.Range(0, Rings + 1) select (Radius * (1 - (float)ring / Rings), 0f)]);
    }
}
