using Game.Battlefield.Belongings;

namespace Game.Battle.Arenas.MoonCheese;

/// <summary>It has seen the cow jump. It rolls on its back, and kicks for joy.</summary>
[Resource("Arenas/LaughingDog")]
sealed class LaughingDog : Belonging<LaughingDogModel>
{
    static readonly Clip Laughing = new Clip("laughing") { IsEndless = true }
        .Turn(LaughingDogModel.Head, [(0, new(0, 0, -4)), (0.3f, new(0, 0, 4)), (0.6f, new(0, 0, -4))])
        .Turn(LaughingDogModel.LeftLeg, [(0, new(-9, 0, 0)), (0.3f, new(9, 0, 0)), (0.6f, new(-9, 0, 0))])
        .Turn(LaughingDogModel.RightLeg, [(0, new(9, 0, 0)), (0.3f, new(-9, 0, 0)), (0.6f, new(9, 0, 0))]);

    protected override Vector3 Size => new(4.6f, 2, 6);
    protected override Clip Habit => Laughing;
}
