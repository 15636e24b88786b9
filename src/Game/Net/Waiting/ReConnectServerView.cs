using Game.Account;

namespace Game.Net.Waiting;

/// <summary>Tells the player that the connection is lost, and that it is back. A break that is mended at once he never sees.</summary>
public sealed class ReConnectServerView : BaseView
{
    bool showed;

    public required UILocalize textLocalize { get; init; }

    /// <summary>Says that the player's own network is the trouble.</summary>
    public required SceneObject netNotReachableText { get; init; }

    protected override void OnCreate()
    {
        VNetworkManager.onConnected += OnConnected;
        VNetworkManager.onDisconnected += OnDisconnected;
        VNetworkManager.onNetWorkStateChanged += OnNetWorkStateChanged;
        Scene.Loaded += CloseWithScene;
        OnNetWorkStateChanged(VNetworkManager.cacheNetState);
        base.OnCreate();
    }

    protected override void OnDestroy()
    {
        VNetworkManager.onConnected -= OnConnected;
        VNetworkManager.onDisconnected -= OnDisconnected;
        VNetworkManager.onNetWorkStateChanged -= OnNetWorkStateChanged;
        Scene.Loaded -= CloseWithScene;
    }

    void OnDisconnected()
    {
        if (showed || !BaseAppController.ShouldShowNetInfoView)
            return;
        showed = true;
        textLocalize.Key = "RCSV_ConnBroken";
        PresentView(true);
    }

    void OnConnected() => Close("RCSV_Connected");

    /// <summary>The next scene may be a battle, which is not to be disturbed. If it may hear of it, the next failed try will tell.</summary>
    void CloseWithScene(SceneLoad load) => Close(textLocalize.Key);

    void Close([TextKey] string lastWord)
    {
        if (!showed)
            return;
        showed = false;
        textLocalize.Key = lastWord;
        PresentView(false);
    }

    void OnNetWorkStateChanged(Reach reach) => netNotReachableText.SetActive(reach == Reach.None);
}
