using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E3;

/// <summary>Who was in the tin that the scorpion has opened.</summary>
[Resource("Props/CannedFish")]
sealed class CannedFish : Belonging<CannedFishModel>
{
    protected override Vector3 Size => CannedFishModel.Size;
    protected override bool IsAlive => true;
}
