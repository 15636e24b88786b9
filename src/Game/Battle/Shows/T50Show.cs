namespace Game.Battle.Shows;

[Resource("Game_SHOW_T50")]
sealed class T50Show() : SkillShow(TankType.T50)
{
    protected override bool IsWalled => false;
    protected override SceneObject[] Steps =>
    [
        Move('a'), Fire('e'), FirstSkill('e', says: "show_T50", delay: 1.5f), Fire('e', delay: 1), Rest(2), GameOver(),
    ];
}
