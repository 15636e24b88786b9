using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>A wheel has come off his cart, and he scratches his head.</summary>
[Resource("Props/StrandedDonkey")]
sealed class StrandedDonkey : Belonging<StrandedDonkeyModel>
{
    protected override Vector3 Size => new(6.4f, 4, 4.4f);
    protected override bool IsAlive => true;
}
