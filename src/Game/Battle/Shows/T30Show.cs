namespace Game.Battle.Shows;

[Resource("Game_SHOW_T30")]
sealed class T30Show() : SkillShow(TankType.T30)
{
    protected override string Stage => Open;
    protected override bool IsUnderFire => true;
    protected override SceneObject[] Steps =>
    [
        Move('a'), FirstSkill('b', says: "show_T30", delay: 2.5f), Rest(3), Fire('e'),
    ];
}
