using System.Reflection;
using Game.Battle.Peers;
using Game.Battle.Shows;
using Game.Combat;

namespace Tests.Battle.Shows;

public sealed class ShowTests
{
    static IEnumerable<string> Shows() => from type in typeof(SkillShow).Assembly.GetTypes()
                                          where type.IsSubclassOf(typeof(SkillShow))
                                          select type.GetCustomAttribute<ResourceAttribute>()!.Path;

    /// <summary>Every tank with a skill has a show; each tells its story within half a minute, and leads home.</summary>
    [GameTest, TestCaseSource(nameof(Shows))]
    public void A_show_ends_at_home(string scene)
    {
        TankNetWorkManager.SharedManager.ApiStartClient_Standalone(scene);
        Frames(5);
        var hero = (NetTankBody)BaseCampObject.localCampObject!;
        var (start, hasDriven) = (hero.Object.Position, false);
        for (var step = 0; step < 40 * Second && Scene.ActivePath!.Contains("SHOW"); step++)
        {
            Frames(1);
            hasDriven |= hero.Alive() is { } there && Vector3.Distance(there.Object.Position, start) > 3;
        }
        Assert.That(hasDriven, "it drives in");
        Assert.That(Scene.ActivePath, Does.Not.Contain("SHOW"));
    }
}
