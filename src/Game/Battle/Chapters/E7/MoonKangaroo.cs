/*
 * Builds a bouncing prop whose endless clip moves just the kangaroo part, so the obstacle, added
 * beside the model, stays where it is.
 */
using Game.Battlefield.Props;

namespace Game.Battle.Chapters.E7;

/// <summary>It shows how one bounces, and takes somebody along.</summary>
[Resource("Props/MoonKangaroo")]
sealed class MoonKangaroo : Template
{
    /// <summary>
    /// First and last keys are equal, so the loop restarts after 1.8 seconds without a jump.
    /// </summary>
    static readonly Clip Bouncing = new Clip("bouncing") { IsEndless = true }
        .Move(KangarooModel.Kangaroo, [(0, new(0, -0.5f, 0)), (0.9f, new(0, 0.5f, 0)), (1.8f, new(0, -0.5f, 0))]);

    protected override SceneObject Build(string name)
    {
        // Nine tenths of the diameter; the square's corners still reach about 1.27 radii from the
        // middle.
        const float Side = 1.8f * KangarooModel.Radius;
        var look = Model.Of<KangarooModel>().Stand();
        look.Part(KangarooModel.Kangaroo).Get<ModelView>().CastsShadow = false; // it lies on the trampoline already
        look.Add(new ClipPlayer { Clips = [Bouncing], PlaysAtOnce = true });
        return new(name) { look, new Obstacle { Size = new(Side, 4, Side) } };
    }
}
