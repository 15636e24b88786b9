using System.Globalization;
using Game.Combat.Paints;

namespace Game.Combat.Equipment;

/// <summary>
/// A part that a player can choose for his tank, such as another magazine. It lies on the template "TankComponent/" with the part's number, and
/// <see cref="TankCpntController"/> puts it on the tank. The tank asks it for what it changes.
/// </summary>
public abstract class BaseTankCpnt : VComponent
{
    /// <summary>Its number, as its object is named; -1 if that is no number.</summary>
    public int CpntID => cpntID ??= int.TryParse(Object.Name, NumberStyles.None, CultureInfo.InvariantCulture, out var id) ? id : -1;

    int? cpntID;

    /// <summary>What it fires itself, if it fires.</summary>
    public ExplosionObjectType sShellType { get; private set; }

    /// <summary>Whether the tank may drive through water with it.</summary>
    public virtual bool CanWalkInWater => false;

    /// <summary>What the speed of the tank is multiplied with.</summary>
    public virtual float CpntSpeedMulti { get; set; } = 1;

    /// <param name="tankBody">None for a tank that only stands there to be looked at.</param>
    public virtual void Init(NetTankBody? tankBody) => Object.FindAbove<HealthColor>()?.AddMeshRenderers([.. Object.FindAllBelow<ModelView>()]);

    /// <summary>Lets it fire what its player has chosen, or else the first of its kind.</summary>
    public void InitSecondShell(ExplosionObjectType shell_second)
    {
        if (TryGetSecondShellType(out var weapon))
            sShellType = shell_second.ToWeaponType() == weapon ? shell_second : weapon.ToExplosionObjectType();
    }

    /// <summary>Whether it gives the tank other shells beside its own, and of which kind.</summary>
    public virtual bool TryGetSecondShellType(out WeaponType weaponType)
    {
        weaponType = WeaponType.TankShellType;
        return false;
    }
}
