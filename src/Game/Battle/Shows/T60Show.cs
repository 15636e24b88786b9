/*
 * Needs a toughness of 2000, for three more shots at 'e' follow the first shot and the skill.
 */
namespace Game.Battle.Shows;

[Resource("Game_SHOW_T60")]
sealed class T60Show() : SkillShow(TankType.T60)
{
    protected override string Stage => Open;
    protected override int? Toughness => 2000;
    protected override SceneObject[] Steps =>
    [
        Move('a'), Fire('e'), FirstSkill('e', says: "show_T60"), Fire('e', delay: 2.5f), Fire('e'), Fire('e'), Rest(1),
    ];
}
