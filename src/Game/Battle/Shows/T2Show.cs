/*
 * Fires once at 'e', then uses the first skill at 'i'.
 */
namespace Game.Battle.Shows;

[Resource("Game_SHOW_T2")]
sealed class T2Show() : SkillShow(TankType.T2)
{
    protected override SceneObject[] Steps =>
    [
        Move('a'), Fire('e'), FirstSkill('i', says: "show_T2"), Rest(5),
    ];
}
