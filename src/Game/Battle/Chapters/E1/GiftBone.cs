/*
 * Pairs the bone's model with its resource and states its size.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>For a good dog.</summary>
[Resource("Props/GiftBone")]
sealed class GiftBone : Belonging<GiftBoneModel>
{
    protected override Vector3 Size => new(7, 1.6f, 2);
}
