using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>Here the <see cref="HuggingPuppy"/> lives.</summary>
[Resource("Props/Kennel")]
sealed class Kennel : Belonging<KennelModel>
{
    protected override Vector3 Size => new(4.4f, 3, 4);
}
