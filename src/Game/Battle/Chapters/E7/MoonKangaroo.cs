using Game.Battlefield.Props;

namespace Game.Battle.Chapters.E7;

/// <summary>She shows how one bounces, and takes a child along. Her joey does as she does: it is up whenever she is down.</summary>
[Resource("Props/MoonKangaroo"), Resource("Props/MoonJoey")]
sealed class MoonKangaroo : Template
{
    static readonly KangarooModel Mother = new(), Joey = new() { IsJoey = true };

    protected override SceneObject Build(string name)
    {
        const float Side = 1.8f * KangarooModel.Radius;
        var isJoey = name == "MoonJoey";
        var look = (isJoey ? Joey : Mother).Stand();
        look.Add(new ClipPlayer { Clips = [Bounce(isJoey ? 0.5f : -0.5f)], PlaysAtOnce = true });
        return new(name) { look, new Obstacle { Size = new(Side, 4, Side) } };
    }

    /// <param name="start">How high it is at first, in metres above the middle of its way.</param>
    static Clip Bounce(float start) => new Clip("bouncing") { IsEndless = true }
        .Move(KangarooModel.Kangaroo, [(0, new(0, start, 0)), (0.9f, new(0, -start, 0)), (1.8f, new(0, start, 0))]);
}
