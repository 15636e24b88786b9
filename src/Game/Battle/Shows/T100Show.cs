namespace Game.Battle.Shows;

[Resource("Game_SHOW_T100")]
sealed class T100Show() : SkillShow(TankType.T100)
{
    protected override SceneObject[] Steps =>
    [
        Move('a'), Fire('e'), FirstSkill('e', says: "show_T100"), Fire('e', delay: 2), GameOver(),
    ];
}
