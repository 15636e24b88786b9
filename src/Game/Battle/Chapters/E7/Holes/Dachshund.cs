using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E7;

/// <summary>It has dived into a hole, and is so long that it looks out of another one already: what goes into the one comes out of the other.</summary>
static class Dachshund
{
    /// <summary>How many times as wide as others its holes are.</summary>
    const float Wide = 1.6f;

    static readonly Clip Laughing = new Clip("laughing") { IsEndless = true }
        .Turn(DachshundModel.Head, [(0, default), (0.2f, new(0, 0, -3)), (0.4f, new(0, 0, 2)), (0.6f, new(0, 0, -3)), (0.9f, default), (2.8f, default)]);

    static readonly Clip Wagging = new Clip("wagging") { IsEndless = true }
        .Turn(DachshundEndModel.Tail, [(0, new(0, 0, -14)), (0.25f, new(0, 0, 14)), (0.5f, new(0, 0, -14))])
        .Turn(DachshundEndModel.LeftLeg, [(0, default), (0.25f, new(0, 0, 12)), (0.5f, new(0, 0, -6)), (0.75f, new(0, 0, 12)), (1, default), (2, default)])
        .Turn(DachshundEndModel.RightLeg, [(0, default), (0.25f, new(0, 0, 6)), (0.5f, new(0, 0, -12)), (0.75f, new(0, 0, 6)), (1, default), (2, default)]);

    public static SceneObject BuildFront(Vector3 place) => Build(place, Lively.Stand<DachshundModel>(Laughing), BlindSpot.Build(at: new(1.9f, 5.2f), size: new(8.2f, 4.5f)));
    public static SceneObject BuildEnd(Vector3 place) => Build(place, Lively.Stand<DachshundEndModel>(Wagging));

    static SceneObject Build(Vector3 place, params SceneObject[] parts) => new("dachshund", at: place)
    {
        parts,
        new("hole", scale: new(Wide)) { Model.Of<HoleModel>().Stand() },
        new Obstacle { Size = new(4.6f, 4, 4.6f) },
    };
}
