using Game.Account;
using Game.Battle.Peers;
using Game.Data.Scenes;
using Game.Net;

namespace Game.Garage.Start;

/// <summary>Offers the player his ways into the game as soon as the game server answers, and goes on when he is in.</summary>
public sealed class StartSceneController : TankBaseSceneController
{
    /// <summary>Where new players learn to drive, aim and fire.</summary>
    const string FirstLesson = "Game_SA_E1_0";

    /// <summary>All ways to log in.</summary>
    public required SceneObject loginButtonsRoot { get; init; }

    /// <summary>Goes on with the account of this device.</summary>
    public required SceneObject alreadyButtonsRoot { get; init; }

    /// <summary>Says how far it is.</summary>
    public required UILocalize infoLocalize { get; init; }

    /// <summary>Whether the player has won that, be it on another device.</summary>
    static bool HasLearned => Campaign.StateOf(TankType.E1, 0) >= LevelSign.Won;

    /// <summary>The player wants to log in otherwise.</summary>
    public void OnOtherButtonClick() => Show(loginButtonsRoot);

    protected override void OnCreate()
    {
        DLog.L(() => "StartSceneAwake");
        FirstLanguage.Settle(BaseAppController.DefaultLanguage);
        BaseAppController.onLogin += OnLoginFinished;
        VNetworkManager.onConnected += OnConnectionConnected;
        VNetworkManager.onDisconnected += OnConnectionDisconnected;
        base.OnCreate();
    }

    protected override void OnStart()
    {
        Show(null);
        if (VNetworkManager.IsConnected) // the player has come back here, and the connection never went
            OnConnectionConnected();
        FriendServer.Welcome();
        if (!NetPlayerLoginModule.HasStoredAccount && FriendServer.Current == null)
            Object.Add(new NextScene { Path = FirstLesson });
        if (Preferences.TakeLoss())
            AlertView.ShowAlertViewByLocalizeKey("settings_lost", null);
    }

    protected override void OnDestroy()
    {
        BaseAppController.onLogin -= OnLoginFinished;
        VNetworkManager.onConnected -= OnConnectionConnected;
        VNetworkManager.onDisconnected -= OnConnectionDisconnected;
    }

    void OnConnectionConnected()
    {
        infoLocalize.Key = "Con_Connected";
        Show(ChannelController.IsAllowFastLogin && NetPlayerLoginModule.HasStoredAccount ? alreadyButtonsRoot : loginButtonsRoot);
    }

    void OnConnectionDisconnected() => infoLocalize.Key = "Con_Failed";

    void OnLoginFinished()
    {
        infoLocalize.Key = "Con_SignInSuccesfully";
        var isNewHere = LocalDBCtrl.GetIsFirstTimeOpenGame();
        if (FriendServer.Current == null && !HasLearned && (AppController.FirstTimeLogin || isNewHere))
            GotoTeachScene();
        else
            GoToHomeScene();
        WayBack = null; // all keys here are for those who are not in
    }

    public static void GotoTeachScene() => TankBaseSceneController.GoToStandAloneScene(FirstLesson);
    static void GoToHomeScene() => GoToScene(VNetworkManager.SceneName_Home);

    void Show(SceneObject? root)
    {
        loginButtonsRoot.SetActive(root == loginButtonsRoot);
        alreadyButtonsRoot.SetActive(root == alreadyButtonsRoot);
    }
}
