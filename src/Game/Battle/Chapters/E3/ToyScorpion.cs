using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E3;

/// <summary>Whose kitchen this is: he shows how one strikes over a wall.</summary>
[Resource("Props/ToyScorpion")]
sealed class ToyScorpion : Belonging<ToyScorpionModel>
{
    static readonly Clip Striking = new Clip("striking") { IsEndless = true }
        .Turn("tail", [(0, default), (1.4f, new(0, 0, -5)), (1.7f, new(0, 0, 7)), (2.2f, default), (4, default)])
        .Turn("right arm", [(0, default), (1, new(0, 0, 6)), (2, default), (4, default)])
        .Turn("left arm", [(0, default), (2, default), (3, new(0, 0, -6)), (4, default)]);

    protected override Vector3 Size => ToyScorpionModel.Size;
    protected override Clip Habit => Striking;
}
