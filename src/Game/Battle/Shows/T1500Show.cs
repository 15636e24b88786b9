/*
 * Puts the first skill between two shots at 'e', with a toughness of 2600, then rests.
 */
namespace Game.Battle.Shows;

[Resource("Game_SHOW_T1500")]
sealed class T1500Show() : SkillShow(TankType.T1500)
{
    protected override string Stage => Open;
    protected override int? Toughness => 2600;
    protected override SceneObject[] Steps =>
    [
        Move('a'), Fire('e'), FirstSkill('e', says: "show_T1500"), Fire('e', delay: 1), Rest(3),
    ];
}
