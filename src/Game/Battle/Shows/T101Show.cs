namespace Game.Battle.Shows;

[Resource("Game_SHOW_T101")]
sealed class T101Show() : SkillShow(TankType.T101)
{
    protected override bool IsWalled => false;
    protected override SceneObject[] Steps =>
    [
        Move('a'), Fire('e'), FirstSkill('e', says: "show_T101"), Rest(3), GameOver(),
    ];
}
