namespace Game.Data.Identifiers;

/// <summary>The store that a build of the game is for.</summary>
public enum MarketChannelType
{
    All = -1,
    Official = 0,
    Apple = 1,
    Google = 2,
    Domestic = 10,
    Momoyu = 11,
    Garden233 = 12,
    DouYin = 13,
    HuaWei = 20,
    Oppo = 21,
    Vivo = 22,
    XiaoMi = 23,
    YYB = 24,
    Test = 100,
}
