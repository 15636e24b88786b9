using Game.Battle.Levels;

namespace Game.Battle.Chapters.E7;

/// <summary>The back and the nose of a mouse: what is below them is as red as a tank. It is worn with the mask of a mouse.</summary>
sealed class FurModel : Model
{
    static readonly Paint Nose = new(0xF07E8A, 0.45f);

    protected override void Draw(Pen pen)
    {
        pen.In(MouseModel.Fur).Bolster(16, (new(0, 0.6f, -0.1f), 0.56f), (new(0, 0.6f, 0.55f), 0.48f), (new(0, 0.56f, 1), 0.3f));
        pen.In(Nose).Ball(new(0, 0.68f, 1.3f), 0.17f, segments: 12);
    }
}
