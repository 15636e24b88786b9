/*
 * Gives the panda its size, two blind spots and an endless swing of the arm as its habit.
 */
using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E5;

/// <summary>A painter who has only one colour, and only friends. He swings his brush.</summary>
[Resource("Props/PainterPanda")]
sealed class PainterPanda : Belonging<PainterPandaModel>
{
    /// <summary>
    /// Two swings of 1.2 seconds, then a rest from 2.4 to 4. First and last key are equal, so the
    /// loop does not jump.
    /// </summary>
    static readonly Clip Painting = new Clip("painting") { IsEndless = true }
        .Turn("arm", [(0, new(0, 0, -5)), (0.6f, new(0, 0, 7)), (1.2f, new(0, 0, -5)), (1.8f, new(0, 0, 7)), (2.4f, new(0, 0, -5)), (4, new(0, 0, -5))]);

    protected override Vector3 Size => PainterPandaModel.Size;
    protected override SceneObject[] BlindSpots => [BlindSpot.Build(at: new(-2.4f, 5.9f), size: new(7, 4)), BlindSpot.Build(at: new(0.9f, 9.2f), size: new(1.5f, 2.5f))];
    protected override Clip Habit => Painting;
}
