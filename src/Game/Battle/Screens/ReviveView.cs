using Game.Account.Adverts;
using Game.Battle.Modes;
using Game.Data.Store;
using Game.Presentation.Views;

namespace Game.Battle.Screens;

/// <summary>The player's tank has died in a level: does he want back?</summary>
public sealed class ReviveView : AdvanceView
{
    [field: ThreadStatic] public static ReviveView? Instance { get => field.Alive(); private set; }

    /// <summary>Seconds for which nothing gives up: Escape was meant for the pause, and a click was a shot.</summary>
    const float Hasty = 1.5f;

    double openedAt;
    bool hasComeBack;

    /// <summary>What it costs him to come back.</summary>
    public required Label Cost { get; init; }

    /// <summary>What it takes.</summary>
    public ReviveCondition CurrentReviveCondition { get; set; }

    static BaseSAPlayMode? Rules => NetGameController.instance?.CurrentPlayMode as BaseSAPlayMode;

    public static UiObject Build()
    {
        var view = new ReviveView { StartsHidden = true, Cost = new("", TextStyles.Caption) { Size = 20, Shrinks = true } };
        var revive = BattleKeys.Make(Tone.Yellow, "come_back", "heart", view.OnReviveButtonClick, "Enter");
        return new("revive", Anchor.Fill)
        {
            new UiGroup(),
            new VCanvasGroup { duration = 0.2f },
            view,
            new Modal { Dismissed = view.OnDismissed, Submitted = view.OnReviveButtonClick, First = revive },
            new("edges", Anchor.Fill) { new Vignette(Color.Hex(0x3A0612, 0.85f)) { IsSolid = true } },
            Obituary.Build("tank_lost"),
            new("cost", Anchor.Bottom, at: new(0, 134), size: new(700, 30)) { view.Cost },
            BattleKeys.Bar(delay: 0.1f, BattleKeys.Make(Tone.Slate, "give_up", "flag", view.OnDismissed, "Esc"), revive),
        };
    }

    /// <summary>Where there are no adverts, whoever would have to see one comes back as he is.</summary>
    public void OnReviveButtonClick()
    {
        if (CurrentReviveCondition == ReviveCondition.NotAllowed)
            AlertView.ShowAlertViewByLocalizeKey("revive_limit_reached", null);
        else if (CurrentReviveCondition == ReviveCondition.Free || ADController.ADsRemoved || !ADController.IfAdReady(ADType.RewardedVedio))
            Revive();
        else
            AlertView.ShowQueryViewByLocalizeKey(AltKey.Alt_ADRevive, AlertView.IfYes(static () => ADController.ShowAD(ADType.RewardedVedio, static (_, _) => Instance?.ReviveAfterAdvert())));
    }

    /// <summary>The level is lost. Who would lose something else as well is asked first.</summary>
    public void OnCancelButtonClick()
    {
        if (Rules?.LossOfEnding is { } loss)
            AlertView.ShowQueryView(loss, AlertView.IfYes(GiveUp), yes: "give_up", isCostly: true, mayBeLeft: true);
        else
            GiveUp();
    }

    static void GiveUp() => NetGameController.instance?.GameOverStandAlone(win: false, gotCube: false);

    void Revive()
    {
        hasComeBack = true;
        NetGameController.instance?.ReviveStandAlone();
    }

    void ReviveAfterAdvert()
    {
        if (!Object.IsActive)
            return; // he has given up meanwhile
        Revive();
        NetFreeSupplyModule.Singleton?.RequestReviveAfterAD();
    }

    void OnDismissed()
    {
        if (Time.RealNow >= openedAt + Hasty)
            OnCancelButtonClick();
    }

    protected override void OnEnable() => (openedAt, Cost.Text) = (Time.RealNow, Rules?.PriceOfReturn(hasComeBack) ?? "");

    protected override void OnCreate()
    {
        base.OnCreate();
        Instance = this;
    }
}
