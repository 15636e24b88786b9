/*
 * Places the gnawed chair as a prop, with its size, a blind spot and an endless habit that turns
 * two pieces of GnawedChairModel by their names.
 */
using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E1;

/// <summary>On it sits the garden gnome who watches over the river. See <see cref="Beaver"/>.</summary>
[Resource("Props/GnawedChair")]
sealed class GnawedChair : Belonging<GnawedChairModel>
{
    /// <summary>
    /// Both tracks start and end at rest and last 1.8, so the loop closes without a jump; meanwhile
    /// the arm waves three times.
    /// </summary>
    static readonly Clip Wobbling = new Clip("wobbling") { IsEndless = true }
        .Turn(GnawedChairModel.Chair, [(0, default), (0.5f, new(0, 0, 2.5f)), (0.9f, new(0, 0, 0.5f)), (1.3f, new(0, 0, 3)), (1.8f, default)])
        .Turn(GnawedChairModel.WavingArm, [(0, default), (0.3f, new(0, 0, -16)), (0.6f, default), (0.9f, new(0, 0, -16)), (1.2f, default), (1.5f, new(0, 0, -16)), (1.8f, default)]);

    protected override Vector3 Size => new(6, 4, 5);
    protected override SceneObject[] BlindSpots => [BlindSpot.Build(at: new(3.4f, 7.5f), size: new(5.2f, 8))];
    protected override Clip Habit => Wobbling;
}
