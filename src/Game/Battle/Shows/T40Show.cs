/*
 * Fires at 'e' and then 'l' before using the first skill at 'e'.
 */
namespace Game.Battle.Shows;

[Resource("Game_SHOW_T40")]
sealed class T40Show() : SkillShow(TankType.T40)
{
    protected override SceneObject[] Steps =>
    [
        Move('a'), Fire('e'), Fire('l', delay: 1.5f), FirstSkill('e', says: "show_T40", delay: 0.5f), Rest(3),
    ];
}
