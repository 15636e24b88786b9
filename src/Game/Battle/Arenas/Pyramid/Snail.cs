using Game.Battlefield.Props;

namespace Game.Battle.Arenas.Pyramid;

/// <summary>A wooden one on the topmost blocks, on its way to a flower that is only painted. Whoever takes what lies there has something to hide behind.</summary>
[Resource("Arenas/Snail")]
sealed class Snail : Template
{
    /// <summary>From the middle of its cell, which is a corner of the blocks, to its own, in metres.</summary>
    static readonly Vector3 Aside = new(-0.7f, 0, 0.4f);

    protected override SceneObject Build(string name) => new(name)
    {
        new SceneObject("body", at: Aside) { new Obstacle { Size = new(3.6f, 2.4f, 1.8f) }, Model.Of<SnailModel>().Stand() },
    };
}
