using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E6;

/// <summary>A whale laughs so much at the <see cref="Captain"/> that it spouts.</summary>
static class Whale
{
    /// <summary>Degrees by which the spout leans back, for one looks down on it.</summary>
    const float Lean = 58;

    public static SceneObject Build(Vector3 at) => new("whale", at: at)
    {
        new Obstacle { Size = WhaleModel.Size },
        Lively.Stand<WhaleModel>(),
        new("spout", at: WhaleModel.Blowhole, turn: new(Lean, 0, 7)) { Model.Of<SpoutModel>().Stand() },
        BlindSpot.Build(at: new(5.8f, 1.5f), size: new(2.4f, 7)),
    };
}
