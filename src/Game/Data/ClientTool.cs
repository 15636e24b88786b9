/*
 * Turns the outcome of unlocking a paint or a component into a sentence in the player's language
 * and shows it. Both public methods choose the words by the code and pass them to Tell, which
 * shows a success as a gain and anything else as an alert.
 */
namespace Game.Data;

/// <summary>Tells the player what has come of his wish for a paint or a component.</summary>
public static class ClientTool
{
    /// <summary>
    /// The last case takes codes without words of their own, such as Error, and puts the code into
    /// the sentence.
    /// </summary>
    public static void AlertPaintErrorCode(PaintErrorCode code) => Tell(code == PaintErrorCode.Success, code switch
    {
        PaintErrorCode.Success => Localization.Get("解锁涂装成功"),
        PaintErrorCode.NoThisPaint => Localization.Get("没有这个涂装"),
        PaintErrorCode.AlreadyHave => Localization.Get("已经拥有这个涂装"),
        PaintErrorCode.DontHaveTank => Localization.Get("坦克未解锁"),
        PaintErrorCode.TankLevelLimit => Localization.Get("坦克未达到目标等级"),
        PaintErrorCode.NoEnoughCurrency => Localization.Get("货币不足"),
        PaintErrorCode.NoEnoughParts => Localization.Get("零件不足"),
        PaintErrorCode.NoEnoughPaintToken => Localization.Get("涂装券不足"),
        _ => Localization.Get("解锁涂装失败：{0}", code),
    });

    /// <summary>
    /// CommonTool.CheckCanUnlockComponent casts a PaintErrorCode to this type, so the words fit
    /// only while both enumerations keep the same numbers.
    /// </summary>
    public static void AlertCpntErrorCode(CpntErrorCode code) => Tell(code == CpntErrorCode.Success, code switch
    {
        CpntErrorCode.Success => Localization.Get("解锁组件成功"),
        CpntErrorCode.NoThisCpnt => Localization.Get("没有这个组件"),
        CpntErrorCode.AlreadyHave => Localization.Get("已经拥有这个组件"),
        CpntErrorCode.DontHaveTank => Localization.Get("坦克未解锁"),
        CpntErrorCode.TankLevelLimit => Localization.Get("坦克未达到目标等级"),
        CpntErrorCode.NoEnoughCurrency => Localization.Get("货币不足"),
        CpntErrorCode.NoEnoughParts => Localization.Get("零件不足"),
        CpntErrorCode.NoEnoughBluePrint => Localization.Get("蓝图数量不足"),
        _ => Localization.Get("解锁组件失败"),
    });

    static void Tell(bool isGain, string words)
    {
        if (isGain)
            AlertView.TellGain(words);
        else
            AlertView.ShowAlertView(words, null);
    }
}
