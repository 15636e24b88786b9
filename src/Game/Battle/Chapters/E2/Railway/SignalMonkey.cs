using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E2;

/// <summary>He should look after the crossing, but it is time for a banana.</summary>
[Resource("Props/SignalMonkey")]
sealed class SignalMonkey : Belonging<SignalMonkeyModel>
{
    static readonly Clip Munching = new Clip("munching") { IsEndless = true }
        .Turn("arm", [(0, new(0, 0, 3)), (0.5f, new(0, 0, -6)), (1, new(0, 0, 3)), (1.5f, new(0, 0, -6)), (2, new(0, 0, 3)), (4, new(0, 0, 3))]);

    protected override Vector3 Size => SignalMonkeyModel.Size;
    protected override Clip Habit => Munching;
}
