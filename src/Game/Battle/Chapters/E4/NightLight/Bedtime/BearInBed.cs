using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E4.Bedtime;

/// <summary>Somebody who cannot sleep without a light.</summary>
[Resource("Levels/BearInBed")]
sealed class BearInBed : Belonging<BearInBedModel>
{
    protected override Vector3 Size => BearInBedModel.Size;
    protected override bool IsAlive => true;
}
