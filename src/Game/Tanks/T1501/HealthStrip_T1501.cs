/*
 * Adds a charge bar to the common strip. ShowOwner remembers the tank only if the strip's owner is
 * the held one, and OnLateUpdate then copies that tank's charge to the bar each frame until
 * DisableStrip forgets it.
 */
using Game.Combat;
using Game.Combat.Strips;

namespace Game.Tanks.T1501;

/// <summary>Also shows the player how hard his ball will fly, as long as he stretches the neck.</summary>
public sealed class HealthStrip_T1501 : HealthStrip
{
    static readonly Color Green = new(0, 1, 0), Yellow = new(1, 1, 0), Red = new(1, 0, 0);

    T1501Tank? t1501Tank;

    public required UiObject chargeBarRoot { get; init; }
    public required Image chargeBarImage { get; init; }

    /// <summary>From green over yellow to red.</summary>
    public static Color ColorAt(float charge) => charge < 0.5f ? Color.Lerp(Green, Yellow, charge * 2) : Color.Lerp(Yellow, Red, (charge - 0.5f) * 2);

    public override void DisableStrip()
    {
        t1501Tank = null;
        base.DisableStrip();
    }

    protected override void ShowOwner(BaseLifeObject lo)
    {
        base.ShowOwner(lo);
        t1501Tank = isHoledObject ? lo as T1501Tank : null;
        // Hides what an earlier owner may have left on; for other tanks OnLateUpdate returns early
        // and never shows it.
        chargeBarRoot.SetActive(false);
    }

    protected override void OnLateUpdate()
    {
        base.OnLateUpdate();
        if (t1501Tank == null)
            return;
        // At a charge of 0.25 the bar is a quarter full and halfway from green to yellow: (0.5, 1,
        // 0).
        chargeBarRoot.SetActive(t1501Tank.IsSkillActive);
        (chargeBarImage.FillAmount, chargeBarImage.Color) = (t1501Tank.ChargePercent, ColorAt(t1501Tank.ChargePercent));
    }
}
