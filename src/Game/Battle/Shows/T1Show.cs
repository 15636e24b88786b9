/*
 * Fires at 'e', then uses the first skill at 'd' and 'h' before another shot.
 */
namespace Game.Battle.Shows;

[Resource("Game_SHOW_T1")]
sealed class T1Show() : SkillShow(TankType.T1)
{
    protected override SceneObject[] Steps =>
    [
        Move('a'), Fire('e'), FirstSkill('d', says: "show_T1"), Move('d'), Move('h'), FirstSkill('h'), Fire('e', delay: 1.5f),
    ];
}
