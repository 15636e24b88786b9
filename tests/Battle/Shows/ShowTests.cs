/*
 * Plays the skill shows in the real game and tests how a story step hands the camera to another
 * hero. The first test takes its cases by reflection from the subclasses of SkillShow, so a new
 * show is tested without being listed here. It watches damage through a global event while the
 * frames run, and polls position and cooldowns between them. The second test builds a small field
 * by hand and looks at the camera halfway and at the end.
 */
using System.Reflection;
using Game.Battle.Levels;
using Game.Battle.Peers;
using Game.Battle.Shows;
using Game.Combat;
using Game.Presentation.Cameras;
using Tests.Net;
using Tests.Tanks;

namespace Tests.Battle.Shows;

public sealed class ShowTests
{
    /// <summary>Seconds.</summary>
    const float Longest = 25;

    /// <summary>
    /// A show without a ResourceAttribute stops the run while the cases are being gathered, because
    /// the path is read from the attribute without a check for null.
    /// </summary>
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
            // The line is added before the check, so that story[^1] in the message describes this
            // very hit.
            story.Add($"after {Time.Now - began:0.0} s {victim.Object.Name} has {victim.hp} left");
            // And binds closer than or: a victim with hit points left passes, but one at zero
            // passes only if it isn't the hero and the skill has been used.
            Assert.That(victim.hp > 0 || victim != hero && hasUsedSkill, story[^1]);
            hasWon |= victim.hp <= 0;
        };
        while (Time.Now - began < Longest && hero.Alive() != null)
        {
            hasDriven |= Vector3.Distance(hero.Object.Position, start) > 3;
            // A running cooldown counts as use. The flag keeps its value, since the cooldown may
            // have finished again by the time somebody falls.
            hasUsedSkill |= hero.Skills.Any(static skill => !skill.Cooldown.FinishedCD);
            Frames(1);
        }
        Assert.That((hasDriven, hasWon), Is.EqualTo((true, true)), string.Join(", ", story));
        Assert.That(Scene.ActivePath, Does.Not.Contain("SHOW"));
    }

    [GameTest]
    public void The_camera_glides_to_another_hero_before_the_story_goes_on()
    {
        using var battle = new TestBattle("Tests/Game_SHOW_Field");
        var rig = Template.Make("System/CameraRig");
        var (first, second) = (TankField.Put("E1"), TankField.Put("E2", new(10, 0, 0)));
        Scene.Active.Add(new SceneObject("heroes") { new PlayerTankSetter { dontAddController = true } });
        BaseCampObject.localCampObject = first;
        first.SetTargetForCameraFollow();
        battle.Frames(2 * Second);
        var step = Scene.Active.Add(new SceneObject("step") { new AutoPlayStep { controlMode = AutoPlayStep.ControlMode.ChangeProtagonist, activateObjs = [second.Object] } });
        step.Get<AutoPlayStep>().DoAction();
        // Two thirds of a second is on purpose too short: the rig must be between the heroes at 0
        // and 10, and the step still active, although control has already changed hands.
        battle.Frames(Second * 2 / 3);
        Assert.That((BaseCampObject.localCampObject, step.IsActive), Is.EqualTo((second, true)));
        Assert.That(rig.Position.X, Is.InRange(2, 8));
        battle.Frames(Second);
        Assert.That((step.IsActive, rig.Get<SmoothFollow>().IsEnabled), Is.EqualTo((false, true)));
        Assert.That(rig.Position.X, Is.EqualTo(10).Within(0.5f));
    }
}
