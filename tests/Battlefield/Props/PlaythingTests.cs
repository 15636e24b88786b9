/*
 * Sends a ball into the goal of the training level, and checks that it is first on its way back
 * and then at rest near the place where it lay at the start.
 */
using Game.Battlefield.Props;
using static Tests.Battle.LevelPlay;

namespace Tests.Battlefield.Props;

public sealed class PlaythingTests
{
    [GameTest]
    public void After_a_goal_the_ball_drops_to_where_it_lay()
    {
        Enter("Game_SA_Training", seconds: 2);
        var (ball, goal) = (Scene.Find<BallHome>()!, Scene.FindNamed("goal")!.Position);
        var home = ball.Object.Position;
        (ball.Object.Position, ball.Object.Get<Body>().Velocity) = (goal + new Vector3(3, 0, 0), new(-7, 0, 0));
        // At 7 metres a second the 3 metres to the goal take under half a second, so the ball is
        // in well before the check.
        Frames(Second);
        Assert.That(ball.IsOnItsWay, "it has rolled in");
        Frames(5 * Second);
        Assert.That(ball.IsOnItsWay, Is.False);
        Assert.That(Vector3.Distance(ball.Object.Position, home), Is.LessThan(2));
    }
}
