/*
 * Aims both shots and the first skill at 'e', with a toughness of 1300 and a short rest last.
 */
namespace Game.Battle.Shows;

[Resource("Game_SHOW_T200")]
sealed class T200Show() : SkillShow(TankType.T200)
{
    protected override string Stage => Open;
    protected override int? Toughness => 1300;
    protected override SceneObject[] Steps =>
    [
        Move('a'), Fire('e'), FirstSkill('e', says: "show_T200", delay: 1.5f), Fire('e', delay: 2.5f), Rest(1),
    ];
}
