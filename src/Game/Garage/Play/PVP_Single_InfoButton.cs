using Game.Net;
using Game.Presentation.Views;

namespace Game.Garage.Play;

/// <summary>
/// Tells the rules of battles with others. Who has broken them sees it red, reads that he fights among his like for a while, and is led to where he can appeal.
/// </summary>
sealed class PVP_Single_InfoButton : VButton
{
    static readonly Color oColor = Color.Hex(0x323232), hColor = Color.Hex(0x960000);

    public required Graphic image { get; init; }

    static bool IsIsolated => PlayerData.Singleton.TryGetExtraData(out var extra) && extra.forced_into_peace_mode > 0;

    public override void OnClick()
    {
        var rules = Localization.Get("personal_pvp_rules");
        AlertView.ShowAlertView(IsIsolated ? Localization.Get("notice_collusion_moved_to_peace_room", rules) : rules, static _ =>
        {
            if (SPVPInfoView.CanAppeal)
                HomeScreens.Open<SPVPInfoView>();
        }, Anchor.Left, icon: "question");
    }

    protected override void OnStart()
    {
        PlayerData.AddListener(S.player_extra, OnChanged);
        OnChanged(new());
    }

    protected override void OnDestroy() => PlayerData.RemoveListener(S.player_extra, OnChanged);

    void OnChanged(JsonValue value) => image.Color = IsIsolated ? hColor : oColor;
}
