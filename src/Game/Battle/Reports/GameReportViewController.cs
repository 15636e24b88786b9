/*
 * Shows a dialog in which the player ticks a reason and reports somebody. PresentViewWithPlayerID
 * stores the number and the callback, then opens the view. Its keys, and dismissing or submitting
 * the frame, lead to OnReportOrCancelButton, which sends the report through NetReportHangUpModule,
 * clears the ticks, calls back and closes. The ticks are the view's only record of the chosen
 * reason.
 */
using static Game.Framework.Dialogs.DialogFrame;

namespace Game.Battle.Reports;

/// <summary>Asks what a player has done wrong.</summary>
public sealed class GameReportViewController : BaseView
{
    const float Height = 50;

    int cachedPid = -1;
    Action<bool>? cachedCallBack;

    [field: ThreadStatic] public static GameReportViewController? instance { get => field.Alive(); private set; }

    public required Label targetNickName { get; init; }
    public required Label playerID { get; init; }

    public Toggle reportHangeUpToggle { get; } = new() { IsTick = true };
    public Toggle reportUseScriptToggle { get; } = new() { IsTick = true };
    public Toggle reportNegativeToggle { get; } = new() { IsTick = true };

    public static UiObject Build()
    {
        var view = new GameReportViewController { StartsHidden = true, targetNickName = new("", TextStyles.Title) { Shrinks = true, IsPlain = true }, playerID = new("", TextStyles.Detail) };
        return Frame("report", view, new() { Dismissed = () => view.OnReportOrCancelButton(false), Submitted = () => view.OnReportOrCancelButton(true) },
            Emblem("whistle", out _),
            new("name", size: new(TextWidth, 36)) { view.targetNickName },
            new("number", size: new(TextWidth, 20)) { view.playerID },
            Reason("report_idle", view.reportHangeUpToggle),
            Reason("report_script", view.reportUseScriptToggle),
            Reason("report_negative", view.reportNegativeToggle),
            Keys(Key(Tone.Slate, "cancel", () => view.OnReportOrCancelButton(false)), Key(Tone.Yellow, "report", () => view.OnReportOrCancelButton(true))));
    }

    /// <param name="callback">Hears whether the player has been reported.</param>
    public void PresentViewWithPlayerID(string nickName, int pID, Action<bool>? callback)
    {
        (targetNickName.Text, playerID.Text, cachedPid, cachedCallBack) = (nickName, $"{Localization.Get("player_number")} {pID}", pID, callback);
        // Comes after the fields are filled, so that the view does not open with the previous
        // player's name and number.
        PresentView(true);
    }

    public void OnReportOrCancelButton(bool doReport)
    {
        Toggle[] reasons = [reportNegativeToggle, reportUseScriptToggle, reportHangeUpToggle];
        // Exactly one tick passes. With none or two the player reads a hint, and the view stays
        // open with its ticks, without calling back. Cancelling skips this check.
        if (doReport && reasons.Count(static reason => reason.IsOn) != 1)
        {
            AlertView.ShowAlertViewByLocalizeKey("please_select_one", null);
            return;
        }
        // Reads the ticks, so it must run before they are cleared below. Just one is on by now, so
        // HangUp is certain once the other two are off.
        if (doReport)
            NetReportHangUpModule.instance?.RequestReport(cachedPid,
                reportNegativeToggle.IsOn ? ReportType.Negative : reportUseScriptToggle.IsOn ? ReportType.UseScript : ReportType.HangUp);
        foreach (var reason in reasons)
            reason.IsOn = false;
        // Passes on the player's choice, not the game server's answer.
        cachedCallBack?.Invoke(doReport);
        PresentView(false);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        instance = this;
    }

    static UiObject Reason([TextKey] string key, Toggle tick) => new(key, size: new(TextWidth, Height))
    {
        new("tick", Anchor.Left, size: new(44)) { tick },
        new("words", Anchor.Left, at: new(60, 0), size: new(TextWidth - 64, Height)) { new Label { Key = key, Style = TextStyles.Name, Align = Anchor.Left, Wraps = true, Shrinks = true } },
    };
}
