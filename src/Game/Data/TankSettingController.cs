using Game.Account;
using Game.Net;

namespace Game.Data;

/// <summary>Leads the part of the settings that is about battles, and has those that others ask for.</summary>
public sealed class TankSettingController : VComponent
{
    static readonly Color Grey = new(0.5f, 0.5f, 0.5f);

    /// <summary>Until the protection is switched for the first time: as a rule that is not the player, but these settings, which show what he has chosen earlier.</summary>
    bool initedFailSaveMode = true;

    /// <summary>Whether the thumb stick stays where it is, and does not come to the finger.</summary>
    [field: ThreadStatic] public static LocalDBProperty FixedJoyStickModeProperty => field ??= new("FixedJoyStickMode", false);

    /// <summary>Whether the screen flashes red when the player's tank is hit.</summary>
    [field: ThreadStatic] public static LocalDBProperty BeHitFXProperty => field ??= new("BeHitFXProperty", false);

    /// <summary>Whether the player would rather meet the computer after a row of defeats.</summary>
    [field: ThreadStatic] public static LocalDBProperty FailSafeModeProperty => field ??= new("FailSafeModeProperty", true);

    public required Toggle fixedJoyStickToggle { get; init; }
    public required Toggle beHitFXToggle { get; init; }
    public required Toggle failSafeModeToggle { get; init; }

    /// <summary>What the keys say that limit the level of tanks in online battles: the first one lifts the limit.</summary>
    public required Label[] matchLevelLimits { get; init; }

    /// <summary>Lies behind the limit that holds.</summary>
    public Graphic[] Chosen { get; init; } = [];

    public void OnMatchLevelLimitButtonClick(int limitLevel)
    {
        if (limitLevel != PlayerData.Singleton.GetInt(S.match_level_limit))
            NetPlayerInfoModule.Singleton?.RequestSetMatchLevelLimit(limitLevel);
    }

    protected override void OnCreate()
    {
        fixedJoyStickToggle.Switched = _ => FixedJoyStickModeProperty.V = fixedJoyStickToggle.IsOn;
        beHitFXToggle.Switched = _ => BeHitFXProperty.V = beHitFXToggle.IsOn;
        failSafeModeToggle.Switched = _ => OnFailSafeModeToggleChanged();
    }

    protected override void OnStart()
    {
        fixedJoyStickToggle.IsOn = FixedJoyStickModeProperty.V;
        beHitFXToggle.IsOn = BeHitFXProperty.V;
        failSafeModeToggle.IsOn = FailSafeModeProperty.V;
        PlayerData.AddListener(S.match_level_limit, OnMatchLimitLevelChanged);
        UpdateMatchLimitLevel(onChange: false);
    }

    protected override void OnDestroy() => PlayerData.RemoveListener(S.match_level_limit, OnMatchLimitLevelChanged);

    void OnFailSafeModeToggleChanged()
    {
        FailSafeModeProperty.V = failSafeModeToggle.IsOn;
        if (!initedFailSaveMode)
            AlertView.ShowAlertViewByLocalizeKey(failSafeModeToggle.IsOn ? "failure_protection_mode_on" : "failure_protection_mode_off", null);
        initedFailSaveMode = false;
    }

    void OnMatchLimitLevelChanged(JsonValue value) => UpdateMatchLimitLevel(onChange: true);

    void UpdateMatchLimitLevel(bool onChange)
    {
        var limit = PlayerData.Singleton.GetInt(S.match_level_limit);
        for (var i = 0; i < matchLevelLimits.Length; i++)
            matchLevelLimits[i].Color = i == limit ? Color.Black : Grey;
        for (var i = 0; i < Chosen.Length; i++)
            Chosen[i].IsEnabled = i == limit;
        if (onChange)
            AlertView.ShowAlertView(limit <= 0 ? Localization.Get("downgrade_matchmaking_cancelled") : Localization.Get("matchmaking_level_restriction", limit), null);
    }
}
