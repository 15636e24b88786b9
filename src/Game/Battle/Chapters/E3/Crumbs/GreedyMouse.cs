/*
 * Makes a prop of the mouse in its trap: the model's board gives the room it takes up, and the
 * clip moves the model's pieces by their names.
 */
using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E3;

/// <summary>Everybody sees what is about to happen to it, but for itself.</summary>
[Resource("Props/GreedyMouse")]
sealed class GreedyMouse : Belonging<GreedyMouseModel>
{
    protected override Vector3 Size => new(GreedyMouseModel.Board.X, 4, GreedyMouseModel.Board.Y);
    protected override SceneObject[] BlindSpots => [BlindSpot.Build(at: new(3.1f, 7.6f), size: new(6.5f, 4))];

    /// <summary>
    /// Both tracks begin and end unturned, at 0 and 2.6, so the loop closes without a jerk.
    /// </summary>
    protected override Clip Habit { get; } = new Clip("hungry") { IsEndless = true }
        .Turn(GreedyMouseModel.Bar, [(0, default), (1.2f, new(3, 0, 0)), (1.3f, new(0, 0, 1)), (1.4f, new(3, 0, -1)), (1.5f, new(1, 0, 0)), (2.6f, default)])
        .Turn(GreedyMouseModel.Arm, [(0, default), (0.5f, new(14, 0, 0)), (1, default), (1.5f, new(14, 0, 0)), (2.6f, default)]);
}
