namespace Game.Battle.Shows;

[Resource("Game_SHOW_T1501")]
sealed class T1501Show() : SkillShow(TankType.T1501)
{
    protected override SceneObject[] Steps =>
    [
        Move('a'), Fire('e'), FirstSkill('e', says: "show_T1501"), Rest(4), GameOver(),
    ];
}
