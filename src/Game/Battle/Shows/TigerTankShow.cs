/*
 * Fires at 'e', uses the first skill at 'h', then fires at 'e' again.
 */
namespace Game.Battle.Shows;

[Resource("Game_SHOW_TigerTank")]
sealed class TigerTankShow() : SkillShow(TankType.TigerTank)
{
    protected override SceneObject[] Steps =>
    [
        Move('a'), Fire('e'), FirstSkill('h', says: "show_TigerTank"), Fire('e', delay: 1), Rest(1),
    ];
}
