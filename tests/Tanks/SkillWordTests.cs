using Game.Combat.Skills;
using Game.Data.Tanks;
using Game.Showcase;

namespace Tests.Tanks;

public class SkillWordTests
{
    /// <summary>It stands in the key of the skill until the player has used that once. There are two keys.</summary>
    [GameTest]
    public void A_word_says_what_each_skill_does() =>
        Assert.That(from tank in ShowSingleTankController.Tanks
                    let skills = Template.Draft(ResourcePath.TankRoot + tank).FindAllBelow<Skill>(inactive: true).Count
                    from place in Enumerable.Range(0, Math.Min(skills, 2))
                    let key = SkillIcon.KeyOf(tank, place)
                    where !Localization.HasKey(key)
                    select key, Is.Empty);
}
