namespace Game.Battle.Shows;

/// <summary>Behind the wall stands a friend of the enemy, just as far beside him as the place at which the hero fires is beside the hero.</summary>
[Resource("Game_SHOW_PuppetTank")]
sealed class PuppetTankShow() : SkillShow(TankType.PuppetTank)
{
    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>(base.Cast) { ['h'] = base.Cast['e'] };

    protected override SceneObject[] Steps =>
    [
        Move('b'), Fire('e'), FirstSkill('e', says: "show_PuppetTank"), Fire('e', delay: 2.2f), Rest(3),
    ];
}
