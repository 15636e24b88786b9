/*
 * Aims the second skill at a, where the hero already stands, then the first at the enemy.
 */
namespace Game.Battle.Shows;

[Resource("Game_SHOW_SpaceTank")]
sealed class SpaceTankShow() : SkillShow(TankType.SpaceTank)
{
    protected override SceneObject[] Steps =>
    [
        Move('a'), Fire('e'), SecondSkill('a', says: "show_SpaceTank"), FirstSkill('e', delay: 0.2f), Rest(3),
    ];
}
