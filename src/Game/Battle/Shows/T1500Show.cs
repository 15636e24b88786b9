namespace Game.Battle.Shows;

[Resource("Game_SHOW_T1500")]
sealed class T1500Show() : SkillShow(TankType.T1500)
{
    protected override SceneObject[] Steps =>
    [
        Move('a'), Fire('e'), FirstSkill('e', says: "show_T1500"), Rest(3),
    ];
}
