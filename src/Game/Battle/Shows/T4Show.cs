/*
 * Follows one shot at 'e' with the first skill there.
 */
namespace Game.Battle.Shows;

[Resource("Game_SHOW_T4")]
sealed class T4Show() : SkillShow(TankType.T4)
{
    protected override SceneObject[] Steps =>
    [
        Move('a'), Fire('e'), FirstSkill('e', says: "show_T4"), Rest(2.5f),
    ];
}
