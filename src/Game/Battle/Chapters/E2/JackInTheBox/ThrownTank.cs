/*
 * Gives the thrown tank its size and an endless clip, which moves the model's one named piece.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E2;

/// <summary>What Jack has just thrown.</summary>
[Resource("Props/ThrownTank")]
sealed class ThrownTank : Belonging<ThrownTankModel>
{
    /// <summary>
    /// Both tracks end at 2.6 as they began, so the loop doesn't jump.
    /// </summary>
    static readonly Clip Flying = new Clip("flying") { IsEndless = true }
        .Turn(ThrownTankModel.Flight, [(0, new(0, 0, -4)), (1.3f, new(0, 0, 4)), (2.6f, new(0, 0, -4))])
        .Move(ThrownTankModel.Flight, [(0, default), (0.65f, new(0, 0.3f, 0)), (1.3f, default), (1.95f, new(0, 0.3f, 0)), (2.6f, default)]);

    protected override Vector3 Size => new(8, 4, 5.6f);
    protected override Clip Habit => Flying;
}
