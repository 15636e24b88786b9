using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>He wants to get across the river, too, and waves. His <see cref="GnomeBoots"/> have stayed behind.</summary>
[Resource("Props/BathingGnome")]
sealed class BathingGnome : Belonging<BathingGnomeModel>
{
    static readonly Clip Waving = new Clip("waving") { IsEndless = true }
        .Turn(BathingGnomeModel.WavingArm, [(0, default), (0.4f, new(0, 0, -15)), (0.8f, default)]);

    protected override Vector3 Size => new(5, 4, 5);
    protected override Clip Habit => Waving;
}
