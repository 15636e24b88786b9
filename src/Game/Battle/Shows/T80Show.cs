/*
 * Runs under fire, so the first skill comes before any shot; two shots at 'e' follow, with a
 * toughness of 1200.
 */
namespace Game.Battle.Shows;

[Resource("Game_SHOW_T80")]
sealed class T80Show() : SkillShow(TankType.T80)
{
    protected override string Stage => Open;
    protected override bool IsUnderFire => true;
    protected override int? Toughness => 1200;
    protected override SceneObject[] Steps =>
    [
        Move('a'), FirstSkill('e', says: "show_T80", delay: 2), Rest(3), Fire('e'), Fire('e', delay: 1.5f), Rest(1),
    ];
}
