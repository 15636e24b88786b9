using System.Reflection;
using Game.Ai.Navigation;
using Game.Battle;
using Game.Combat;
using Game.DevTools.Bouts;
using Tests.Net;

namespace Tests.Ai;

/// <summary>All characters fight each other on each map of the game. Nobody dies, and nobody may get stuck.</summary>
public sealed class SoakTests
{
    /// <summary>Seconds that each may spend within a metre: to look around, or to aim again and again without a turret. Then those that others may push him into water.</summary>
    const float LongestStay = 15, LongestBath = 4;

    static readonly (BTAILevel Mind, TankType Type)[] Crew =
    [
        (BTAILevel.Simple, TankType.E1), (BTAILevel.DodgeFire, TankType.E2), (BTAILevel.DodgePVPAI, TankType.E5), (BTAILevel.CasualPVPAI, TankType.E10),
        (BTAILevel.Chasing, TankType.E9), (BTAILevel.Crazy, TankType.E100),
    ];

    static IEnumerable<string> Scenes() => from type in typeof(DrawnScene).Assembly.GetTypes()
                                           where type.IsSubclassOf(typeof(DrawnScene)) && !type.IsAbstract
                                           select type.GetCustomAttribute<ResourceAttribute>()!.Path;

    [GameTest, TestCaseSource(nameof(Scenes))]
    public void Nobody_gets_stuck(string scene) => Fight(scene, seconds: 40);

    /// <summary>Some corners catch somebody only after a while: run it for a map that is new.</summary>
    [Explicit, GameTest, TestCaseSource(nameof(Scenes))]
    public void Nobody_gets_stuck_in_a_long_battle(string scene) => Fight(scene, seconds: 120);

    static void Fight(string scene, int seconds)
    {
        Chance.Source = new Random(2).NextDouble;
        var plan = Template.Draft(scene);
        var (map, somewhere) = (((DrawnShape)plan.FindBelow<NavGround>()!.Shape).Map, plan.FindBelow<NetTankBody>(inactive: true)?.Object.Position ?? default);
        using var battle = new TestBattle("Tests/Game_SA_Arena");
        Ring.Build(map);
        var watched = Crew.Select(one => new Watched(Arena.Drive(one.Mind, NavGround.instance!.AnyPlace(somewhere), one.Type))).ToArray();
        for (var step = 0; step < seconds * Second; step++)
        {
            battle.Frames();
            foreach (var one in watched)
                one.Look();
        }
    }

    sealed class Watched
    {
        readonly NetTankBody tank;
        Vector3 mark;
        float stay, bath;

        public Watched(NetTankBody tank)
        {
            (this.tank, mark) = (tank, tank.Object.Position);
            tank.teamID = 0;
        }

        public void Look()
        {
            tank.hp = tank.maxHp;
            var place = tank.Object.Position;
            stay += Time.Step;
            bath = tank.inWater ? bath + Time.Step : 0;
            if (Vector3.Distance(place, mark) > 1)
                (mark, stay) = (place, 0);
            Assert.That(stay, Is.LessThan(LongestStay), $"{tank.tankType} stays at {place} at {Time.Now:0} s");
            Assert.That(bath, Is.LessThan(LongestBath), $"{tank.tankType} bathes at {place} at {Time.Now:0} s");
        }
    }
}
