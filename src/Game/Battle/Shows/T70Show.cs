/*
 * Follows a single shot at 'e' with the first skill there, with a toughness of 1500.
 */
namespace Game.Battle.Shows;

[Resource("Game_SHOW_T70")]
sealed class T70Show() : SkillShow(TankType.T70)
{
    protected override string Stage => Open;
    protected override int? Toughness => 1500;
    protected override SceneObject[] Steps =>
    [
        Move('a'), Fire('e'), FirstSkill('e', says: "show_T70"), Rest(3),
    ];
}
