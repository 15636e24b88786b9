namespace Game.Battle.Shows;

/// <summary>One broadside does not do it, but the blade of the other takes his turret along: and with that the Magnet fires at the next one.</summary>
[Resource("Game_SHOW_T50")]
sealed class T50Show() : SkillShow(TankType.T50)
{
    protected override string Stage => Open;

    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>(base.Cast)
    {
        ['e'] = Foe(3000), ['k'] = Foe(),
    };

    protected override SceneObject[] Steps =>
    [
        Move('a'), Fire('e'), FirstSkill('e', says: "show_T50", delay: 2), Move(Middle('e') + new Vector3(1.5f, 0, 2.5f), delay: 2), Move('h'), Fire('k'),
    ];
}
