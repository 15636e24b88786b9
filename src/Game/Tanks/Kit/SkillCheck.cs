using Game.Combat.Skills;
using Game.Data.Tanks;

namespace Game.Tanks.Kit;

/// <summary>Whether each tank is built, and players can learn what its skills do: by an icon, a word, and a show.</summary>
public sealed class SkillCheck : ContentCheck
{
    /// <summary>A tank has no more keys for skills.</summary>
    const int Keys = 2;

    /// <summary>Without its row in the tables, which others look for, a tank can't be made.</summary>
    public override IEnumerable<string> Faults() =>
        TankEnumTool.AllTankTypes.Where(static tank => TableReader.TankPropertiesTable.ContainsKey((int)tank)).SelectMany(FaultsOf);

    static IEnumerable<string> FaultsOf(TankType tank)
    {
        if (!Template.Has(ResourcePath.TankRoot + tank))
        {
            yield return $"{tank}: nobody has built it: there is no template {ResourcePath.TankRoot}{tank}.";
            yield break;
        }
        var skills = Template.Draft(ResourcePath.TankRoot + tank).FindAllBelow<Skill>(inactive: true).Count;
        foreach (var key in Enumerable.Range(0, Math.Min(skills, Keys)).Select(place => SkillIcon.KeyOf(tank, place)))
        {
            if (!Resources.HasText($"icons/{key}"))
                yield return $"{tank}: its skill has no icon: there is no icons/{key}.svg.";
            if (!Localization.dictionary.ContainsKey(key))
                yield return $"{tank}: its skill has no word: there is no text \"{key}\" in TankLocalization.";
        }
        if (skills > 0 && !Template.Has($"Game_SHOW_{tank}"))
            yield return $"{tank}: nobody shows what its skill is good for: there is no template Game_SHOW_{tank}.";
    }
}
