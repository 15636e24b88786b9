/*
 * Slows a tank for 6 seconds on the third hit within 1.5 seconds; BaseComboShell counts the hits
 * and calls in here.
 */
using Game.Combat.Buffs;

namespace Game.Combat.Projectiles.Special;

/// <summary>The third quick hit makes its target crawl.</summary>
public class PirateCannonBall : BaseComboShell
{
    protected override string ComboKey => nameof(PirateCannonBall);
    protected override int ComboCount => 3;
    protected override float ComboDuration => 1.5f;

    /// <summary>
    /// A target that is no BaseTankBody is left as it is.
    /// </summary>
    protected override void DoSpecialToComboHolder(BaseLifeObject target) =>
        (target as BaseTankBody)?.BuffSpeed.AddBuff(new SpeedBuff(-0.8f, 0, duration: 6, positive: false));
}
