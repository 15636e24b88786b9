using Game.Combat.Skills;
using Game.Data.Tanks;
using Game.Showcase;

namespace Tests.Tanks;

public class SkillWordTests
{
    /// <summary>The word stands in the key of the skill until the player has used that once. There are two keys.</summary>
    [GameTest]
    public void Each_skill_has_an_icon_and_a_word_of_its_own() =>
        Assert.That(from tank in ShowSingleTankController.Tanks
                    let skills = Template.Draft(ResourcePath.TankRoot + tank).FindAllBelow<Skill>(inactive: true).Count
                    from place in Enumerable.Range(0, Math.Min(skills, 2))
                    let key = SkillIcon.KeyOf(tank, place)
                    where !Localization.HasKey(key) || SkillIcon.Of(tank, place) != key
                    select key, Is.Empty);
}
