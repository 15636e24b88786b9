using static Game.Battle.Shows.AutoPlayStep.ControlMode;

namespace Game.Battle.Shows;

/// <summary>He is safe on the other bank, behind his wall. The water leads round it.</summary>
[Resource("Game_SHOW_T61")]
sealed class T61Show() : SkillShow(TankType.T61)
{
    protected override string Stage =>
        """
        ............
        ....~~~~d...
        ....~~~~....
        ....~~~~....
        .@.a~~~~se..
        ....~~~~s...
        ....~~~~....
        ............
        """;

    protected override SceneObject[] Steps =>
    [
        Move('a'), Fire('e'), FirstSkill('d', says: "show_T61"), Move('d', delay: 1, goesOn: true), Row(T61_Paddle_Forward), Row(T61_Paddle_Forward), Row(T61_Paddle_Forward),
        Row(T61_Paddle_Forward), Fire('e'), Rest(1),
    ];
}
