using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E3;

/// <summary>Whose kitchen this is: no tin is safe from its tail. It cheers, and is ready for the next one.</summary>
[Resource("Props/ToyScorpion")]
sealed class ToyScorpion : Belonging<ToyScorpionModel>
{
    static readonly Clip Cheering = new Clip("cheering") { IsEndless = true }
        .Turn(ToyScorpionModel.Tail, [(0, default), (1.6f, new(0, 0, -5)), (1.8f, new(0, 0, 6)), (2.6f, default), (4, default)])
        .Turn(ToyScorpionModel.RightArm, [(0, default), (0.5f, new(0, 0, 9)), (1, default), (1.5f, new(0, 0, 9)), (2, default), (4, default)])
        .Turn(ToyScorpionModel.LeftArm, [(0, default), (0.5f, new(0, 0, -9)), (1, default), (1.5f, new(0, 0, -9)), (2, default), (4, default)]);

    protected override Vector3 Size => ToyScorpionModel.Size;
    protected override Clip Habit => Cheering;
}
