namespace Game.Battle.Shows;

[Resource("Game_SHOW_T1")]
sealed class T1Show() : SkillShow(TankType.T1)
{
    protected override SceneObject[] Steps =>
    [
        Move('a'), Fire('e'), FirstSkill('g', says: "show_T1"), Move('g'), Move('d'), Fire('e'), GameOver(),
    ];
}
