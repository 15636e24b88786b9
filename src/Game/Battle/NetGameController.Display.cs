using Game.Battle.Hud;

namespace Game.Battle;

// What the player sees, and what the server lets all read.
public partial class NetGameController
{
    /// <summary>What the views of the scene go by.</summary>
    public BaseViewControlCenter? ViewControlCenter => field.Alive() ?? (field = Scene.Active.FindBelow<BaseViewControlCenter>());

    /// <summary>Opens a view of the scene, if it has that.</summary>
    internal void Show(BaseView? view, bool closeCurrent = true)
    {
        if (view != null)
            ViewControlCenter?.ShowTargetView(view, closeCurrent);
    }

    /// <summary>Server: sets the clock of all.</summary>
    public void SetLastTime(float t)
    {
        if (!Network.RequireServer())
            return;
        if (Network.IsClient)
            RpcSetLastTime(t);
        else
        {
            ShowLastTime(t);
            RpcSetLastTime(t);
        }
    }

    /// <summary>Server: shows all a word for some seconds.</summary>
    public void SetPopUpTextLastTime(string key, float t)
    {
        if (!Network.RequireServer())
            return;
        if (!Network.IsClient)
            GameInfoText.Instance?.SetPopUpTextLastTime(key, t);
        RpcSetPopUpTextLastTime(key, t);
    }

    [ClientCall] public partial void RpcSetLastTime(float t);
    void OnRpcSetLastTime(float t) => ShowLastTime(t);

    [ClientCall] public partial void RpcSetPopUpTextLastTime(string key, float t);
    void OnRpcSetPopUpTextLastTime(string key, float t) => GameInfoText.Instance?.SetPopUpTextLastTime(key, t);

    protected override void ShowLastTime(float t)
    {
        if (float.IsFinite(t))
            GameInfoText.Instance?.SetLastTime(t);
    }
}
