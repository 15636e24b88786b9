namespace Game.Data.Identifiers;

/// <summary>
/// The tank models: up to 1000 the E series, up to 2000 the T series, then the skill tanks.
/// The number times 1000 is the tank's own paint and its own component.
/// </summary>
public enum TankType
{
    E1 = 1,
    E2 = 2,
    E3 = 3,
    E4 = 4,
    E5 = 5,
    E6 = 6,
    E7 = 7,
    E8 = 8,
    E9 = 9,
    E10 = 10,
    E11 = 11,
    E100 = 100,
    E101 = 101,

    T1 = 1001,
    T2 = 1002,
    T3 = 1003,
    T4 = 1004,
    T30 = 1030,
    T31 = 1031,
    [VersionLimit(limitVersion = "2.0.0")] T34 = 1034,
    T40 = 1040,
    T50 = 1050,
    T60 = 1060,
    [VersionLimit(limitVersion = "2.0.0")] T61 = 1061,
    [VersionLimit(limitVersion = "2.5.0")] T70 = 1070,
    T80 = 1080,
    T100 = 1100,
    [VersionLimit(limitVersion = "1.9.0")] T101 = 1101,
    [VersionLimit(limitVersion = "1.9.0")] T200 = 1200,
    T1500 = 1500,
    [VersionLimit(limitVersion = "2.5.0")] T1501 = 1501,

    FireTank = 2001,
    PuppetTank = 2002,
    AegisTank = 2003,
    SpaceTank = 2004,
    ArmadaTank = 2005,
    GatherTank = 2006,
    TigerTank = 2007,
    KongFuTank = 2008,
    [VersionLimit(limitVersion = "2.5.0")] ItalianCannon = 2009,
}
