using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>The <see cref="StrandedDonkey"/> lets it swing before the nose of whoever begins. Tanks pass below it.</summary>
[Resource("Props/DangledCarrot")]
sealed class DangledCarrot : Belonging<DangledCarrotModel>
{
    static readonly Clip Swinging = new Clip("swinging") { IsEndless = true }
        .Turn(DangledCarrotModel.Line, [(0, new(0, 0, -6)), (1.2f, new(0, 0, 6)), (2.4f, new(0, 0, -6))]);

    protected override Clip Habit => Swinging;
    protected override bool IsAlive => false;
}
