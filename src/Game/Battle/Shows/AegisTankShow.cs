/*
 * Plays both skills on the open stage, without a plain shot, before an enemy with 2500 hit points
 * who fires too.
 */
namespace Game.Battle.Shows;

[Resource("Game_SHOW_AegisTank")]
sealed class AegisTankShow() : SkillShow(TankType.AegisTank)
{
    protected override string Stage => Open;
    protected override bool IsUnderFire => true;
    protected override int? Toughness => 2500;
    protected override SceneObject[] Steps =>
    [
        Move('a'), FirstSkill('e', says: "show_AegisTank", delay: 2), Rest(4), SecondSkill('e'), Rest(2),
    ];
}
