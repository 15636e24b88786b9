namespace Game.Battle.Shows;

[Resource("Game_SHOW_ItalianCannon")]
sealed class ItalianCannonShow() : SkillShow(TankType.ItalianCannon)
{
    protected override string Stage => Open;
    protected override SceneObject[] Steps =>
    [
        Move('a'), FirstSkill('e', says: "show_ItalianCannon", delay: 1), Rest(2), Turn('e'), Fire('e'), Rest(2),
    ];
}
