using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E7;

/// <summary>It has eaten all the holes into the moon, and is so long that it comes out behind itself: what goes into one hole comes out of another.</summary>
static class Caterpillar
{
    /// <summary>How many times as wide as others its holes are.</summary>
    const float Wide = 1.6f;

    static readonly Clip Laughing = new Clip("laughing") { IsEndless = true }
        .Turn(CaterpillarModel.Head, [(0, default), (0.2f, new(0, 0, -3)), (0.4f, new(0, 0, 2)), (0.6f, new(0, 0, -3)), (0.9f, default), (2.8f, default)])
        .Turn(CaterpillarModel.Arm, [(0, default), (0.3f, new(0, 0, -16)), (0.6f, new(0, 0, 8)), (0.9f, new(0, 0, -16)), (1.3f, default), (2.8f, default)]);

    static readonly Clip Kicking = new Clip("kicking") { IsEndless = true }
        .Turn(CaterpillarEndModel.LeftLeg, [(0, default), (0.25f, new(0, 0, 14)), (0.5f, new(0, 0, -10)), (0.75f, new(0, 0, 14)), (1, default), (2.2f, default)])
        .Turn(CaterpillarEndModel.RightLeg, [(0, default), (0.25f, new(0, 0, 10)), (0.5f, new(0, 0, -14)), (0.75f, new(0, 0, 10)), (1, default), (2.2f, default)]);

    public static SceneObject BuildFront(Vector3 place) => Build(place, Lively.Stand<CaterpillarModel>(Laughing), BlindSpot.Build(at: new(2.2f, 5.2f), size: new(6, 4.5f)));
    public static SceneObject BuildEnd(Vector3 place) => Build(place, Lively.Stand<CaterpillarEndModel>(Kicking));

    static SceneObject Build(Vector3 place, params SceneObject[] parts) => new("caterpillar", at: place)
    {
        parts,
        new("hole", scale: new(Wide)) { Model.Of<HoleModel>().Stand() },
        new Obstacle { Size = new(4.6f, 4, 4.6f) },
    };
}
