using Game.Battle.Peers;
using Game.Data.Scenes;
using Game.Data.Store;
using Game.Net;
using Game.Presentation.Views;
using Game.Workshop.Talk;

namespace Game.Garage.Maps;

/// <summary>Leads over three built maps in a row. Three finished ones bring the gift of the day, which lies here then.</summary>
sealed class CMapSABattleButton : VButton
{
    public required Label Words { get; init; }
    public required Icon Mark { get; init; }

    /// <summary>There is something left to do today.</summary>
    public required SceneObject redDot { get; init; }

    bool hadGift;

    /// <summary>Until then the gift of the day is on its way. Who clicks twice for it does not ask for a run, and still reads what there was.</summary>
    double busyUntil;

    static bool MayPlay => CMapCommon.HasBattlePermission(PlayerData.Singleton);
    static bool HasGift => CMapCommon.CanGetDailyGiftAfterFinishTask(PlayerData.Singleton);

    /// <summary>Maps that he has finished today.</summary>
    static int PlayCount => PlayerData.Singleton.MainData?.cmap_play_count_today ?? 0;

    /// <summary>What awaits him.</summary>
    static string Prompt => Localization.Get("build_workshop_note_and_challenge_prompt") + (Promise is { } words ? $"\n\n{words}" : "");

    /// <summary>What is in the gift, unless he has it. Without a game server nobody could give him anything.</summary>
    static string? Promise => !VNetworkManager.Logined ? Localization.Get("workshop_run_not_counted")
        : PlayerData.Singleton.MainData is { cmap_daily_gift_count: 0 } ? Localization.Get("workshop_gift_words", NetExchangeCodeModule.GetJsonContent(CMapCommon.TellDailyGift()))
        : null;

    public static UiObject Build(Vector2 size) => new("built maps", size: size)
    {
        new CMapSABattleButton { Words = new(), Mark = new("bricks"), redDot = new UiObject("news", Anchor.TopRight, at: new(6, 6), size: new(26)) { new Dot() } }.As(out var key),
        WideKey.Write(size, key.Mark, "workshop_run", key.Words),
        key.redDot,
    };

    public override void OnClick()
    {
        if (Time.RealNow < busyUntil)
            return;
        if (HasGift)
            NetCMapModule.Singleton?.RequestGetGiftAfterFinishTask();
        else if (!MayPlay)
            AlertView.ShowAlertView(Localization.Get("no_challenge_permission_level_required", CMapCommon.CMAP_BASE_PLAY_PERMISSION_LEVEL), null, icon: "lock");
        else if (VNetworkManager.Logined && PlayerData.Singleton.MainData is { cmap_daily_request_count: > 0 })
            Play();
        else
            AlertView.ShowQueryView(Prompt, AlertView.IfYes(Play), yes: "workshop_play", no: "not_now");
    }

    protected override void OnStart()
    {
        PlayerData.AddListener(nameof(PlayerDataClass.cmap_play_count_today), OnCountChanged);
        PlayerData.AddListener(nameof(PlayerDataClass.cmap_daily_gift_count), OnCountChanged);
        OnCountChanged(new());
    }

    /// <summary>The player may come from choosing another language.</summary>
    protected override void OnEnable() => Write();

    protected override void OnDestroy()
    {
        PlayerData.RemoveListener(nameof(PlayerDataClass.cmap_play_count_today), OnCountChanged);
        PlayerData.RemoveListener(nameof(PlayerDataClass.cmap_daily_gift_count), OnCountChanged);
    }

    /// <summary>Who has no line plays on the maps that came with the game.</summary>
    static void Play()
    {
        if (VNetworkManager.Logined && NetCMapModule.Singleton is { } server)
        {
            server.RequestPlaySAMapTask();
            return;
        }
        CMapCenter.BeginRun(OwnMaps.AnyRun());
        TankBaseSceneController.GoToStandAloneScene(SceneFacts.BuiltScene);
    }

    void OnCountChanged(JsonValue value)
    {
        if (hadGift && PlayerData.Singleton.MainData is { cmap_daily_gift_count: > 0 })
        {
            busyUntil = Time.RealNow + GiftJump.Length;
            AlertView.HoldBack(GiftJump.Length);
            GiftJump.Out((UiObject)Object);
        }
        hadGift = HasGift;
        redDot.SetActive(MayPlay && PlayCount < CMapCommon.DAILY_GIFT_TASK);
        (Tone, Mark.Name) = (MayPlay ? Tone.Yellow : Tone.Slate, HasGift ? "gift" : MayPlay ? "bricks" : "lock");
        Write();
    }

    void Write() => Words.Text = HasGift ? Localization.Get("click_to_claim")
        : !MayPlay ? Localization.Get("level_needed", CMapCommon.CMAP_BASE_PLAY_PERMISSION_LEVEL)
        : PlayCount < CMapCommon.DAILY_GIFT_TASK ? $"{Localization.Get("workshop_run_words")} ({PlayCount}/{CMapCommon.DAILY_GIFT_TASK})"
        : Localization.Get("mission_complete");
}
