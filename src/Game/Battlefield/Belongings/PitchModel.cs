namespace Game.Battlefield.Belongings;

/// <summary>A circle of twelve metres, cut by a line from one side of the lawn to the other. An arrow leads to the goal.</summary>
sealed class PitchModel : Model
{
    const float Radius = 6, Line = 0.34f, Height = 0.03f;

    static readonly Paint Chalk = new(0xFBF8EC, 0);

    protected override Baking Baking => Baking.Mat;

    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0, Height, 0), turn: new(0, -19, 0)).In(Chalk);
        pen.Lathe(72, (Radius + Line / 2, 0), (Radius - Line / 2, 0));
        pen.Box(0, 0, 0, Line, 0.01f, 40, 0);
        for (var x = Radius + 1.2f; x < 9; x += 2)
            pen.Box(-x, 0, 0, 1.2f, 0.01f, Line, 0);
        foreach (var side in new[] { -1, 1 })
            pen.At(new(-10.2f, 0, side * 0.6f), turn: new(0, -side * 45, 0)).Box(0, 0, 0, 2, 0.01f, Line, 0);
    }
}
