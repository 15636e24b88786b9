using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E3;

/// <summary>It has boxed with the scorpion. Now it sits there, and sees stars.</summary>
[Resource("Props/DizzyOrange")]
sealed class DizzyOrange : Belonging<DizzyOrangeModel>
{
    static readonly Clip SeeingStars = new Clip("seeing stars") { IsEndless = true }.Turn(DizzyOrangeModel.Stars, [(0, new(0, 0, -9)), (1.5f, new(0, 0, 9)), (3, new(0, 0, -9))]);

    protected override Vector3 Size => DizzyOrangeModel.Size;
    protected override SceneObject[] BlindSpots => [BlindSpot.Build(at: new(4.6f, 0.5f), size: new(2.5f, 5))];
    protected override Clip Habit => SeeingStars;
}
