/*
 * Fires at 'e' before and after the first skill, which is aimed there too, with a toughness of
 * 1300.
 */
namespace Game.Battle.Shows;

[Resource("Game_SHOW_T100")]
sealed class T100Show() : SkillShow(TankType.T100)
{
    protected override string Stage => Open;
    protected override int? Toughness => 1300;
    protected override SceneObject[] Steps =>
    [
        Move('a'), Fire('e'), FirstSkill('e', says: "show_T100", delay: 1.5f), Fire('e', delay: 2), Rest(2),
    ];
}
