using Game.Combat.Strips;
using static Tests.Combat.Strips.StripStage;

namespace Tests.Combat.Strips;

public class StripPlaceTests
{
    [GameTest]
    public void It_hangs_over_its_tank_on_the_screen_and_not_when_that_is_behind_the_camera()
    {
        using var stage = new StripStage();
        var tank = stage.Tank(team: 2, at: new(2, 0, -1));
        Assert.That(StripOf(tank).Object.Position, Is.EqualTo(new Vector3(Screen.Size / 2 + new Vector2(200, -100), 0)));
        tank.Object.Position = new(2, 20, -1);
        stage.Frames();
        Assert.That(StripOf(tank).IsSeen, Is.False);
    }

    [GameTest]
    public void Strips_side_by_side_make_room_for_each_other_and_the_player_s_stays()
    {
        using var stage = new StripStage();
        var tanks = new[] { 0f, 0.5f, -0.5f, 3 }.Select(x => stage.Tank(team: 2, at: new(x, 0, 0.1f))).ToArray();
        stage.Drive(tanks[0]);
        stage.Seconds(1.5f);
        var heights = tanks.Select(tank => StripOf(tank).Lift).ToArray();
        Assert.That((heights[0], heights[3]), Is.EqualTo((0f, 0f)), "his own, and who stands apart");
        Assert.That(heights[1..3].Order(), Is.EqualTo(new[] { 38f, 76f }).Within(0.5f));
    }

    [GameTest]
    public void It_follows_a_place_of_its_own_that_can_glide_away_and_back()
    {
        using var stage = new StripStage();
        var proxy = new HPProxy { offset = new(0, 0, 2), duration = 1 };
        var tank = stage.Tank(team: 2, setUp: null, more: new("place", at: new(1, 0, 0)) { proxy });
        Assert.That(Place(), Is.EqualTo(new Vector2(100, 0)));
        proxy.GoToTarget(true);
        stage.Seconds(0.5f);
        Assert.That(Place().Y, Is.EqualTo(100).Within(8));
        stage.Seconds(1);
        Assert.That(Place(), Is.EqualTo(new Vector2(100, 200)));
        proxy.GoToTarget(false);
        stage.Seconds(0.25f);
        Assert.That(Place().Y, Is.InRange(150, 190));
        stage.Seconds(1);
        Assert.That(Place(), Is.EqualTo(new Vector2(100, 0)));

        Vector2 Place() => Vector2.Round(StripOf(tank).Spot - Screen.Size / 2);
    }

    [GameTest]
    public void While_nothing_happens_it_makes_no_garbage()
    {
        using var stage = new StripStage();
        for (var i = 0; i < 6; i++)
            stage.Tank(team: 1 + i % 2, at: new(i * 0.4f, 0, 0));
        stage.Drive(stage.Tank(team: 1));
        stage.Seconds(2);
        var with = Garbage();
        foreach (var strip in Scene.FindAll<HealthStrip>())
            strip.Object.Destroy();
        stage.Frames(2);
        Assert.That(with - Garbage(), Is.LessThan(1000));

        long Garbage()
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            stage.Frames(100);
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
    }
}
