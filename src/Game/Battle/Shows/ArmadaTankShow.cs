namespace Game.Battle.Shows;

[Resource("Game_SHOW_ArmadaTank")]
sealed class ArmadaTankShow() : SkillShow(TankType.ArmadaTank)
{
    protected override string Stage => Open;
    protected override SceneObject[] Steps =>
    [
        Move('a'), SecondSkill('e', says: "show_ArmadaTank", delay: 1), FirstSkill('e', delay: 2.5f), Rest(2),
    ];
}
