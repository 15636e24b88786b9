namespace Game.Battle.Shows;

[Resource("Game_SHOW_T1501")]
sealed class T1501Show() : SkillShow(TankType.T1501)
{
    /// <summary>It drives away from him, and what it throws from there comes down behind the wall.</summary>
    protected override SceneObject[] Steps =>
    [
        Move('b'), Fire('e'), FirstSkill('e', says: "show_T1501"), Move('a'), Fire('e', delay: 0), Rest(3),
    ];
}
