namespace Game.Garage.Days.Train;

/// <summary>A flat wagon of the toy train, with low sides, and a hook at each end.</summary>
sealed class WagonModel(uint paint) : Model
{
    static readonly Paint Wood = new(0xC98F56, 0.08f), Dark = new(0x2A2E45, 0.2f), Brass = new(0xF0B04A, 0.55f);

    protected override void Draw(Pen pen)
    {
        Wheels.Draw(pen, new(0xFFF1D6, 0.25f), -0.28f, 0.28f);
        pen.In(Dark).Box(0, 0.19f, 0, 0.3f, 0.05f, 1.02f, 0.015f);
        pen.In(Wood).Box(0, 0.25f, 0, 0.46f, 0.08f, 0.88f, 0.025f);
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(paint, 0.3f).Box(side * 0.235f, 0.3f, 0, 0.04f, 0.13f, 0.9f, 0.015f);
            pen.In(paint, 0.3f).Box(0, 0.3f, side * 0.44f, 0.46f, 0.13f, 0.04f, 0.015f);
            pen.In(Brass).Ball(new(0, 0.19f, side * 0.53f), 0.035f);
        }
    }
}
