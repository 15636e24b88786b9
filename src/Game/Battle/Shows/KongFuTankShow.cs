namespace Game.Battle.Shows;

/// <summary>A card of each colour: red hurts, yellow hampers, green protects. That is a chain; with the next, blue leaps.</summary>
[Resource("Game_SHOW_KongFuTank")]
sealed class KongFuTankShow() : SkillShow(TankType.KongFuTank)
{
    /// <summary>He stands nearer than usual: each blow drives him back.</summary>
    protected override string Stage => Open.Replace(".e.", "e..");

    protected override int? Toughness => 1500;
    protected override bool IsUnderFire => true;

    protected override SceneObject[] Steps =>
    [
        Move('a'), FirstSkill('e', says: "show_KongFuTank"), Combo("23", 'e'), Combo("013", 'e'), Combo("021", 'e'),
        FirstSkill('e', delay: 3), Combo("203", 'e'), Rest(3),
    ];
}
