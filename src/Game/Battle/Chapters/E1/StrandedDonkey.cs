using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>A wheel has come off his cart, and he calls for help.</summary>
[Resource("Props/StrandedDonkey")]
sealed class StrandedDonkey : Belonging<StrandedDonkeyModel>
{
    protected override Vector3 Size => new(4.4f, 4, 4.4f);
    protected override bool IsAlive => true;
}
