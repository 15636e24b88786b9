namespace Game.Battle.Shows;

[Resource("Game_SHOW_T100")]
sealed class T100Show() : SkillShow(TankType.T100)
{
    protected override string Stage => Open;
    protected override SceneObject[] Steps =>
    [
        Move('f'), FirstSkill('e', says: "show_T100", delay: 1), Fire('e', delay: 2), Rest(2),
    ];
}
