/*
 * Assembles a stretch of sand wall that can be broken: a kinematic body, an obstacle, a look and
 * the component that runs them. The SandWall gets the very block, clip player and model parts
 * built here, so the part names must match those in SandWallModel.
 */
using Game.Battlefield.Props;

namespace Game.Battle.Arenas.Sandpit;

/// <summary>As wide as a cell, so that many of them are one wall.</summary>
[Resource("Arenas/SandWall")]
sealed class SandWallTemplate : Template
{
    /// <summary>
    /// The battlements stay at a hundredth of their size until 0.45 s, when the wall is past its
    /// peak of 1.12, so they rise from a wall that nearly stands.
    /// </summary>
    static readonly Clip Growth = new Clip("grow")
        .Scale("wall", [(0, new(0.9f, 0.05f, 0.9f)), (0.35f, new(1, 1.12f, 1)), (0.5f, new(1, 0.96f, 1)), (0.62f, Vector3.One)])
        .Scale("battlements", [(0, new(0.01f)), (0.45f, new(0.01f)), (0.7f, new(1.1f, 1.25f, 1.1f)), (0.85f, Vector3.One)]);

    protected override SceneObject Build(string name)
    {
        var look = Model.Of<SandWallModel>().Stand();
        var heap = look.Part("heap");
        heap.SetActive(false);
        return new(name, tag: "Explosive") // beams break it too
        {
            new NetObject(),
            new Body { IsKinematic = true },
            new Obstacle { Size = SandWallModel.Size }.As(out var block),
            new("look") { look, new ClipPlayer { Clips = [Growth] }.As(out var growth) },
            new SandWall { Block = block, Growth = growth, Wall = look.Part("wall"), Battlements = look.Part("battlements"), Heap = heap },
        };
    }
}
