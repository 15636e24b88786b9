/*
 * Mirrors the Missing value of TankNetWorkManager in a toast at the top of the battle screen. Null
 * hides the toast; anything else picks its words.
 */
using Game.Battle.Peers;

namespace Game.Battle.Hud;

/// <summary>Says for whom an online battle waits: a line that has fallen silent may come back.</summary>
sealed class LineWatch : UiComponent
{
    /// <summary>
    /// What the sign shows now; null fits the hidden sign that Build leaves.
    /// </summary>
    string? shown;

    public required UiObject Sign { get; init; }
    public required Label Words { get; init; }

    public static UiObject Build()
    {
        var sign = new UiObject("sign", Anchor.Top, at: new(0, -126), size: new(0, 44))
        {
            new Box(Looks.Toast, 22),
            new Hug { Margin = 84, MinWidth = 160, MaxWidth = 700 },
            new("clock", Anchor.Left, at: new(10, 0), size: new(32, 32)) { new Icon("clock") },
            new("words", Anchor.Fill, at: new(14, 0), size: new(-60, 0)) { new Label("", TextStyles.Name) { Shrinks = true, IsPlain = true }.As(out var words) },
        };
        sign.SetActive(false);
        // The watcher sits on the parent, so hiding the sign does not switch off the object that
        // must bring it back.
        return new("line", Anchor.Fill) { new LineWatch { Sign = sign, Words = words }, sign };
    }

    protected override void OnUpdate()
    {
        if (TankNetWorkManager.SharedManager.Missing is var missing && missing == shown)
            return;
        shown = missing;
        Sign.SetActive(missing != null);
        // Null only hides the sign and leaves the old words in it.
        if (missing != null)
            Words.Text = missing == "" ? Localization.Get("NRWV_Requesting") : Localization.Get("PG_WaitingFor", missing);
    }
}
