/*
 * Hands the settings of this beak to the tank it is put on: the flags and damage go to its
 * T1501PeckDetector, the muzzle pose to its turret. Without a tank, turret or detector, nothing is
 * changed.
 */
using Game.Combat;
using Game.Combat.Equipment;
using Game.Combat.Turrets;

namespace Game.Tanks.T1501;

/// <summary>A beak of steel: with it, pecks hurt.</summary>
public sealed class T1501PeckCpnt : BaseTankCpnt
{
    public bool enableTankDamage { get; init; }
    public bool enableBrickDamage { get; init; }

    /// <summary>Where the shells of the head begin with it.</summary>
    public SceneObject? shellOriginRoot { get; init; }

    public override void Init(NetTankBody? tankBody)
    {
        base.Init(tankBody);
        if (tankBody?.Object.FindBelow<BaseTurret>(inactive: true) is not { } turret || tankBody.Object.FindBelow<T1501PeckDetector>() is not { } beak)
            return;
        (beak.enableTankDamage, beak.enableBrickDamage) = (enableTankDamage, enableBrickDamage);
        // Without a row peckDamage stays as it was, and while that is null, pecks do nothing. The
        // cast drops fractions: 0.5 of 75 gives 37.
        if (TableReader.TankComponentTable.TryGetValue(CpntID, out var row))
            beak.peckDamage = new() { ap = row.extra_param_i1, damage = (int)(row.extra_param_f1 * turret.shellDamage.damage) };
        if (shellOriginRoot is not { } muzzle)
            return;
        turret.shellOriginRoot?.Position = muzzle.Position;
        turret.shellOriginRoot?.Rotation = muzzle.Rotation;
    }
}
