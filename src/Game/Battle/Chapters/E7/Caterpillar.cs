using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E7;

/// <summary>It has eaten all the holes into the moon, and is still hungry.</summary>
static class Caterpillar
{
    static readonly Clip Licking = new Clip("licking its lips") { IsEndless = true }
        .Move(CaterpillarModel.Tongue, [(0, default), (0.5f, new(-0.95f, 0, 0)), (1, default), (2.8f, default)])
        .Turn(CaterpillarModel.Head, [(0, default), (0.5f, new(0, 0, -3)), (1, default), (2.8f, default)]);

    public static SceneObject Build(Vector3 place) => new("caterpillar", at: place)
    {
        Lively.Stand<CaterpillarModel>(Licking),
        new("front", at: new(-0.9f, 0, 0.8f)) { new Obstacle { Size = new(5.8f, 4, 8.4f) } },
        new("back", at: new(4.5f, 0, 0.5f)) { new Obstacle { Size = new(5.2f, 4, 7.8f) } },
        BlindSpot.Build(at: new(1.9f, 7.2f), size: new(5.5f, 2.5f)),
    };
}
