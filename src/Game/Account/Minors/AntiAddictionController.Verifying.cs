/*
 * Carries the login on for a player whose age is unknown: he proves it in verifyView, or goes on
 * without proof from chooseVerifyView. Both ways lead to GoOnOrStop, or for a proven adult
 * straight to EnterGame. EnterGame calls the continuation that AfterLogin has kept, so the login
 * goes on only if AfterLogin ran before.
 */
using Game.Net;

namespace Game.Account.Minors;

// Somebody of whom nobody knows how old he is can say so, or play for an hour.
public sealed partial class AntiAddictionController
{
    public required BaseView chooseVerifyView { get; init; }
    public required BaseView verifyView { get; init; }
    public required TextField nameInputField { get; init; }
    public required TextField cidInputField { get; init; }
    public required BaseView healthyTipView { get; init; }
    public required AntiAdi_ArriveTimeLimitView arriveTimeLimitView { get; init; }
    public required BaseView remainingTimeView { get; init; }
    public required AntiAdi_AlertView alertVerifySucceedView { get; init; }
    public required BaseView alertVerifyFailedView { get; init; }

    /// <summary>The player does not want to prove his age now, and plays on.</summary>
    public void OnChooseVerifyView_EnterGameButtonClick()
    {
        // 3600 seconds played today stop him; with 3599 he still gets the healthy tip, and enters
        // when it closes.
        GoOnOrStop(PlayedToday >= VISITOR_PLAYER_TIME);
        chooseVerifyView.PresentView(false);
    }

    public void OnVerifyView_ConfirmButtonClick() => NetAntiAddictionModule.singleton?.RequestVerify(nameInputField.Text, cidInputField.Text, answer =>
    {
        // After a failure verifyView stays open behind the alert, so he can correct his entries
        // and try again.
        if ($"{answer[S.state]}" != S.success)
        {
            DLog.L(static () => "实名失败");
            alertVerifyFailedView.PresentView(true);
            return;
        }
        verifyView.PresentView(false);
        alertVerifySucceedView.onCloseCallBack = GoOnVerified;
        alertVerifySucceedView.ShowAntiAlert(Localization.Get("minors_verified"));
    });

    /// <summary>
    /// Looks only at the hour, not at the time played: at 20:59 a minor gets the tip, at 21:00 he
    /// is stopped.
    /// </summary>
    void GoOnVerified()
    {
        userType = (UserType)PlayerData.Singleton.GetInt(S.antiadi_level);
        if (userType == UserType.Adult)
            EnterGame();
        else if (userType is >= UserType.Unknown and <= UserType.Young)
            GoOnOrStop(InTimeRangeLimit());
    }
}
