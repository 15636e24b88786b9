namespace Game.Battle.Shows;

[Resource("Game_SHOW_T61")]
sealed class T61Show() : SkillShow(TankType.T61)
{
    protected override SceneObject[] Steps =>
    [
        Move('a'), Fire('e'), FirstSkill('b', says: "show_T61"), Row(AutoPlayStep.ControlMode.T61_Paddle_Forward), Row(AutoPlayStep.ControlMode.T61_Paddle_Left), Fire('e', delay: 1), GameOver(),
    ];
}
