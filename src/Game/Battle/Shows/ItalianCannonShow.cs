namespace Game.Battle.Shows;

[Resource("Game_SHOW_ItalianCannon")]
sealed class ItalianCannonShow() : SkillShow(TankType.ItalianCannon)
{
    protected override bool IsWalled => false;
    protected override SceneObject[] Steps =>
    [
        Move('a'), FirstSkill('e', says: "show_ItalianCannon", delay: 1), Fire('e', delay: 2.5f), Rest(2), GameOver(),
    ];
}
