using Game.Combat;
using Game.Combat.Driving;
using Game.Devices.Springs;
using static Tests.Battle.LevelPlay;

namespace Tests.Devices;

public sealed class ThrowSightTests
{
    /// <param name="aside">Metres beside the middle of the spring.</param>
    [GameTest]
    public void Whoever_is_thrown_comes_down_where_he_has_seen_it([Values(-0.6f, 0, 0.8f)] float aside)
    {
        Enter("Game_SA_Training");
        var player = Player;
        var spring = Template.Make("Devices/Spring/On", at: player.Object.Position + new Vector3(0, 0, 6));
        player.Object.Position += new Vector3(aside, 0, 0);
        var sight = spring.Get<ThrowSight>();
        Vector3 seen = default;
        for (var frame = 0; frame < 4 * Second && player.Object.Position.Y < 1; frame++)
        {
            player.ApplyMoveTowards(Vector2.UnitY, 1);
            Frames();
            if (spring.FindBelow<MarkController>() is { } mark)
                seen = mark.Object.Position;
        }
        Assert.That(player.Object.Position.Y, Is.AtLeast(1), "it has been thrown");
        for (var frame = 0; frame < 4 * Second && player.Object.Position.Y > 0.2f; frame++)
            Frames();
        Assert.That(Vector3.Distance(player.Object.Position, seen), Is.LessThan(0.8f), $"{player.Object.Position} {seen}");
    }
}
