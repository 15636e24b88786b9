using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E1;

/// <summary>A wheel has come off his cart. Now he looks for somebody who pulls it, with a <see cref="DangledCarrot"/>.</summary>
[Resource("Props/StrandedDonkey")]
sealed class StrandedDonkey : Belonging<StrandedDonkeyModel>
{
    protected override Vector3 Size => new(8, 4, 6.6f);
    protected override SceneObject[] BlindSpots => [BlindSpot.Build(at: new(1, 7.7f), size: new(3.5f, 5.5f))];
    protected override bool IsAlive => true;
}
