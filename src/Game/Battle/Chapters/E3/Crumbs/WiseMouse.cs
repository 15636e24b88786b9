/*
 * Makes a prop of the frightened mouse, whose clip shakes the head piece with the paws on it.
 */
using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E3;

/// <summary>It has seen where the <see cref="GreedyMouse"/> sits, and expects a bang.</summary>
[Resource("Props/WiseMouse")]
sealed class WiseMouse : Belonging<WiseMouseModel>
{
    protected override Vector3 Size => new(4, 2.6f, 3.4f);
    protected override SceneObject[] BlindSpots => [BlindSpot.Build(at: new(-2.5f, 3.2f), size: new(3.5f, 2))];

    /// <summary>
    /// The second default key holds the head still from 0.5 to 2; without it the shaking would go
    /// on without a pause.
    /// </summary>
    protected override Clip Habit { get; } = new Clip("trembling") { IsEndless = true }
        .Turn(WiseMouseModel.Head, [(0, default), (0.1f, new(0, 0, 1.5f)), (0.2f, new(0, 0, -1.5f)), (0.3f, new(0, 0, 1.5f)), (0.4f, new(0, 0, -1.5f)), (0.5f, default), (2, default)]);
}
