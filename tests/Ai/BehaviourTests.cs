/*
 * Drives tanks with a hand-made tree of few behaviours through a simulated battle and checks where
 * they end up or when they shoot. Each test opens a TestBattle, has Arena build the map, puts
 * marks and other tanks on it and then calls Drive. The battle must come first, because marks go
 * into whichever scene is active at that moment. battle.Frames lets time pass, and positions and
 * shots are read between or after those calls. The last test takes a complete mind from
 * Arena.Drive instead.
 */
using Game.Ai;
using Game.Ai.Behaviours;
using Game.Ai.Conditions;
using Game.Ai.Trees;
using Game.Combat;
using Game.Combat.Equipment;
using Tests.Net;
using Tests.Tanks;

namespace Tests.Ai;

/// <summary>What a tank does that has only a few behaviours.</summary>
public sealed class BehaviourTests
{
    /// <summary>
    /// The row of S in the wall map leaves one open cell at each end, so there is a way round on
    /// either side.
    /// </summary>
    const string Field = "......../......../......../......../......../........", Wall = "......../......../.SSSSSS./......../......../........";

    /// <summary>
    /// Wraps loose behaviours in one behaviour node and hands it to the other overload. Tests that
    /// need a condition build the branch themselves.
    /// </summary>
    static NetTankBody Drive(Vector3 at, params BTBehaviour[] behaviours)
    {
        var node = new SceneObject("do") { new BTBehaviourNode() };
        foreach (var behaviour in behaviours)
            node.Add(behaviour);
        return Drive(at, node);
    }

    /// <summary>
    /// The branch has to hang below a BTNode on the tank before the controller is added, so that
    /// the controller meets a tree that is already there.
    /// </summary>
    static NetTankBody Drive(Vector3 at, SceneObject branch) => TankField.Put("E1", at, team: 2, isPlayer: false, made =>
    {
        made.Get<TankPropertySetter>().setSpeed = 3.5f;
        made.Add(new SceneObject("tree") { new BTNode(), branch });
        made.Add(new BTTankController());
    });

    static SceneObject Mark(float x, float z) => Scene.Active.Add(new SceneObject("mark", at: new(x, 0, z)));

    /// <summary>
    /// Straight ahead it is 9 m, about 2.6 s at a speed of 3.5, so 3 s leave little room for
    /// dawdling. Past the wall the direct line would be 10 m, and 9 s allow for the detour.
    /// </summary>
    [GameTest]
    [TestCase(Field, 0, 6, 3, TestName = "Straight ahead")]
    [TestCase(Wall, 0, 7, 9, TestName = "Around a wall")]
    public void It_drives_to_a_place(string map, float x, float z, int seconds)
    {
        using var battle = new TestBattle("Tests/Game_SA_Arena");
        Arena.Build(map);
        var tank = Drive(new(0, 0, -3), new BTMoveTo { targetType = Destination.Target, target = Mark(x, z) });
        battle.Frames(seconds * Second);
        Assert.That(Vector3.Distance(tank.Object.Position, new(x, 0, z)), Is.LessThan(0.6f));
    }

    /// <summary>
    /// The E100 stands on the straight line from z = -5 to z = 7, and the E1 narrows the left side.
    /// Only Z is checked, so the tank may arrive somewhat to the side.
    /// </summary>
    [GameTest]
    public void It_goes_round_whoever_stands_in_its_way()
    {
        using var battle = new TestBattle("Tests/Game_SA_Arena");
        Arena.Build(Field);
        TankField.Put("E100", new(0, 0, 1));
        TankField.Put("E1", new(-3, 0, 1.5f));
        var tank = Drive(new(0, 0, -5), new BTMoveTo { targetType = Destination.Target, target = Mark(0, 7) });
        battle.Frames(7 * Second);
        Assert.That(tank.Object.Position.Z, Is.EqualTo(7).Within(0.6f));
    }

    [GameTest]
    public void It_drives_from_point_to_point_and_begins_again()
    {
        using var battle = new TestBattle("Tests/Game_SA_Arena");
        Arena.Build(Field);
        SceneObject[] points = [Mark(-4, 0), Mark(0, 4), Mark(4, 0)];
        var (tank, visits) = (Drive(new(0, 0, -3), new BTWayPointPatrol { wayPoints = points }), "");
        for (var step = 0; step < 15 * Second; step++)
        {
            battle.Frames();
            // FindIndex gives -1 while no point is within 0.6 m. A point is noted only if it
            // differs from the last one noted, so a stay of many frames counts once. The expected
            // 01201 shows that the first point follows the third.
            var near = Array.FindIndex(points, point => Vector3.Distance(point.Position, tank.Object.Position) < 0.6f);
            if (near >= 0 && !visits.EndsWith(near.ToString()))
                visits += near;
        }
        Assert.That(visits, Does.StartWith("01201"));
    }

    [GameTest]
    public void It_sidesteps_to_the_right_first_then_to_the_left()
    {
        // A constant chance makes each run the same; the expected turning points rest on it.
        Chance.Source = () => 0.5;
        using var battle = new TestBattle("Tests/Game_SA_Arena");
        Arena.Build(Field);
        TankField.Put("E1", new(0, 0, 7));
        var tank = Drive(default, new SceneObject("if") { new BTConditionNode(), new BTIfFoundEnemy(), new SceneObject("do") { new BTBehaviourNode(), new BTDodgeRectPatrol() } });
        var turns = new List<float>();
        // A turn is noted when one frame leads more than 2 cm against the current way. With way =
        // 1, going from x = 2.00 to 1.97 gives -0.03, so 2.00 is kept and way becomes -1. Smaller
        // steps back are passed over.
        for (var (step, last, way) = (0, 0f, 1f); step < 4 * Second; step++)
        {
            battle.Frames();
            var x = tank.Object.Position.X;
            if ((x - last) * way < -0.02f)
            {
                turns.Add(last);
                way = -way;
            }
            last = x;
        }
        Assert.That(turns[0], Is.EqualTo(2).Within(0.8f));
        Assert.That(turns[1], Is.EqualTo(-2).Within(0.8f));
    }

    [GameTest]
    [TestCase(1f, 1), TestCase(2.5f, 2)]
    public void It_fires_after_a_while_and_not_before_its_gun_is_loaded(float lockTime, int shots)
    {
        using var battle = new TestBattle("Tests/Game_SA_Arena");
        Arena.Build(Field);
        TankField.Put("E1", new(0, 0, 7));
        var tank = Drive(default, new SceneObject("if") { new BTConditionNode(), new BTIfFoundEnemy(), new SceneObject("do") { new BTBehaviourNode(), new BTAttack { lockTime = lockTime } } });
        var times = new List<double>();
        tank.onFireAt += _ => times.Add(Time.Now);
        var start = Time.Now;
        // shots only sets how long the battle runs: for 2.5 s and 2 shots that is 5 s and ten
        // frames more. A second shot is checked only if it came, and then it must keep at least
        // lockTime from the first.
        battle.Frames((int)(lockTime * shots * Second) + 10);
        Assert.That(times, Is.Not.Empty);
        Assert.That(times[0] - start, Is.EqualTo(lockTime).Within(0.1));
        if (times.Count > 1)
            Assert.That(times[1] - times[0], Is.GreaterThanOrEqualTo(lockTime));
    }

    [GameTest]
    public void Who_has_fallen_off_the_ground_for_tanks_comes_back()
    {
        using var battle = new TestBattle("Tests/Game_SA_Arena");
        Arena.Build("......../......../...~~.../...~~.../......../........");
        // A wait of 1000 s outlasts the test, so no behaviour of its own drives the tank out of
        // the water in the middle.
        var tank = Drive(new(0, 0, -5), new BTWaitSeconds { keepSeconds = 1000 });
        battle.Frames(5);
        tank.ChangePosition(new(0, 0, 0.5f));
        battle.Frames(3 * Second);
        Assert.That(tank.inWater, Is.False);
    }

    /// <summary>Each hears the other behind a sponge that both could push away, but for the other. Both once stood there until somebody else came.</summary>
    [GameTest]
    public void Two_who_hear_each_other_and_come_no_nearer_go_their_ways()
    {
        Chance.Source = new Random(2).NextDouble; // some need a minute or two
        using var battle = new TestBattle("Tests/Game_SA_Arena");
        Arena.Build("SSSSSSSSSSSSSS/............../SSSSSSSSSSSSSS");
        Template.Make("Arenas/Sponge/Pink", turn: new(0, 90, 0));
        var tanks = new[] { -1, 1 }.Select(side => Arena.Drive(BTAILevel.DodgePVPAI, new(side * 1.9f, 0, 0), yaw: -90 * side)).ToArray();
        // Arena.Drive puts both into team 2. One has to change sides, or they would not be
        // enemies.
        tanks[0].teamID = 1;
        battle.Frames(1);
        Assert.That(tanks[0].turret!.CanSee(tanks[1]), Is.False);
        var farthest = 0f;
        // They begin 3.8 m apart. The distance is looked at once a second, and the loop ends as
        // soon as it exceeds 7 m or after 40 s.
        for (var second = 0; second < 40 && farthest <= 7; second++)
        {
            battle.Frames(Second);
            farthest = Math.Max(farthest, Vector3.Distance(tanks[0].Object.Position, tanks[1].Object.Position));
        }
        Assert.That(farthest, Is.GreaterThan(7));
    }
}
