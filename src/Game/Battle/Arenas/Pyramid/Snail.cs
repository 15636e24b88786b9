using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Pyramid;

/// <summary>It rides past whoever begins on the lower blocks, where one can hide behind it.</summary>
[Resource("Arenas/Snail")]
sealed class Snail : Template
{
    /// <summary>From the middle of its cell to its own, in metres: it leaves room for whoever begins before it.</summary>
    static readonly Vector3 Aside = new(-1.2f, 0, 1.3f);

    protected override SceneObject Build(string name) => new(name)
    {
        new SceneObject("body", at: Aside) { new Obstacle { Size = new(8, 4.4f, 3.4f) }, Lively.Stand<SnailModel>() },
    };
}
