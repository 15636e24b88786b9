using Game.Account.Channels;

namespace Game.Account.Platforms;

/// <summary>Leads to what TapTap's players write about the game; a dot says that there is something new.</summary>
public sealed class TapTapMomentButton : VButton
{
    public required SceneObject redDot { get; init; }

    /// <summary>Whether the players of this build's store have it.</summary>
    public static bool IsOffered => MarketChannel.CurrentChannel is MarketChannelType.Official or MarketChannelType.Apple;

    public void ShowRedDot(bool show) => redDot.SetActive(show);

    public override void OnClick()
    {
        ShowRedDot(false);
        CallJava.Call("OpenMoment", "landscape");
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        if (!IsOffered)
            Object.SetActive(false);
    }

    protected override void OnStart()
    {
        base.OnStart();
        ShowRedDot(TapTapPluginController.momentUpdated);
        TapTapPluginController.momentUpdated = false;
        TapTapPluginController.onUpdateMoment += OnMomentUpdate;
    }

    protected override void OnDestroy()
    {
        TapTapPluginController.onUpdateMoment -= OnMomentUpdate;
        base.OnDestroy();
    }

    void OnMomentUpdate() => ShowRedDot(true);
}
