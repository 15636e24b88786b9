/*
 * Shows only the first skill; the turn then takes 1.5 seconds, so the last shot waits for the
 * barrel.
 */
namespace Game.Battle.Shows;

[Resource("Game_SHOW_ItalianCannon")]
sealed class ItalianCannonShow() : SkillShow(TankType.ItalianCannon)
{
    protected override string Stage => Open;
    protected override int? Toughness => 1300;
    protected override SceneObject[] Steps =>
    [
        Move('a'), Fire('e'), FirstSkill('e', says: "show_ItalianCannon", delay: 1.5f), Rest(2), Turn('e'), Fire('e'), Rest(2),
    ];
}
