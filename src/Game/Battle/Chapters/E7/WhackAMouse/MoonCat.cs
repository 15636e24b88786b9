using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E7;

/// <summary>A cat has followed the mice to the moon. She is on nobody's side: her mallet twitches, and never comes down in time.</summary>
static class MoonCat
{
    static readonly Clip Lurking = new Clip("lurking") { IsEndless = true }
        .Turn(MoonCatModel.Arm, [(0, default), (1.6f, default), (1.75f, new(0, 0, 7)), (1.9f, new(0, 0, -2)), (2.05f, new(0, 0, 6)), (2.6f, default), (4, default)]);

    public static SceneObject Build(Vector3 place) => new("cat", at: place)
    {
        Lively.Stand<MoonCatModel>(Lurking, foot: new(7, 6)),
        new Obstacle { Size = MoonCatModel.Size },
        BlindSpot.Build(at: new(-2.5f, 7.2f), size: new(9.5f, 8)),
    };
}
