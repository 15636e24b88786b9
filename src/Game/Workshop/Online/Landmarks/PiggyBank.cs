using Game.Battlefield.Belongings;

namespace Game.Workshop.Online.Landmarks;

/// <summary>A pig of china, as large as a hut. Nobody has ever got it open.</summary>
[Resource("Arenas/PiggyBank")]
sealed class PiggyBank : Belonging<PiggyBankModel>
{
    protected override Vector3 Size => new(3.6f, 4.4f, 5);
}
