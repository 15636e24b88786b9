using Game.Account;
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Strips;
using Game.Data.Scenes;
using Game.Devices.Pickups;
using Game.Presentation.Expert;

namespace Game.Battle.Hud;

/// <summary>
/// Tells the player news: in the middle of the screen what he has done or got, below the clock what happens to all who fight here and, in online battles, who has
/// destroyed whom. All go by themselves, and their cells are used again.
/// </summary>
public sealed class GameTipsPool : VComponent
{
    /// <summary>Notices stand below each other: the first so far below the edge, in units of <see cref="Scale"/>.</summary>
    const float FirstNotice = 92, NoticeStep = 86;

    const float Scale = 0.5f;

    /// <summary>What happens to all may be told before the view around it opens, and is no part of that.</summary>
    const ushort Events = 2;

    readonly List<GameTipsCell> pool = [];
    readonly List<GameTips_DestroyInfoCell> destroyInfoCellPool = [];
    readonly List<BaseLifeObject> fatalDamageCalledTank = [];

    [field: ThreadStatic] public static GameTipsPool? instance { get => field.Alive(); private set; }

    /// <summary>None while a menu hides it.</summary>
    static GameTipsPool? Seen => instance is { IsActive: true } pool ? pool : null;

    public required UiObject Tips { get; init; }
    public required UiObject Notices { get; init; }
    public required AutoCloseView Event { get; init; }

    public static UiObject Build() => new("news", Anchor.Fill)
    {
        Herald(out var herald),
        new("tips", out var tips, at: new(0, -130), size: new(760, 0)) { new Column { Hugs = true, Gap = 2 } },
        new("notices", out var notices, Anchor.TopRight, at: new(-14, 0), scale: Scale),
        new GameTipsPool { Tips = tips, Notices = notices, Event = herald },
    };

    /// <summary>Says something to the player for a moment.</summary>
    /// <param name="positive">Whether it is good for him.</param>
    public static void ShowGameTip(string content, bool positive) => Seen?.FreeTip().Show(content, positive);

    /// <summary>What the player was told by <see cref="ShowGameTip"/> is no longer true: it goes at once, if it is still there.</summary>
    public static void TakeBack(string content)
    {
        if (Seen?.pool.Find(cell => cell.Object.IsSwitchedOn && cell.text.Text == content) is { } tip)
            tip.Object.SetActive(false);
    }

    /// <summary>Says what happens to all who fight here, for as long as it takes to read. It stands below the clock and the scores.</summary>
    public static void ShowEvent(string content) => Seen?.Event.PresentViewWithContent(content);

    public static void ShowDestroyTip(HPModifyInfo finalDamageInfo, BaseLifeObject? attacker, BaseLifeObject? dead)
    {
        if (ExpertModeController.CurrentLevel <= ExpertModeLevel.Simple)
            Seen?.FreeNotice().Show(finalDamageInfo, attacker, dead);
    }

    protected override void OnCreate()
    {
        instance = this;
        HealthStrip.onTip += ShowGameTip;
        NetPositiveRandomCube.onGotShell += NameShell;
    }

    /// <summary>What was new when the player opened a menu is not when he comes back.</summary>
    protected override void OnDisable()
    {
        foreach (var cell in pool)
            cell.Object.SetActive(false);
        foreach (var cell in destroyInfoCellPool)
            cell.Object.SetActive(false);
    }

    protected override void OnStart()
    {
        if (AppController.Type != ApplicationType.Client || !SceneFacts.Here.IsOnline)
            return;
        BaseLifeObject.onGotDamageInfoGlobal += OnDamage;
        NetGameController.onGameStateChanged += OrderPictures;
    }

    protected override void OnDestroy()
    {
        HealthStrip.onTip -= ShowGameTip;
        NetPositiveRandomCube.onGotShell -= NameShell;
        BaseLifeObject.onGotDamageInfoGlobal -= OnDamage;
        NetGameController.onGameStateChanged -= OrderPictures;
    }

    /// <summary>Has all tanks portrayed while nobody fights yet, so that the first kill is not held up by it.</summary>
    static void OrderPictures(GameState state)
    {
        foreach (var tank in Scene.FindAll<BaseTankBody>())
            GameTips_DestroyInfoCell.PictureOf(tank);
    }

    static void NameShell(ExplosionObjectType shell) => ShowGameTip(Localization.Get($"{shell}"), positive: true);

    void OnDamage(HPModifyInfo info, BaseLifeObject hit, BaseLifeObject? attacker)
    {
        if (!info.isFatalDamage || hit is not BaseTankBody || fatalDamageCalledTank.Contains(hit))
            return;
        ShowDestroyTip(info, attacker, hit);
        fatalDamageCalledTank.Add(hit);
        fatalDamageCalledTank.RemoveAll(static tank => tank.IsDestroyed);
    }

    static UiObject Herald(out AutoCloseView view)
    {
        var sign = new UiObject("event", Anchor.Top, at: new(0, -80), size: new(0, 42))
        {
            new UiGroup { IsInteractive = false },
            new VCanvasGroup { duration = 0.15f, group = Events },
            new VScale { from = new(0.7f), duration = 0.25f, animationCurve = Ease.Spring, group = Events },
            new Box(Looks.Toast, 21),
            new Hug { Margin = 48, MinWidth = 160, MaxWidth = 700 },
            new("words", Anchor.Fill, size: new(-40, 0)) { new Label("", TextStyles.Name) { Shrinks = true }.As(out var words) },
        };
        sign.Add(view = new() { StartsHidden = true, contentText = words, delayTime = 3.6f, group = Events });
        return sign;
    }

    GameTipsCell FreeTip()
    {
        if (pool.Find(static cell => !cell.Object.IsSwitchedOn) is { } free)
            return free;
        pool.Add(GameTipsCell.Make(Tips));
        return pool[^1];
    }

    GameTips_DestroyInfoCell FreeNotice()
    {
        if (destroyInfoCellPool.Find(static cell => !cell.Object.IsSwitchedOn) is { } free)
            return free;
        var place = new Vector2(0, -FirstNotice - NoticeStep * (destroyInfoCellPool.Count + 1));
        destroyInfoCellPool.Add(GameTips_DestroyInfoCell.Make(Notices, place));
        return destroyInfoCellPool[^1];
    }
}
