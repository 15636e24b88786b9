using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>A wheel has come off his cart. Now he looks for somebody who pulls it, with a <see cref="DangledCarrot"/>.</summary>
[Resource("Props/StrandedDonkey")]
sealed class StrandedDonkey : Belonging<StrandedDonkeyModel>
{
    protected override Vector3 Size => new(8, 4, 6.6f);
    protected override bool IsAlive => true;
}
