using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E6;

/// <summary>A whale has caught a captain and his paper boat with its spout. They dance on it, and only one of them laughs.</summary>
static class Whale
{
    /// <summary>Degrees by which the spout leans back, for one looks down on it.</summary>
    const float Lean = 58;

    static readonly Clip Dancing = new Clip("dancing") { IsEndless = true }
        .Move(PaperBoatModel.Boat, [(0, default), (0.5f, new(0, 0.45f, 0)), (1.1f, default), (1.5f, new(0, 0.25f, 0)), (2, default)])
        .Turn(PaperBoatModel.Boat, [(0, new(0, 0, -7)), (1, new(0, 0, 6)), (2, new(0, 0, -7))]);

    public static SceneObject Build(Vector3 at) => new("whale", at: at)
    {
        new Obstacle { Size = WhaleModel.Size },
        Lively.Stand<WhaleModel>(),
        new("spout", at: WhaleModel.Blowhole, turn: new(Lean, 0, 7))
        {
            Model.Of<SpoutModel>().Stand(),
            new("captain", at: new(0, SpoutModel.Height, 0)) { Lively.Stand<PaperBoatModel>(Dancing) },
        },
        BlindSpot.Build(at: new(5.3f, 1.2f), size: new(0.6f, 5)),
        BlindSpot.Build(at: new(3.5f, 10), size: new(5, 4.5f)), // behind the captain
    };
}
