using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E1;

/// <summary>He has heard who hunts in this wood, and lays a finger on his lips.</summary>
[Resource("Props/HushingSnowman")]
sealed class HushingSnowman : Belonging<HushingSnowmanModel>
{
    protected override Vector3 Size => new(5.8f, 5, 5.8f);
    protected override SceneObject[] BlindSpots => [BlindSpot.Build(at: new(3.5f, 4.3f), size: new(3, 8.5f)), BlindSpot.Build(at: new(6.5f, 10.3f), size: new(3, 6.5f))];
    protected override bool IsAlive => true;
}
