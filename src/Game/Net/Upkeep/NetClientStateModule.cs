using Game.Account;

namespace Game.Net.Upkeep;

/// <summary>Tells the game server when the player puts the game aside, and when he is back.</summary>
[ClientModule]
public sealed class NetClientStateModule : ClientMsgHandler, IInitAfterLogin
{
    public override void Init()
    {
        BaseAppController.onApplicationPause += SendClientState_BG;
        BaseAppController.onApplicationResume += SendClientState_FG;
    }

    /// <summary>Each login counts as his coming back, and his line may have broken while he was away.</summary>
    public void InitAfterLogin()
    {
        if (Application.Current.IsPaused)
            SendClientState_BG();
    }

    public void SendClientState_BG() => Send(Msg.CLIENTSTATE_BG);

    public void SendClientState_FG() => Send(Msg.CLIENTSTATE_FG);

    protected override void OnDestroy()
    {
        BaseAppController.onApplicationPause -= SendClientState_BG;
        BaseAppController.onApplicationResume -= SendClientState_FG;
    }
}
