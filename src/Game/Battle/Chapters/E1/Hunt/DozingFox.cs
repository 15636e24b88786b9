using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E1;

/// <summary>Whom the <see cref="HushingSnowman"/> does not want to be woken.</summary>
[Resource("Props/DozingFox")]
sealed class DozingFox : Belonging<DozingFoxModel>
{
    protected override Vector3 Size => new(7, 3, 5.4f);
    protected override SceneObject[] BlindSpots => [BlindSpot.Build(at: new(-0.5f, 0.3f), size: new(4, 7.5f))];
    protected override bool IsAlive => true;
}
