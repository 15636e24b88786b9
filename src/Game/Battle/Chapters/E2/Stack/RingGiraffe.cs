using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E2;

/// <summary>She has taken rings from the stack of the king, and shows him one.</summary>
[Resource("Props/RingGiraffe")]
sealed class RingGiraffe : Belonging<RingGiraffeModel>
{
    static readonly Clip Offering = new Clip("offering") { IsEndless = true }
        .Turn("arm", [(0, new(0, 0, -4)), (0.7f, new(0, 0, 7)), (1.4f, new(0, 0, -4)), (3.2f, new(0, 0, -4))]);

    protected override Vector3 Size => RingGiraffeModel.Size;
    protected override SceneObject[] BlindSpots => [BlindSpot.Build(at: new(-3, 6.8f), size: new(3.5f, 6))];
    protected override Clip Habit => Offering;
}
