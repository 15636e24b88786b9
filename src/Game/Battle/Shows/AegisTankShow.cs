namespace Game.Battle.Shows;

[Resource("Game_SHOW_AegisTank")]
sealed class AegisTankShow() : SkillShow(TankType.AegisTank)
{
    protected override SceneObject[] Steps =>
    [
        Move('a'), Fire('e'), FirstSkill('e', says: "show_AegisTank"), SecondSkill('e', delay: 3), Rest(3), GameOver(),
    ];
}
