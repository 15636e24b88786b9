namespace Game.Battle.Shows;

[Resource("Game_SHOW_T31")]
sealed class T31Show() : SkillShow(TankType.T31)
{
    protected override string Stage => Open;
    protected override bool IsUnderFire => true;
    protected override SceneObject[] Steps =>
    [
        Move('a'), FirstSkill('a', says: "show_T31", delay: 2.5f), Rest(4), Fire('e'), Rest(1.5f),
    ];
}
