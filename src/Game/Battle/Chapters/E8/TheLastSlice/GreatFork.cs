using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E8;

/// <summary>Whoever holds it can't wait: it pokes at what it is for.</summary>
[Resource("Props/GreatFork")]
sealed class GreatFork : Belonging<GreatForkModel>
{
    static readonly Clip Poking = new Clip("poking") { IsEndless = true }
        .Move(GreatForkModel.Fork, [(0, default), (0.2f, new(0.5f, 0, 0)), (0.5f, default), (0.7f, new(0.5f, 0, 0)), (1.1f, default), (3, default)]);

    protected override Vector3 Size => GreatForkModel.Size;
    protected override Clip Habit => Poking;
    protected override bool IsAlive => false;
}
