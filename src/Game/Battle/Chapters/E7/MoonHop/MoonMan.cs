using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E7;

/// <summary>He only wanted to look out of his crater. Then a <see cref="MoonKangaroo"/> came down on his head, and still he sees stars.</summary>
static class MoonMan
{
    static readonly Clip Dizzy = new Clip("dizzy") { IsEndless = true }
        .Turn(MoonManModel.Stars, [(0, new(0, -10, 0)), (1.1f, new(0, 10, 0)), (2.2f, new(0, -10, 0))]);

    public static SceneObject Build(Vector3 place) => new("moon man", at: place)
    {
        Lively.Stand<MoonManModel>(Dizzy, foot: new(9, 6)),
        new Obstacle { Size = new(8.6f, 4, 6) },
    };
}
