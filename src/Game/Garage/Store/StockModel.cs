namespace Game.Garage.Store;

/// <summary>A shelf with what is sold elsewhere in the house. Its front is at z = 0, and looks back.</summary>
sealed class StockModel : Model
{
    const float Width = 4.9f, Depth = 0.5f, Step = 0.83f;

    protected override Baking Baking => WareModel.Light;

    protected override void Draw(Pen pen)
    {
        pen.In(0xC98A4C, 0.05f).Box(0, -0.05f, Depth / 2, Width, 0.1f, Depth, 0.02f);
        for (var i = 0; i < WareModel.Count; i++)
            WareModel.Draw(pen.At(new(i * Step - 2.1f, 0, 0.26f), turn: new(0, i % 2 * (7.5f - 2.5f * i), 0)), i);
    }
}
