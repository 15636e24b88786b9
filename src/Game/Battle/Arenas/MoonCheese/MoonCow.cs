using Game.Battlefield.Belongings;

namespace Game.Battle.Arenas.MoonCheese;

/// <summary>She jumps over the moon, and hangs there for as long as one plays. Tanks bump against the moon only.</summary>
[Resource("Arenas/MoonCow")]
sealed class MoonCow : Belonging<MoonCowModel>
{
    static readonly Clip Floating = new Clip("floating") { IsEndless = true }
        .Move(MoonCowModel.Cow, [(0, new(0, -0.25f, 0)), (1.1f, new(0, 0.25f, 0)), (2.2f, new(0, -0.25f, 0))]);

    protected override Vector3 Size => new(6, 3, 4.4f);
    protected override Clip Habit => Floating;
}
