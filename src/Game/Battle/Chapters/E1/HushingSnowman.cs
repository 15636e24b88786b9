using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>He has heard who hunts in this wood, and lays a finger on his lips.</summary>
[Resource("Props/HushingSnowman")]
sealed class HushingSnowman : Belonging<HushingSnowmanModel>
{
    protected override Vector3 Size => new(5.8f, 5, 5.8f);
    protected override bool IsAlive => true;
}
