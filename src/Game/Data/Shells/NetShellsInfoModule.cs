using Game.Net;

namespace Game.Data.Shells;

/// <summary>Asks the game server to make one of the player's shells better, or to buy its fragments. What the player then has comes as changes of his data.</summary>
[ClientModule]
public sealed class NetShellsInfoModule : ClientMsgHandler
{
    [field: ThreadStatic] public static NetShellsInfoModule? Singleton { get; private set; }

    public override void Init()
    {
        DLogModule.L(() => "炮弹模块已经启动");
        Singleton = this;
    }

    /// <summary>Raises a shell to its next level, for its own fragments and coins.</summary>
    public void RequestUpgradeShell(ExplosionObjectType shell) =>
        Ask(Msg.SHELLS_UPGRADE, [shell], static (ShellErrorCode code) => Tell(code, "收到炮弹升级回调"));

    /// <summary>Sells a single fragment.</summary>
    public void RequestSellShell(ExplosionObjectType shell)
    {
        if (CanSell(shell))
            Ask<ShellErrorCode>(Msg.SHELLS_SELL, [shell], OnSold);
    }

    /// <summary>Sells fragments that a shell of the highest level no longer needs.</summary>
    public void RequestSellShellWithAmount(ExplosionObjectType shell, int count)
    {
        if (CanSell(shell))
            Ask<ShellErrorCode>(Msg.SHELLS_SELL_AMOUNT, [shell, count], OnSold);
    }

    static bool CanSell(ExplosionObjectType shell) => CommonTool.CheckCanSellShell(PlayerData.Singleton, shell, 1) == ShellErrorCode.Success;

    static void OnSold(ShellErrorCode code) => Tell(code, "收到出售炮弹回调");

    static void Tell(ShellErrorCode code, string note)
    {
        DLog.L(() => note);
        if (code == ShellErrorCode.Success)
            AlertView.TellGain(Localization.Get(AltKey.Alt_Succeeded));
        else
            AlertView.ShowAlertViewByLocalizeKey(AltKey.Alt_Failed, null);
    }
}
