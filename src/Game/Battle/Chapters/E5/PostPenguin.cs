using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E5;

/// <summary>He has brought the parcels, and weighs one on his wing.</summary>
[Resource("Props/PostPenguin")]
sealed class PostPenguin : Belonging<PostPenguinModel>
{
    static readonly Clip Weighing = new Clip("weighing") { IsEndless = true }
        .Turn("arm", [(0, new(0, 0, -4)), (0.7f, new(0, 0, 6)), (1.4f, new(0, 0, -4)), (3, new(0, 0, -4))]);

    protected override Vector3 Size => PostPenguinModel.Size;
    protected override Clip Habit => Weighing;
}
