using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E2;

/// <summary>Whoever Jack throws must come down somewhere: his friend has the glove ready, and has put on a pot in case he misses.</summary>
[Resource("Props/TankCatcher")]
sealed class TankCatcher : Belonging<TankCatcherModel>
{
    static readonly Clip Aiming = new Clip("aiming") { IsEndless = true }
        .Turn(TankCatcherModel.Glove, [(0, default), (0.35f, new(0, 0, 7)), (0.8f, new(0, 0, -5)), (1.2f, default), (2.6f, default)]);

    protected override Vector3 Size => TankCatcherModel.Size;
    protected override SceneObject[] BlindSpots => [BlindSpot.Build(at: new(3.4f, 4.3f), size: new(4.5f, 1.7f))];
    protected override Clip Habit => Aiming;
}
