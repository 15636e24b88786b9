/*
 * Stands the trampoline model with an endless clip on it, and beside it an obstacle.
 */
using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E7;

/// <summary>The largest Jack of the house shows how one bounces.</summary>
[Resource("Props/MoonJack")]
sealed class MoonJack : Template
{
    /// <summary>
    /// First and last key are equal, so the loop closes without a jerk.
    /// </summary>
    static readonly Clip Bouncing = new Clip("bouncing") { IsEndless = true }
        .Move(MoonJackModel.Jack, [(0, new(0, -0.5f, 0)), (0.8f, new(0, 0.5f, 0)), (1.6f, new(0, -0.5f, 0))]);

    protected override SceneObject Build(string name)
    {
        // 1.8 × 4.1 = 7.38 metres, narrower than the trampoline's 8.2.
        const float Side = 1.8f * MoonJackModel.Radius;
        var look = Lively.Stand<MoonJackModel>();
        look.Add(new ClipPlayer { Clips = [Bouncing], PlaysAtOnce = true });
        return new(name) { look, new Obstacle { Size = new(Side, 4, Side) } };
    }
}
