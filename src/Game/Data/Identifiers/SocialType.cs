namespace Game.Data.Identifiers;

/// <summary>Whose login an account is bound to.</summary>
public enum SocialType
{
    None = 0,
    GameCenter = 1,
    QQ = 2,
    FaceBook = 3,
    Line = 4,
    Apple = 5,
    TapTap = 10,
    WX = 11,
    HuaWei = 20,
    Oppo = 21,
    Vivo = 22,
    XiaoMi = 23,
    Garden233 = 30,
}
