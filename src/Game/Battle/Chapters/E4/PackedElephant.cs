using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E4;

/// <summary>Somebody has packed him years ago. He has opened the suitcase to see who comes with a light.</summary>
[Resource("Levels/PackedElephant")]
sealed class PackedElephant : Belonging<PackedElephantModel>
{
    /// <summary>Of the suitcase, in metres.</summary>
    public const float Width = 5.4f, Depth = 4.4f;

    protected override Vector3 Size => new(Width, 4, Depth);
}
