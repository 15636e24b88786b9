/*
 * Selects a part of ExplosionObjectType, each member with the same name and number as there, so a
 * cast, or parsing the name as either type, leads to the same weapon. A cast checks nothing: the
 * number of a shell outside this list still becomes a CommonType, only without a name, and
 * Enum.IsDefined on this type tells the two apart. The compiler reports a member that is renamed
 * or removed there, but not a new one that is missing here.
 */
namespace Game.Data.Identifiers;

/// <summary>The weapons of single tanks.</summary>
public enum CommonType
{
    UnrealBomb = ExplosionObjectType.UnrealBomb,
    AegisMortar = ExplosionObjectType.AegisMortar,
    T2Missile = ExplosionObjectType.T2Missile,
    GuillotineMissile = ExplosionObjectType.GuillotineMissile,
    BVRMissile = ExplosionObjectType.BVRMissile,
    PuppetMissile = ExplosionObjectType.PuppetMissile,
    QuantumHighExplosive = ExplosionObjectType.QuantumHighExplosive,
    IceCreamMissile = ExplosionObjectType.IceCreamMissile,
    Type3AntiAircraftShell = ExplosionObjectType.Type3AntiAircraftShell,
    Type91APShell = ExplosionObjectType.Type91APShell,
    ArmadaAPShell = ExplosionObjectType.ArmadaAPShell,
    ArmadaMortar = ExplosionObjectType.ArmadaMortar,
    ArmadaGuillotineShell = ExplosionObjectType.ArmadaGuillotineShell,
    T60Missile = ExplosionObjectType.T60Missile,
    FerdinandeShell = ExplosionObjectType.FerdinandeShell,
    ApocalypticSelfDestructBomb = ExplosionObjectType.ApocalypticSelfDestructBomb,
    MausTank_HE_SHELL = ExplosionObjectType.MausTank_HE_SHELL,
    MausTank_AP_SHELL = ExplosionObjectType.MausTank_AP_SHELL,
    MausTank_RICE_SHELL = ExplosionObjectType.MausTank_RICE_SHELL,
    FourLeafCloverShell = ExplosionObjectType.FourLeafCloverShell,
    T34_Shell = ExplosionObjectType.T34_Shell,
    T34_X1_Shell = ExplosionObjectType.T34_X1_Shell,
    IC_MainShell = ExplosionObjectType.IC_MainShell,
    IC_RetreatShell = ExplosionObjectType.IC_RetreatShell,
    IC_HEShell_L = ExplosionObjectType.IC_HEShell_L,
    IC_HEShell_R = ExplosionObjectType.IC_HEShell_R,
    T70_Missile = ExplosionObjectType.T70_Missile,
    BasketBallBomb = ExplosionObjectType.BasketBallBomb,
}
