using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E3;

/// <summary>Whose kitchen this is: it dangles a strawberry before its own eyes, and its claws reach for it.</summary>
[Resource("Props/ToyScorpion")]
sealed class ToyScorpion : Belonging<ToyScorpionModel>
{
    static readonly Clip Teasing = new Clip("teasing") { IsEndless = true }
        .Turn("tail", [(0, default), (1.2f, new(0, 0, 8)), (2.4f, default), (4, default)])
        .Turn("right arm", [(0, default), (1.2f, new(0, 0, 7)), (2, default), (4, default)])
        .Turn("left arm", [(0, default), (2.4f, default), (3.2f, new(0, 0, -5)), (4, default)]);

    protected override Vector3 Size => ToyScorpionModel.Size;
    protected override Clip Habit => Teasing;
}
