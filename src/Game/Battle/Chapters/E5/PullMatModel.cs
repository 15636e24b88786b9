namespace Game.Battle.Chapters.E5;

/// <summary>Ring after ring, as a magnet pulls: one sees from afar who is in the middle. One drives over it.</summary>
sealed class PullMatModel : Model
{
    static readonly Paint Cream = new(0xFFF0CE, 0, glow: 0.25f), Red = new(0xF0574A, 0, glow: 0.2f);

    protected override Baking Baking => Baking.Scenery with { Rays = 8 };

    protected override void Draw(Pen pen)
    {
        foreach (var (paint, inside, outside) in new[] { (Cream, 0, 3.4f), (Red, 3.4f, 4.6f), (Cream, 4.6f, 5.6f), (Red, 5.6f, 6.2f) })
            pen.In(paint).Lathe(72, (outside, 0.012f), (outside - 0.03f, 0.03f), (inside, 0.03f));
    }
}
