namespace Game.Battle.Shows;

[Resource("Game_SHOW_T50")]
sealed class T50Show() : SkillShow(TankType.T50)
{
    protected override SceneObject[] Steps =>
    [
        Move('a'), Fire('e'), FirstSkill('e', says: "show_T50"), Rest(2), GameOver(),
    ];
}
