using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E2;

/// <summary>She is a tower of rings herself, and has one more.</summary>
[Resource("Props/RingGiraffe")]
sealed class RingGiraffe : Belonging<RingGiraffeModel>
{
    static readonly Clip Offering = new Clip("offering") { IsEndless = true }
        .Turn("arm", [(0, new(0, 0, -4)), (0.7f, new(0, 0, 7)), (1.4f, new(0, 0, -4)), (3.2f, new(0, 0, -4))]);

    protected override Vector3 Size => RingGiraffeModel.Size;
    protected override Clip Habit => Offering;
}
