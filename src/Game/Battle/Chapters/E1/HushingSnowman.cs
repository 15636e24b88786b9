using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>He has heard who hunts in this wood, and lays a finger on his lips. One of his mittens lies elsewhere.</summary>
[Resource("Props/HushingSnowman")]
sealed class HushingSnowman : Belonging<HushingSnowmanModel>
{
    protected override Vector3 Size => new(4.6f, 5, 4.6f);
}
