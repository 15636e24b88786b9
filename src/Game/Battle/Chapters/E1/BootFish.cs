using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>The pool is its own, and the boot that of the <see cref="BathingGnome"/>: so it spits water into his face. See <see cref="Squirt"/>.</summary>
[Resource("Props/BootFish")]
sealed class BootFish : Belonging<BootFishModel>
{
    static readonly Clip Waving = new Clip("waving") { IsEndless = true }
        .Turn(BootFishModel.Fin, [(0, default), (0.5f, new(0, 0, 14)), (1, default)]);

    protected override Vector3 Size => new(6, 3, 4);
    protected override Clip Habit => Waving;
}
