using System.Reflection;
using Game.Battle.Peers;
using Game.Battle.Shows;
using Game.Combat;

namespace Tests.Battle.Shows;

public sealed class ShowTests
{
    /// <summary>Seconds.</summary>
    const float Longest = 25;

    static IEnumerable<string> Shows() => from type in typeof(SkillShow).Assembly.GetTypes()
                                          where type.IsSubclassOf(typeof(SkillShow))
                                          select type.GetCustomAttribute<ResourceAttribute>()!.Path;

    /// <summary>Each tank with a skill has a show: it drives in, nobody falls until it uses its skill, and somebody does then. It lives, and the show leads home.</summary>
    [GameTest, TestCaseSource(nameof(Shows))]
    public void A_show_tells_how_a_skill_wins(string scene)
    {
        TankNetWorkManager.SharedManager.ApiStartClient_Standalone(scene);
        Frames(5);
        var hero = (NetTankBody)BaseCampObject.localCampObject!;
        var (start, began, hasDriven, hasUsedSkill, hasWon) = (hero.Object.Position, Time.Now, false, false, false);
        var story = new List<string>();
        BaseLifeObject.onGotDamageInfoGlobal += (info, victim, _) =>
        {
            story.Add($"after {Time.Now - began:0.0} s {victim.Object.Name} has {victim.hp} left");
            Assert.That(victim.hp > 0 || victim != hero && hasUsedSkill, story[^1]);
            hasWon |= victim.hp <= 0;
        };
        while (Time.Now - began < Longest && hero.Alive() != null)
        {
            hasDriven |= Vector3.Distance(hero.Object.Position, start) > 3;
            hasUsedSkill |= hero.Skills.Any(static skill => !skill.Cooldown.FinishedCD);
            Frames(1);
        }
        Assert.That((hasDriven, hasWon), Is.EqualTo((true, true)), string.Join(", ", story));
        Assert.That(Scene.ActivePath, Does.Not.Contain("SHOW"));
    }
}
