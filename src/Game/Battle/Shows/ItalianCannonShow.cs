namespace Game.Battle.Shows;

[Resource("Game_SHOW_ItalianCannon")]
sealed class ItalianCannonShow() : SkillShow(TankType.ItalianCannon)
{
    protected override SceneObject[] Steps =>
    [
        Move('a'), Fire('e'), FirstSkill('e', says: "show_ItalianCannon"), Fire('e', delay: 2), GameOver(),
    ];
}
