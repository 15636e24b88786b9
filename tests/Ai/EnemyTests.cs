/*
 * Checks what EnemyTanksSetter does to the objects below its parent once that parent enters the
 * scene. The test starts a server on a named scene, builds a parent with tanks, a thing that is no
 * tank and some objects to be switched off, and then reads teams, drivers and switches. The two
 * templates only give the scene names something empty to load.
 */
using Game.Ai;
using Game.Combat;
using Game.Combat.Driving;
using Tests.Net;

namespace Tests.Ai;

/// <summary>How the things below a parent become enemies.</summary>
public sealed class EnemyTests
{
    /// <summary>
    /// Stands for a tank that brings its own driver, which must stay the only one.
    /// </summary>
    sealed class OwnDriver : NPCTankController;

    [Resource("Tests/Game_SA_E2_71")]
    sealed class Level : Template { protected override SceneObject Build(string name) => new(name); }

    [Resource("Tests/Game_SHOW_E2")]
    sealed class Show : Template { protected override SceneObject Build(string name) => new(name); }

    [GameTest]
    [TestCase("Tests/Game_SA_E2_71", false, "driven,driven,own,", TestName = "Who has no driver gets one, but only tanks do")]
    [TestCase("Tests/Game_SA_E2_71", true, ",,own,", TestName = "Some stand still")]
    [TestCase("Tests/Game_SHOW_E2", false, ",,own,", TestName = "In a show, somebody else drives them")]
    public void All_below_are_enemies(string scene, bool dontAddAIController, string drivers)
    {
        new MemoryNet().Join();
        Network.OnlineScene = scene;
        Network.StartServer();
        Frames(2);
        // A draft is not yet in the scene, so it can be switched off or given a driver before the
        // setter sees it.
        SceneObject Tank(bool isActive = true)
        {
            var tank = Template.Draft("Tests/PlainTank");
            tank.SetActive(isActive);
            return tank;
        }
        var own = Tank();
        own.Add(new OwnDriver());
        var parent = Scene.Active.Add(new SceneObject("enemies")
        {
            new EnemyTanksSetter { dontAddAIController = dontAddAIController },
            Tank(), new("group") { Tank(isActive: false), new("DisableRoot") }, own, Template.Draft("Tests/Life"), new("DisableRoot 2"), new("no DisableRoot"),
        });
        var enemies = parent.FindAllBelow<BaseLifeObject>(inactive: true);
        Assert.That(enemies.Select(static enemy => (enemy.teamID, enemy.controledByPlayer, enemy.invincible)), Is.All.EqualTo((1, false, false)));
        // Each enemy gives one entry between commas, and several drivers on one would be joined by
        // a plus. The last entry stays empty because Life is no tank.
        Assert.That(string.Join(',', enemies.Select(static enemy => string.Join('+',
            enemy.Object.Components.ToArray().OfType<NPCTankController>().Select(static driver => driver is OwnDriver ? "own" : "driven")))),
            Is.EqualTo(drivers));
        // Only a direct child whose name begins with DisableRoot is switched off. The one inside
        // the group and the one named "no DisableRoot" stay on.
        Assert.That(parent.Children.ToArray().Where(static child => !child.IsSwitchedOn).Select(static child => child.Name), Is.EqualTo(new[] { "DisableRoot 2" }));
        Assert.That(parent.Find("group")!.Find("DisableRoot")!.IsSwitchedOn);
    }
}
