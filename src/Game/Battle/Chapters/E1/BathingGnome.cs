using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>He bathes in a pool of which he has moved the owner into his boot, and gets wet: see <see cref="BootFish"/>.</summary>
[Resource("Props/BathingGnome")]
sealed class BathingGnome : Belonging<BathingGnomeModel>
{
    static readonly Clip Waving = new Clip("waving") { IsEndless = true }
        .Turn(BathingGnomeModel.WavingArm, [(0, default), (0.4f, new(0, 0, -15)), (0.8f, default)]);

    protected override Vector3 Size => new(7, 4, 7);
    protected override Clip Habit => Waving;
}
