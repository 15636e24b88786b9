namespace Game.Battle.Shows;

/// <summary>A friend is under fire, until a shield stands before him.</summary>
[Resource("Game_SHOW_T30")]
sealed class T30Show() : SkillShow(TankType.T30)
{
    protected override string Stage => Open;
    protected override bool IsUnderFire => true;
    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>(base.Cast) { ['m'] = Friend() };

    protected override SceneObject[] Steps =>
    [
        Move('a'), FirstSkill('b', says: "show_T30", delay: 2.5f), Rest(3), Fire('e'), Rest(1),
    ];
}
