namespace Game.Battle.Shows;

[Resource("Game_SHOW_ArmadaTank")]
sealed class ArmadaTankShow() : SkillShow(TankType.ArmadaTank)
{
    protected override SceneObject[] Steps =>
    [
        Move('a'), Fire('e'), FirstSkill('e', says: "show_ArmadaTank"), SecondSkill('e', delay: 3), Rest(2), GameOver(),
    ];
}
