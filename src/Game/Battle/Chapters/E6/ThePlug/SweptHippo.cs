using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E6;

/// <summary>It had only wanted to swim. Now the water takes it along, and it throws up its hands.</summary>
static class SweptHippo
{
    static readonly Clip Rocking = new Clip("rocking") { IsEndless = true }
        .Turn(HippoModel.Ring, [(0, default), (0.6f, new(3, 4, 4)), (1.2f, default), (1.8f, new(-2, -4, -4)), (2.4f, default)])
        .Turn(HippoModel.Head, [(0, default), (0.3f, new(0, 0, 3)), (0.9f, new(0, 0, -3)), (1.5f, new(0, 0, 3)), (2.1f, new(0, 0, -3)), (2.4f, default)]);

    public static SceneObject Build(Vector3 place) => new("hippo", at: place)
    {
        new Obstacle { Size = new(7, 4, 6.4f) },
        Lively.Stand<HippoModel>(Rocking, foot: new(5)),
        BlindSpot.Build(at: new(-1.5f, 2.7f), size: new(7.5f, 6)),
    };
}
