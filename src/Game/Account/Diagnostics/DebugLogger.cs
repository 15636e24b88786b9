using Game.Net;

namespace Game.Account.Diagnostics;

/// <summary>
/// A panel for developers that shows the game's log and what the line to the game server does, with switches to try things out. Players don't see it until
/// somebody taps quickly on the game's name, or the game server says so: see <see cref="LogoOption"/>.
/// </summary>
public sealed partial class DebugLogger : VComponent
{
    const string ActivateDebugLogger = "ActivateDebugLogger", ISLOCAL = "ISLOCAL";

    /// <summary>Signs and lines from which on nothing more is added until somebody clears the panel.</summary>
    const int MostSigns = 2000, MostLines = 24;

    /// <summary>Lines that wait for room. Older ones go.</summary>
    const int MostWaiting = 500;

    readonly Queue<string> contentQueue = [];

    [field: ThreadStatic] public static DebugLogger? instance { get => field.Alive(); private set; }

    // Free for whoever tries something out.
    [field: ThreadStatic] public static event Action? onTest1ButtonClick;
    [field: ThreadStatic] public static event Action? onTest2ButtonClick;

    /// <summary>The panel is there while the object of its text is active.</summary>
    public required Label text { get; init; }

    public required SceneObject Panel { get; init; }

    /// <summary>Lines since the panel was last cleared.</summary>
    public int totalLines { get; private set; }

    /// <summary>Adds a line. Without a panel it is lost.</summary>
    public static void Log(string line) => Application.AtHome(() => instance?.Add(line));

    /// <summary>Shows it or hides it, until the next start.</summary>
    public void Switch() => Panel.SetActive(!Panel.IsSwitchedOn);

    /// <summary>Shows it or hides it, also after the next start.</summary>
    public void Switch(bool on)
    {
        LocalDBCtrl.SetBool(ActivateDebugLogger, on);
        Panel.SetActive(on);
    }

    public void ClearContent() => (text.Text, totalLines) = ("", 0);

    public void OnTest1ButtonClick() => onTest1ButtonClick?.Invoke();
    public void OnTest2ButtonClick() => onTest2ButtonClick?.Invoke();

    public void SetUseLocalIP() => Remember(ISLOCAL, true, "设置为使用本地IP");
    public void SetUseECSIP() => Remember(ISLOCAL, false, "设置为使用ECSIP");

    /// <summary>Battles show names of no one, for pictures and films.</summary>
    public void SetFakeName() => Remember(S.fake_name, true, "打开FakeName");

    /// <inheritdoc cref="SetFakeName"/>
    public void CloseFakeName() => Remember(S.fake_name, false, "关闭FakeName");

    /// <summary>Forgets all that this device remembers. Its account is set aside: a guest has no other way back to it.</summary>
    public void ClearPlayerPref() => AlertView.ShowQueryViewByLocalizeKey("console_ask_clear", AlertView.IfYes(static () => OwnAccount.SetAside(static () => LocalDBCtrl.DeleteAll())));

    /// <summary>The next login takes one of the accounts that are for tests.</summary>
    /// <param name="slot">From 1.</param>
    public void SetLocalIDAndPPW(int slot)
    {
        if (BuildSettings.Current.test_accounts.ElementAtOrDefault(slot - 1)?.Split(' ') is not [var id, var password] || !int.TryParse(id, out var number))
            return;
        OwnAccount.SetAside(() => OwnAccount.Keep(number, password));
        DLog.L(() => $"本地账户{slot}已设置");
    }

    /// <summary>The next login takes the account that was set aside.</summary>
    public void TakeAccountBack()
    {
        if (OwnAccount.TakeBack())
            DLog.L(static () => "The account that was set aside is this device's again.");
    }

    protected override void OnCreate()
    {
        instance = this;
        Panel.SetActive(LocalDBCtrl.GetBool(ActivateDebugLogger));
    }

    protected override void OnEnable()
    {
        VNetworkManager.onConnected += TellConnected;
        VNetworkManager.onDisconnected += TellDisconnected;
        DLoger.onLog += Hear;
    }

    protected override void OnDisable()
    {
        VNetworkManager.onConnected -= TellConnected;
        VNetworkManager.onDisconnected -= TellDisconnected;
        DLoger.onLog -= Hear;
    }

    protected override void OnUpdate()
    {
        while (totalLines < MostLines && text.Text.Length <= MostSigns && contentQueue.TryDequeue(out var line))
        {
            text.Text += $"\n{line}";
            totalLines++;
        }
    }

    static void TellConnected() => Log("网络已连接");
    static void TellDisconnected() => Log("网络已断开");
    static void Hear(LogLevel level, string line) => Log(line);

    static void Remember(string key, bool on, string news)
    {
        DLog.L(() => news);
        LocalDBCtrl.SetBool(key, on);
        LocalDBCtrl.Save();
    }

    void Add(string line)
    {
        if (contentQueue.Count == MostWaiting)
            contentQueue.Dequeue();
        contentQueue.Enqueue(line);
    }
}
