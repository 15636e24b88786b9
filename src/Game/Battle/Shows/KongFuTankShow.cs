namespace Game.Battle.Shows;

/// <summary>A card of each colour: red hurts, yellow hampers, green protects. That is a chain; with the next, blue leaps.</summary>
[Resource("Game_SHOW_KongFuTank")]
sealed class KongFuTankShow() : SkillShow(TankType.KongFuTank)
{
    protected override string Stage => Open;

    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>(base.Cast)
    {
        ['e'] = With(Foe(1500), static () => new FiresAtHero()),
    };

    protected override SceneObject[] Steps =>
    [
        Move('a'), FirstSkill('e', says: "show_KongFuTank"), Combo("23", 'e'), Combo("013", 'e'), Combo("021", 'e'),
        FirstSkill('e', delay: 3), Combo("203", 'e'), Rest(3),
    ];
}
