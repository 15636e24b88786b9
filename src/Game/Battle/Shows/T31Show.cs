namespace Game.Battle.Shows;

[Resource("Game_SHOW_T31")]
sealed class T31Show() : SkillShow(TankType.T31)
{
    protected override SceneObject[] Steps =>
    [
        Move('a'), Fire('e'), FirstSkill('a', says: "show_T31"), Rest(3), GameOver(),
    ];
}
