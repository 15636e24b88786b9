namespace Game.Workshop.Design;

/// <summary>What a map is built on: a green mat with a line for each cell, on a workbench.</summary>
sealed class CuttingMat : Model
{
    const float Cell = CMapCommon.RECT_WIDTH, Length = Cell * CMapCommon.MAX_X_COUNT, Margin = 2;

    /// <summary>Its middle, seen from the first cell of a map.</summary>
    public static readonly Vector3 Middle = new((Length - Cell) / 2, -0.04f, (Length - Cell) / 2);

    static readonly Paint Felt = new(0x2F6B57, 0), Thin = new(0x4F8F78, 0), Thick = new(0xA9D6C0, 0), Bench = new(0x8A5A36, 0.05f);

    protected override Baking Baking => Baking.Scenery;

    protected override void Draw(Pen pen)
    {
        pen.In(Felt).Box(0, -0.1f, 0, Length + 2 * Margin, 0.2f, Length + 2 * Margin);
        for (var i = 0; i <= CMapCommon.MAX_X_COUNT; i++)
        {
            var (at, isThick) = (i * Cell - Length / 2, i % 4 == 0);
            pen.In(isThick ? Thick : Thin).Box(at, 0.012f, 0, isThick ? 0.1f : 0.06f, 0.02f, Length);
            pen.In(isThick ? Thick : Thin).Box(0, 0.012f, at, Length, 0.02f, isThick ? 0.1f : 0.06f);
        }
        pen.In(Bench).Box(0, -1.2f, 0, 130, 2, 110);
    }
}
