using Game.Data.Checks;
using Game.Tanks.Kit;

namespace Tests.Tanks;

public class SkillCheckTests
{
    /// <summary>The word stands in the key of the skill until the player has used that once. There are two keys.</summary>
    [GameTest]
    public void Whoever_builds_a_tank_hears_which_words_it_lacks()
    {
        Assert.That(new SkillCheck().Faults(), Is.Empty);
        Assert.That(new[] { "skill_T34_2", "T34Desc" }.Select(Localization.dictionary.Remove), Is.All.True);
        Assert.That(new SkillCheck().Faults().Concat(new NamedTextCheck().Faults()), Is.EqualTo(new[]
        {
            "T34: its skill has no word: there is no text \"skill_T34_2\" in TankLocalization.",
            "Tables/TankProperties.json: there is no text \"T34Desc\" in TankLocalization.",
        }));
    }
}
