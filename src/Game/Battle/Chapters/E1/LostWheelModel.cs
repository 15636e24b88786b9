namespace Game.Battle.Chapters.E1;

/// <summary>It lies beside a heap of carrots, each as long as two tanks.</summary>
sealed class LostWheelModel : Model
{
    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.5f, Zenith = 0.05f };

    protected override void Draw(Pen pen)
    {
        pen.At(new(2, 0.75f, -0.3f), turn: new(-14, 15, 0)).CartWheel(2);
        var heap = pen.At(new(-2.4f, 0, 1.5f), scale: 1.05f);
        heap.Along(new(-1.1f, 0.62f, 0.1f), new(-0.25f, -0.05f, -1)).Carrot();
        heap.Along(new(1.1f, 0.62f, 0), new(0.1f, -0.05f, -1)).Carrot();
        heap.Along(new(0.6f, 1.6f, -0.5f), new(-0.1f, -0.1f, -1)).Carrot();
    }
}
