using Game.Ai.Navigation;
using Game.Battle.Lessons;
using Game.Battle.Levels;
using Game.Battlefield.Props;
using Tests.Battle.Chapters;
using static Tests.Battle.LevelPlay;

namespace Tests.Battle.Levels;

/// <summary>Whoever does nothing but follow the yellow arrow.</summary>
public sealed class ArrowTests
{
    /// <summary>Metres: as near as that he sees an enemy, and no arrow is there any more.</summary>
    const float Sight = 11;

    /// <summary>Higher up sits only who comes down by himself, in metres; and below the ground is who has gone for a while.</summary>
    const float High = 6;

    /// <summary>Seconds in which he has to be there.</summary>
    const int Longest = 45;

    /// <summary>Where nobody stands at the cube as long as all is as it begins: it is in a stack, behind a screen, in a hole or in the air, or one is thrown back at once.</summary>
    static readonly string[] Closed = ["Game_SA_E2_4", "Game_SA_E4_1", "Game_SA_E6_1", "Game_SA_E7_1", "Game_SA_E8_0"];

    /// <summary>To each enemy, as if he were the last: from the cube, and from anywhere.</summary>
    [GameTest, TestCaseSource(typeof(ChapterTests), nameof(ChapterTests.Levels))]
    public void The_arrow_leads_from_everywhere_to_each_enemy(string level)
    {
        Chance.Source = new Random(1).NextDouble;
        Enter(level);
        HoldDrivers();
        TeachStep.currentTeachStep?.Object.Parent!.Destroy();
        foreach (var part in Foes.Alive.SelectMany(static foe => foe.Object.FindAllBelow<Collider>()).ToArray())
            part.IsEnabled = false; // he would shoot who is in his way
        foreach (var foe in Foes.Alive)
            foe.RigidBody!.IsKinematic = true;
        var (start, goal) = (Player.Object.Position, default(Vector3?));
        Scene.Active.Add(new SceneObject("arrow") { new TrailArrow { Patience = 0, Detour = Scene.Find<TrailArrow>()!.Detour, FindGoal = _ => goal }.As(out var arrow) });
        Vector3[] places = [NavGround.instance!.AnyPlace(start), NavGround.instance.AnyPlace(start), .. Closed.Contains(level) ? [] : new[] { Scene.Find<CubeBonus>()!.Object.Position }];
        var (gate, lost) = (Scene.Find<Gate>()?.Object.Position.Z ?? float.MaxValue, new List<string>());
        foreach (var foe in Foes.Alive.Select(static foe => foe.Object).Where(foe => MathF.Abs(foe.Position.Y) < High && foe.Position.Z < gate).ToArray())
            foreach (var place in places)
            {
                Player.ChangePosition(place);
                goal = foe.Position;
                Frames(Second / 2);
                if (!Follow(arrow, foe))
                    lost.Add($"from {place:0.0} to {foe.Position:0.0} he comes to {Player.Object.Position:0.0}");
            }
        Assert.That(lost, Is.Empty);

        bool Follow(TrailArrow arrow, SceneObject foe)
        {
            for (var i = 0; i < Longest * Second; i++, Frames())
            {
                goal = foe.Position;
                Player.hp = Player.maxHp;
                var (here, isPause) = (Player.Object.Position, i / Second % 5 == 4); // some devices wait until he lets go of his keys
                if (!arrow.Look.IsActive && Vector3.Distance(here, foe.Position) < Sight && new ShownWay().IsFound(here, foe.Position))
                    return true;
                if (arrow.Look.IsActive && !isPause)
                    Player.ApplyMoveTowards((arrow.Object.Position - here).XZ_To_Vector2(), 1);
            }
            return false;
        }
    }

    /// <summary>Below him, one sees less far than beside him.</summary>
    [GameTest, TestCase(9, 0, false), TestCase(0, -5, false), TestCase(0, -9, true)]
    public void The_arrow_leads_to_who_stands_near_but_beside_the_picture(float x, float z, bool isSeen)
    {
        Enter("Game_SA_E1_1");
        HoldDrivers();
        Player.ChangePosition(new(0, 0.2f, 0));
        Frames(Second);
        Scene.Active.Add(new SceneObject("arrow") { new TrailArrow { Patience = 0, FindGoal = here => here + new Vector3(x, 0, z) }.As(out var arrow) });
        Frames(Second);
        Assert.That(arrow.Look.IsActive, Is.EqualTo(isSeen));
    }

    /// <summary>The computer's drivers go round it, and round the beaver.</summary>
    [GameTest]
    public void The_arrow_leads_through_the_hedge_down_to_the_river()
    {
        Enter("Game_SA_E1_2");
        HoldDrivers();
        var (way, foe) = (new ShownWay(), Foes.Alive.Where(static foe => foe.Object.Position.Y < 1).MinBy(static foe => foe.Object.Position.Z)!.Object.Position);
        Player.ChangePosition(new(-13.5f, 2, -12));
        for (var i = 0; i < 7 * Second && Vector3.Distance(Player.Object.Position, foe) > 5; i++, Frames())
            Player.ApplyMoveTowards((way.Follow(Player.Object.Position, foe, 3).Place - Player.Object.Position).XZ_To_Vector2(), 1);
        Assert.That(Vector3.Distance(Player.Object.Position, foe), Is.LessThan(5), $"{Player.Object.Position}");
    }
}
