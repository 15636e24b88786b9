using Game.Ai.Navigation;
using Game.Battle;
using Game.Combat.Driving;
using Game.Data.Workshop;
using Game.Workshop.Blocks;
using Tests.Battle;
using static Tests.Workshop.BuiltBattle;

namespace Tests.Workshop;

/// <summary>One drives by keys on a high table, from its third cell to the right.</summary>
public sealed class BrinkTests
{
    /// <param name="row">One of five equal rows; behind a blank, of the next level. Of a "b", the right half is shot away.</param>
    /// <param name="end">Metres from the middle of the first cell.</param>
    /// <param name="height">In blocks.</param>
    [GameTest]
    [TestCase("#####..", 4, 2, 13.2f, 1, TestName = "Who drives to an edge stops at it")]
    [TestCase("#####..", 15, 1.2f, 13.2f, 1, TestName = "Who is fast does, too")]
    [TestCase("#####.~", 4, 2, 13.2f, 1, TestName = "Water is an edge")]
    [TestCase("####b##", 4, 1.8f, 11.7f, 1, TestName = "A hole as wide as half a brick is one, too")]
    [TestCase("####### ####...", 4, 2.6f, 16.2f, 1, TestName = "One block lower is no drop")]
    public void Keys_stop_at_a_drop(string row, float speed, float seconds, float end, int height)
    {
        Begin(row, speed);
        Hold(seconds, Key.D);
        var place = Player.Object.Position - Map.Object.Position;
        Assert.That(place.Y, Is.EqualTo(height * CMapCommon.RECT_HEIGHT).Within(0.1f));
        Assert.That(place.X, Is.EqualTo(end).Within(0.2f));
        Assert.That(place.Z, Is.EqualTo(Map.TopOf(new(2, 0, 1)).Z - Map.Object.Position.Z).Within(0.02f), "it goes straight on");
    }

    /// <summary>Its hull leads it to another edge than the one to which he steers.</summary>
    [GameTest]
    public void The_pinwheel_stops_at_the_edge_to_which_it_drives([Values(155, 170, 335)] float yaw)
    {
        PlayerData.Singleton.Add(new TankDataClass { tank_id = (int)TankType.T60, tank_level = 1 });
        LocalDBCtrl.SetSelectedTankType(TankType.T60);
        Begin("#####..", speed: 4);
        Player.Object.Rotation = Space.Turn(0, yaw);
        var start = Player.Object.Position;
        Hold(2.1f, Key.D);
        Assert.That((Player.Object.Position.Y, Vector3.Distance(Player.Object.Position, start)), Is.GreaterThan((start.Y - 0.1f, 3f)));
    }

    [GameTest]
    public void Who_goes_on_steering_there_falls()
    {
        Begin("#####..", speed: 4);
        Hold(4.5f, Key.D);
        Assert.That(Player.Object.Position.Y, Is.LessThan(-2));
    }

    /// <summary>A wall at its end leads him nowhere, however long he steers there.</summary>
    [GameTest]
    public void Who_steers_over_an_edge_at_a_slant_drives_along_it()
    {
        Begin("#####.. .......", speed: 4, last: "#####.. #####..");
        var start = Player.Object.Position;
        Hold(5, Key.D, Key.W);
        var way = Player.Object.Position - start;
        Assert.That((way.Y, way.Z), Is.GreaterThan((-0.1f, 4f)));
    }

    /// <summary>On the moon and between the banks of a valley, nobody can fall off.</summary>
    [GameTest]
    [TestCase("Game_SA_E1_2")]
    [TestCase("Game_SA_E7_2")]
    public void Nobody_is_held_where_there_is_no_drop(string level)
    {
        const int Places = 150, Ways = 8;
        LevelPlay.Enter(level, seconds: 0);
        while (NetGameController.instance?.state != GameState.InGame)
            Frames();
        Player.Injure(0);
        Player.BuffSpeed.BaseV = 15; // the faster, the farther he looks ahead
        for (var i = 0; i < Places * Ways; i++)
        {
            if (i % Ways == 0)
            {
                Player.Object.Position = NavGround.instance!.AnyPlace();
                Frames(Second / 2); // it comes down
            }
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Ways);
            Assert.That(new Brink(Player).Hold(new(sin, cos)).Share, Is.EqualTo(1).Within(0.001f), $"at {Player.Object.Position} to {sin:0.0}, {cos:0.0}");
        }
    }

    static void Begin(string row, float speed, string? last = null)
    {
        Enter($"SinglePlay/{last ?? row}/{row}/{row}/{row}/EX{row[2..]}");
        while (NetGameController.instance?.state != GameState.InGame)
            Frames();
        foreach (var (cell, block) in Map.Blocks!.All.ToArray())
            if (block.RawID == Block.Brick)
                Map.Blocks[cell] = block with { Wear = new QuadLife { l0 = 3, l1 = 3 } };
        Stand(new(2, row.Contains(" #") ? 1 : 0, 1));
        Player.BuffSpeed.BaseV = speed;
    }

    static void Hold(float seconds, params ReadOnlySpan<Key> keys)
    {
        foreach (var key in keys)
            InputDevices.Press(key);
        Frames((int)(seconds * Second));
        foreach (var key in keys)
            InputDevices.Release(key);
        Frames();
    }
}
