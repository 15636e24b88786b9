namespace Game.Battle.Shows;

[Resource("Game_SHOW_ArmadaTank")]
sealed class ArmadaTankShow() : SkillShow(TankType.ArmadaTank)
{
    protected override string Stage => Open;
    protected override int? Toughness => 4500;

    /// <summary>Its guns look to the left: so it comes down to him from above.</summary>
    protected override SceneObject[] Steps =>
    [
        Move('c'), Move('a'), SecondSkill('e', says: "show_ArmadaTank"), FirstSkill('e', delay: 2.5f), Rest(2),
    ];
}
