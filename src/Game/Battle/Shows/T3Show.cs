namespace Game.Battle.Shows;

[Resource("Game_SHOW_T3")]
sealed class T3Show() : SkillShow(TankType.T3)
{
    protected override SceneObject[] Steps =>
    [
        Move('a'), Fire('e'), FirstSkill('d', says: "show_T3"), Fire('d', delay: 1.5f), Fire('d', delay: 1.5f), Fire('d', delay: 1.5f), GameOver(),
    ];
}
