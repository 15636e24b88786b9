namespace Game.Battle.Shows;

[Resource("Game_SHOW_T200")]
sealed class T200Show() : SkillShow(TankType.T200)
{
    protected override SceneObject[] Steps =>
    [
        Move('a'), Fire('e'), FirstSkill('e', says: "show_T200"), Fire('e', delay: 1), GameOver(),
    ];
}
