namespace Game.Battle.Shows;

[Resource("Game_SHOW_T30")]
sealed class T30Show() : SkillShow(TankType.T30)
{
    protected override SceneObject[] Steps =>
    [
        Move('a'), Fire('e'), FirstSkill('b', says: "show_T30"), Rest(2), GameOver(),
    ];
}
