using Game.Net;

namespace Game.Account;

/// <summary>Connects the life of the program, and the player's login, with the game. There is one, for the whole run.</summary>
public abstract partial class BaseAppController : VComponent
{
    // Whoever works for the game on another thread may listen as well: it is added, and called, at home.
    [ThreadStatic] static Action? paused, resumed, sceneLoaded, loggedIn, loggedOut;

    bool firstTimeOpen = true;

    [field: ThreadStatic] public static BaseAppController? Instance { get; private set; }

    /// <summary>The player has put the game aside, and his settings are saved.</summary>
    public static event Action? onApplicationPause { add => Application.AtHome(() => paused += value); remove => Application.AtHome(() => paused -= value); }

    /// <summary>The player is back.</summary>
    public static event Action? onApplicationResume { add => Application.AtHome(() => resumed += value); remove => Application.AtHome(() => resumed -= value); }

    /// <summary>A scene has been loaded, in place of the others or beside them.</summary>
    public static event Action? onSceneLoaded { add => Application.AtHome(() => sceneLoaded += value); remove => Application.AtHome(() => sceneLoaded -= value); }

    /// <summary>The version as one number: 20600 for 2.6.0.</summary>
    public static int CurrentIntVersion => STool.VersionToInt(Application.Version);

    /// <summary>Whether the player's keys go to the game.</summary>
    public static bool InForeGround => Application.Current.HasFocus;

    /// <summary>What the player's machine speaks.</summary>
    public static Language DefaultLanguage => Machine.Language;

    /// <summary>Whether the player may be told of trouble with the network now.</summary>
    public static bool ShouldShowNetInfoView => Instance.Alive()?.ShouldShowNetInfoViewInternal() ?? true;

    /// <summary>Whether the player has yet to log in here.</summary>
    public abstract bool InLoginScene { get; }

    public static void Quit() => Application.Current.Quit();

    /// <summary>A slip of the finger ends no game.</summary>
    public static void AskToQuit()
    {
        var isKept = IsAllKept();
        AlertView.ShowQueryViewByLocalizeKey(isKept ? AltKey.Alt_IfQuitGame : "quit_unsaved", AlertView.IfYes(Quit), isCostly: !isKept);
    }

    /// <summary>Shows a page of the web in the player's browser.</summary>
    public static void OpenURL(string url) => Application.Current.OpenLink(url);

    /// <summary>A store would ask the player for stars here. On the desktop there is none.</summary>
    public static void RateGame() { }

    protected override void OnCreate()
    {
        DLog.L(() => "创建应用控制器 AppController");
        Instance = this;
        Scene.Loaded += OnSceneLoaded;
        Application.Paused += OnPause;
        Application.Resumed += OnResume;
        Application.Quitting += OnQuit;
        Application.Current.Closing += OnClosing;
        VNetworkManager.onNetWorkStateChanged += OnNetWorkStateChanged;
        VNetworkManager.onConnected += OnConnect;
        VNetworkManager.onDisconnected += OnDisconnect;
        VNetworkManager.onLogin += OnLoginCallBack;
    }

    protected override void OnDestroy()
    {
        Scene.Loaded -= OnSceneLoaded;
        Application.Paused -= OnPause;
        Application.Resumed -= OnResume;
        Application.Quitting -= OnQuit;
        Application.Current.Closing -= OnClosing;
        VNetworkManager.onNetWorkStateChanged -= OnNetWorkStateChanged;
        VNetworkManager.onConnected -= OnConnect;
        VNetworkManager.onDisconnected -= OnDisconnect;
        VNetworkManager.onLogin -= OnLoginCallBack;
    }

    protected override void OnUpdate()
    {
        if (!GameKeys.WasPressed(Key.Escape) || BlackImageController.IsDark) // nobody knows what he would do in the dark
            return;
        if (ChannelController.instance.Alive() is { ControlAndroidEscape: true } channel)
            channel.OnAndroidEscape();
        else if (!OnEscape())
            AskToQuit();
    }

    protected virtual void OnNetWorkStateChanged(Reach reach) { }

    protected virtual void OnConnect() { }

    /// <summary>Whether Escape has done something better than to ask if the player wants to quit.</summary>
    protected virtual bool OnEscape() => false;

    /// <summary>Has on disk what the game remembers here.</summary>
    protected virtual void SaveLocalData()
    {
        DLog.L(() => "保存本地数据");
        LocalDBCtrl.Save();
    }

    protected virtual bool ShouldShowNetInfoViewInternal() => true;

    static void OnSceneLoaded(SceneLoad load) => sceneLoaded.Tell();

    void OnPause()
    {
        Log.Info("游戏暂停，保存数据");
        SaveLocalData();
        paused.Tell();
    }

    /// <summary>The first one comes when the program has started: nobody is back from anywhere.</summary>
    void OnResume()
    {
        if (!firstTimeOpen)
            resumed.Tell();
        firstTimeOpen = false;
    }

    /// <summary>Who closes the window wants to go. Only if he would lose something, he is asked.</summary>
    static void OnClosing()
    {
        if (IsAllKept() || AlertView.instance.Alive() == null)
            Quit();
        else
            AskToQuit();
    }

    /// <summary>Whether nothing is lost if the game ends now. A full disk may have room again: it is tried once more.</summary>
    static bool IsAllKept()
    {
        LocalDBCtrl.Save();
        return !Preferences.AreRefused;
    }

    void OnQuit()
    {
        Log.Info("游戏退出，保存数据");
        SaveLocalData();
    }
}
