namespace Game.Battle.Shows;

[Resource("Game_SHOW_T80")]
sealed class T80Show() : SkillShow(TankType.T80)
{
    protected override SceneObject[] Steps =>
    [
        Move('a'), Fire('e'), FirstSkill('e', says: "show_T80"), Fire('e', delay: 1.5f), Fire('e', delay: 1), GameOver(),
    ];
}
