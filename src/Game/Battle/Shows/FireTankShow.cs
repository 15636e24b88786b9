/*
 * Fires at the walled enemy, then aims the first skill past him at h.
 */
namespace Game.Battle.Shows;

[Resource("Game_SHOW_FireTank")]
sealed class FireTankShow() : SkillShow(TankType.FireTank)
{
    protected override SceneObject[] Steps =>
    [
        Move('m'), Fire('e'), FirstSkill('h', says: "show_FireTank"), SecondSkill('e', delay: 2), Rest(2),
    ];
}
