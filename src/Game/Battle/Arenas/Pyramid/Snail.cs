using Game.Battlefield.Props;

namespace Game.Battle.Arenas.Pyramid;

/// <summary>A wooden one on the lower blocks, where one can hide behind it.</summary>
[Resource("Arenas/Snail")]
sealed class Snail : Template
{
    /// <summary>From the middle of its cell to its own, in metres: it leaves room for whoever begins before it.</summary>
    static readonly Vector3 Aside = new(2, 0, -0.4f);

    protected override SceneObject Build(string name) => new(name)
    {
        new SceneObject("body", at: Aside) { new Obstacle { Size = new(4.3f, 2.8f, 2.1f) }, Model.Of<SnailModel>().Stand() },
    };
}
