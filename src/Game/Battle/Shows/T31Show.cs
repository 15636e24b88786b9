namespace Game.Battle.Shows;

/// <summary>A friend is under fire, until a globe stands over him.</summary>
[Resource("Game_SHOW_T31")]
sealed class T31Show() : SkillShow(TankType.T31)
{
    protected override string Stage => Open;
    protected override bool IsUnderFire => true;
    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>(base.Cast) { ['m'] = Friend() };

    protected override SceneObject[] Steps =>
    [
        Move('a'), FirstSkill('m', says: "show_T31", delay: 2.5f), Rest(3.5f), Fire('e'), Rest(1.5f),
    ];
}
