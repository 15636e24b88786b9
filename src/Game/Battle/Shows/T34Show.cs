/*
 * Uses the second skill at 'g' before driving there, then the first at 'e' from 'h'.
 */
namespace Game.Battle.Shows;

[Resource("Game_SHOW_T34")]
sealed class T34Show() : SkillShow(TankType.T34)
{
    protected override SceneObject[] Steps =>
    [
        Move('a'), Fire('e'), SecondSkill('g', says: "show_T34"), Move('g'), Move('h'), FirstSkill('e'), Fire('e', delay: 1.5f),
    ];
}
