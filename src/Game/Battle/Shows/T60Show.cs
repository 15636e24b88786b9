namespace Game.Battle.Shows;

[Resource("Game_SHOW_T60")]
sealed class T60Show() : SkillShow(TankType.T60)
{
    protected override SceneObject[] Steps =>
    [
        Move('a'), Fire('e'), FirstSkill('e', says: "show_T60"), Move('d', delay: 2), Move('h'), Fire('e'), Fire('e', delay: 1), GameOver(),
    ];
}
