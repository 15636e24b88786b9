using Game.Battlefield.Scenery;

namespace Game.Workshop.Design;

/// <summary>What a map is built on: a green mat with a line for each cell.</summary>
sealed class CuttingMat : Model
{
    const float Cell = CMapCommon.RECT_WIDTH, Margin = 2.4f;

    /// <summary>Metres along its sides, as far as one can build.</summary>
    public const float Length = Cell * CMapCommon.MAX_X_COUNT;

    /// <summary>Its middle, seen from the first cell of a map.</summary>
    public static readonly Vector3 Middle = new((Length - Cell) / 2, -0.04f, (Length - Cell) / 2);

    static readonly Paint Felt = new(0x2E6E58, 0), Thin = new(0x3F8168, 0), Thick = new(0x86BFA4, 0), Edge = new(0xE9C46A, 0);

    protected override Baking Baking => Baking.Mat;

    protected override void Draw(Pen pen)
    {
        pen.At(0, -0.02f, 0).In(Felt).Sheet(Length + 2 * Margin, Length + 2 * Margin, 8);
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(Edge).Box(side * (Length / 2 + Margin * 0.6f), 0, 0, 0.12f, 0.02f, Length + Margin, 0);
            pen.In(Edge).Box(0, 0, side * (Length / 2 + Margin * 0.6f), Length + Margin, 0.02f, 0.12f, 0);
        }
        for (var i = 0; i <= CMapCommon.MAX_X_COUNT; i++)
        {
            var (at, isThick) = (i * Cell - Length / 2, i % 4 == 0);
            pen.In(isThick ? Thick : Thin).Box(at, 0, 0, isThick ? 0.09f : 0.06f, 0.02f, Length, 0);
            pen.In(isThick ? Thick : Thin).Box(0, 0, at, Length, 0.02f, isThick ? 0.09f : 0.06f, 0);
            if (isThick && i > 0)
                pen.At(new(at, 0.01f, -Length / 2 - Margin * 0.32f), turn: new(90, 0, 0)).In(Edge).Write($"{i}", 0.7f, 0.12f);
        }
    }
}
