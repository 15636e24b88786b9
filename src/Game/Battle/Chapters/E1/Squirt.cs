using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>From the mouth of the <see cref="BootFish"/> into the face of the <see cref="BathingGnome"/>, high above the way between them.</summary>
[Resource("Props/Squirt")]
sealed class Squirt : Belonging<SquirtModel>
{
    static readonly Clip Spouting = new Clip("spouting") { IsEndless = true }
        .Scale(SquirtModel.Jet, [(0, Vector3.One), (0.25f, new(1, 1.04f, 1)), (0.5f, Vector3.One), (0.75f, new(1, 0.96f, 1)), (1, Vector3.One)]);

    protected override Clip Habit => Spouting;
    protected override bool IsAlive => false;
}
