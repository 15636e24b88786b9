using Game.Tanks.T3;

namespace Game.Battle.Shows;

[Resource("Game_SHOW_T3")]
sealed class T3Show() : SkillShow(TankType.T3)
{
    protected override SceneObject[] Steps =>
    [
        Move('a'), Fire('e'), FirstSkill('l', says: "show_T3", delay: 1.5f), Fire(Mirrored, delay: 1), Fire(Mirrored, delay: 1.5f), Rest(1),
    ];

    /// <summary>The spot on the round mirror that sends a beam to the enemy.</summary>
    Vector3 Mirrored => Middle('l') + T3Model.Radius * ((Middle('a') - Middle('l')).Normalised() + (Middle('e') - Middle('l')).Normalised()).Normalised();
}
