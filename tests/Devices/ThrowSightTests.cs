/*
 * Checks that what a spring shows beforehand comes true: the mark lies where the player lands, and
 * the arrow's colour tells whether the jump ends well. The tests drive the player towards a spring
 * frame by frame and collect what is shown on the way. The loops have a time limit, and the checks
 * after them tell whether the awaited thing has happened.
 */
using Game.Combat.Driving;
using Game.Data.Workshop;
using Game.Devices.Springs;
using Tests.Workshop;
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
        // Moved only after the spring has been placed from the old position, so aside is the
        // distance from the spring's middle.
        player.Object.Position += new Vector3(aside, 0, 0);
        Vector3 seen = default;
        for (var frame = 0; frame < 4 * Second && player.Object.Position.Y < 1; frame++)
        {
            player.ApplyMoveTowards(Vector2.UnitY, 1);
            Frames();
            // The mark is not there in all frames, so the last position seen is kept for the
            // comparison after landing.
            if (spring.FindBelow<MarkController>() is { } mark)
                seen = mark.Object.Position;
        }
        Assert.That(player.Object.Position.Y, Is.AtLeast(1), "it has been thrown");
        // No more driving in the air, so nothing but the throw decides where he lands.
        for (var frame = 0; frame < 4 * Second && player.Object.Position.Y > 0.2f; frame++)
            Frames();
        Assert.That(Vector3.Distance(player.Object.Position, seen), Is.LessThan(0.3f), $"{player.Object.Position} {seen}");
    }

    /// <summary>From the top of a map, a spring throws down to its exit.</summary>
    [GameTest]
    public void The_arrow_is_white_if_one_comes_down_alive_however_deep()
    {
        BuiltBattle.Enter([OwnMaps.ByName["Trapeze"]]);
        var spring = Scene.FindAll<ThrowSight>().Where(static sight => sight.Object.Position.Y > 8).MinBy(static sight => sight.Object.Position.Z)!;
        // Starts three metres beyond the spring along z and drives back towards it.
        Player.ChangePosition(spring.Object.Position + 3 * Vector3.UnitZ);
        var colors = new List<Color>();
        for (var frame = 0; frame < 3 * Second; frame++)
        {
            Player.ApplyMoveTowards(-Vector2.UnitY, 1);
            Frames();
            if (spring.Object.Find<Line>() is { Points.Count: > 0 } arrow)
                colors.Add(arrow.Color);
        }
        // White has much green and red has little, so green alone tells them apart. The check for
        // an empty list is needed because All passes when there is nothing to look at.
        Assert.That(colors, Is.Not.Empty.And.All.Matches<Color>(static color => color.G > 0.5f));
    }

    /// <summary>A tank flies over one missing field, and into the wall beyond two.</summary>
    [GameTest, TestCase("SinglePlay/E###.##X ...s....", true), TestCase("SinglePlay/E###..##X ...s.....", false)]
    public void The_arrow_is_red_over_a_gap_that_is_too_wide(string map, bool isFine)
    {
        BuiltBattle.Enter(map);
        var (sight, colors) = (Scene.Find<ThrowSight>()!, new List<Color>());
        // Stops after a fall, after twenty colours or after six seconds, whichever comes first.
        for (var frame = 0; frame < 6 * Second && Player.Object.Position.Y > -1 && colors.Count < 20; frame++)
        {
            Player.ApplyMoveTowards(Vector2.UnitX, 1);
            Frames();
            if (sight.Object.Find<Line>() is { Points.Count: > 0 } arrow)
                colors.Add(arrow.Color);
        }
        // The comparison with 0.5 binds first, so with isFine false all the colours must have
        // little green.
        Assert.That(colors, Is.Not.Empty.And.All.Matches<Color>(color => color.G > 0.5f == isFine));
    }
}
