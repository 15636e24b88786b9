namespace Game.Battle.Shows;

[Resource("Game_SHOW_KongFuTank")]
sealed class KongFuTankShow() : SkillShow(TankType.KongFuTank)
{
    protected override bool IsWalled => false;
    protected override SceneObject[] Steps =>
    [
        Move('b'), FirstSkill('e', says: "show_KongFuTank"), Combo("1313", 'e'), Combo("23", 'e'), Rest(2), GameOver(),
    ];
}
