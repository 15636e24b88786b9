/*
 * Builds the screen for exchanging codes: a text field, a key that sends, and three hints. The
 * typing and sending belong to SendExchangeInputField, which shares an object with the field; this
 * class gives it Rain as the callback for rewards. The field and the key are kept because focus,
 * MainKey and the flying rewards need them after Build.
 */
using Game.Account.Channels;
using Game.Presentation.Views;

namespace Game.Social.Codes;

/// <summary>Where codes are exchanged. It also tells where some of them can be found, for those who look closely.</summary>
[HomeScreen]
sealed class CodeScreen() : ScreenView("exchange_codes")
{
    /// <summary>
    /// Inner leaves the column's margin of 36 on both sides: 760 - 72 = 688. In the entry row the
    /// field takes 688 - 236 = 452 and the key 220, with 16 between.
    /// </summary>
    const float Width = 760, Inner = Width - 72;

    readonly TextField code = new() { MaxLength = 32, Size = 30, IsCentred = true, PlaceholderKey = "enter_code" };
    UiObject? key;

    /// <summary>
    /// Null until Build has run, for only there is the key assigned.
    /// </summary>
    public override UiObject? MainKey => key;

    public override UiObject[] Build()
    {
        // Comes before the tree because the key's Clicked needs its method. The sender also sets
        // itself as the field's Submitted, so both ways run the same SendExchangeCode.
        var sender = new SendExchangeInputField { Exchanged = Rain };
        return
        [
            new("codes", at: new(0, -34), size: new(Width, 0))
            {
                new Panel(Looks.Dialog, 24),
                new Column { Hugs = true, Margin = 36, Gap = 14 },
                new("entry", size: new(Inner, 72))
                {
                    new("field", Anchor.Left, size: new(Inner - 236, 68))
                    {
                        // Field and sender must stay on one object: the sender finds its TextField
                        // through its own Object.
                        code,
                        sender,
                        new AppleChannelObjSetter { exchangeCodeInputField = code },
                    },
                    new("exchange", out key, Anchor.Right, size: new(220, 68)) { new Button(Tone.Yellow) { Icon = "gift", Key = "exchange_code", Clicked = sender.SendExchangeCode } },
                },
                new("hints", size: new(Inner, 40)) { new Label { Key = "codes_are_hidden", Style = TextStyles.Name, Align = Anchor.Bottom, Shrinks = true } },
                Hint("flag", "code_hint_fort"),
                Hint("target", "code_hint_training"),
                Hint("home", "code_hint_home"),
            },
        ];
    }

    /// <summary>Whoever comes here has a code to write.</summary>
    public override void PresentView(bool present)
    {
        base.PresentView(present);
        if (present)
            Focus.Set(code.Rect);
    }

    static UiObject Hint(string icon, [TextKey] string key) => new(key, size: new(Inner, 62))
    {
        new Box(Looks.Well, 14),
        new("icon", Anchor.Left, at: new(14, 0), size: new(42, 42)) { new Icon(icon) },
        new("riddle", Anchor.Left, at: new(72, 0), size: new(Inner - 88, 54))
        {
            new Label { Key = key, Style = TextStyles.Name, Color = Palette.Soft, Align = Anchor.Left, Wraps = true, Shrinks = true },
        },
    };

    /// <summary>What has come flies from the key into the purse.</summary>
    void Rain(JsonValue rewards)
    {
        // The reply comes some time after the key is pressed, when the screen may be gone or
        // disabled; then nothing flies. If the key has no place on the screen, the rewards start
        // from its middle.
        if (this.Alive() is { IsEnabled: true })
            Windfall.Fly(ScreenPlace.Of(key!) ?? Screen.Size / 2, rewards.Members.Select(static reward => (reward.Key, reward.Value.To<int>())));
    }
}
