/*
 * Keeps two icons in step with a T34's fuel and next shell. Init finds both sources and subscribes
 * to their events, ShowOwner paints their present state, each event repaints its icon, and
 * DisableStrip unsubscribes.
 */
using Game.Combat;
using Game.Combat.Strips;

namespace Game.Tanks.T34;

/// <summary>Also shows the player whether his drums are full, and whether the next shell is a special one.</summary>
public sealed class HealthStrip_T34 : HealthStrip
{
    static readonly Color Spent = Color.Black, Special = Color.Hex(0xFF4A3A);

    /// <summary>
    /// Null when the owner is of another kind or has no such skill; its icon then stays white.
    /// </summary>
    T34Tank? tank;
    FuelTanks? fuel;

    public required Icon t34FuelImage { get; init; }
    public required Icon t34APHEImage { get; init; }

    public override void Init(BaseLifeObject lo)
    {
        (tank, fuel) = (lo as T34Tank, lo.Object.Find<FuelTanks>());
        base.Init(lo);
        tank?.onAPHEShellStateChanged += OnAPHEShellStateChanged;
        fuel?.onFuelTankUsed += OnFuelTankUsed;
    }

    public override void DisableStrip()
    {
        tank?.onAPHEShellStateChanged -= OnAPHEShellStateChanged;
        fuel?.onFuelTankUsed -= OnFuelTankUsed;
        base.DisableStrip();
    }

    protected override void ShowOwner(BaseLifeObject lo)
    {
        base.ShowOwner(lo);
        Parts.SecondSkill.Watch(null); // the drums say more
        OnAPHEShellStateChanged(tank is { apheShell: true });
        t34FuelImage.Color = fuel is { fuelTankUsed: true } ? Spent : Color.White;
    }

    /// <summary>
    /// Fuel only goes to spent here; white returns with the next ShowOwner.
    /// </summary>
    void OnFuelTankUsed() => t34FuelImage.Color = Spent;

    void OnAPHEShellStateChanged(bool aphe) => t34APHEImage.Color = aphe ? Special : Color.White;
}
