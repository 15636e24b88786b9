using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>The first whom one meets in this game. He is glad of it: he opens his arms, and wags. And he is hungry: he wears his bowl.</summary>
[Resource("Props/HuggingPuppy")]
sealed class HuggingPuppy : Belonging<HuggingPuppyModel>
{
    static readonly Clip Calling = new Clip("calling") { IsEndless = true }
        .Turn(HuggingPuppyModel.LeftArm, [(0, default), (0.5f, new(0, 0, 16)), (1, default)])
        .Turn(HuggingPuppyModel.RightArm, [(0, default), (0.5f, new(0, 0, -16)), (1, default)])
        .Turn(HuggingPuppyModel.Tail, [(0, new(0, 0, -12)), (0.25f, new(0, 0, 12)), (0.5f, new(0, 0, -12)), (0.75f, new(0, 0, 12)), (1, new(0, 0, -12))]);

    protected override Vector3 Size => new(5, 4, 4);
    protected override Clip Habit => Calling;
}
