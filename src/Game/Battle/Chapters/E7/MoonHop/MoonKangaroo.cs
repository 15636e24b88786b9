using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E7;

/// <summary>It shows how one bounces: from somebody's head onto a trampoline, and up again. It takes somebody along.</summary>
static class MoonKangaroo
{
    static readonly Clip Bouncing = new Clip("bouncing") { IsEndless = true }
        .Move(KangarooModel.Kangaroo, [(0, new(0, -0.5f, 0)), (0.9f, new(0, 0.5f, 0)), (1.8f, new(0, -0.5f, 0))]);

    public static SceneObject Build(Vector3 place)
    {
        var look = Model.Of<KangarooModel>().Stand();
        look.Part(KangarooModel.Kangaroo).Get<ModelView>().CastsShadow = false; // it is drawn on the ground already
        look.Add(new Lively());
        look.Add(new ClipPlayer { Clips = [Bouncing], PlaysAtOnce = true });
        return new("kangaroo", at: place)
        {
            look,
            new("below", at: new(0, 0, 2.5f)) { new Obstacle { Size = new(7, 5, 7) } },
            BlindSpot.Build(at: new(-1.3f, 9.5f), size: new(9, 5)),
        };
    }
}
