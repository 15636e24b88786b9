/*
 * Fires once at an enemy with 1200 hit points who shoots too, then uses the second skill before
 * the first.
 */
namespace Game.Battle.Shows;

[Resource("Game_SHOW_GatherTank")]
sealed class GatherTankShow() : SkillShow(TankType.GatherTank)
{
    protected override string Stage => Open;
    protected override int? Toughness => 1200;
    protected override bool IsUnderFire => true;
    protected override SceneObject[] Steps =>
    [
        Move('a'), Fire('e'), SecondSkill('e', says: "show_GatherTank"), FirstSkill('e', delay: 2.5f), Rest(3),
    ];
}
