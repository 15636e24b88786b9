/*
 * Builds the two network displays on one canvas: a banner for a lost connection and a sheet that
 * covers the screen during a wait. Each builder makes its tree first, catches the parts that
 * change later through out variables, and hands them to a view component added beside them. Those
 * views, not this template, decide when anything shows; both start hidden.
 */
using static Game.Framework.Dialogs.DialogFrame;

namespace Game.Net.Waiting;

/// <summary>What the player sees of the network: that it lets him wait, and that it is gone.</summary>
[Resource("System/NetworkViews")]
sealed class NetworkViews : Template
{
    /// <summary>Above all dialogs, since any of them may ask the server something.</summary>
    const int Order = 950;

    /// <summary>Seconds for which a break is kept from the player, and for which he reads that it is over.</summary>
    const float Grace = 1.2f;

    protected override SceneObject Build(string name) => new UiObject(name)
    {
        new Canvas { Order = Order },
        Lost(),
        Waiting(),
    };

    static UiObject Waiting()
    {
        // The key's handler is made before the view exists, so it captures this variable and reads
        // it only when pressed, after the assignment below.
        NetRequestWaitingView view = null!;
        var message = Message(out var text);
        // The view reveals this key once 1 + 6 = 7 seconds have passed without an answer; pressing
        // it closes the sheet.
        var keys = HiddenKeys(out var cancel, Key(Tone.Yellow, "ok", () => view.OnCancelButtonClick()));
        // The block is a sibling of the sheet, not its child, because it must already hold back
        // input during the first second, while the sheet is still hidden.
        var waiting = new UiObject("waiting", Anchor.Fill)
        {
            new InputBlock().As(out var block),
            new("sheet", out var sheet, Anchor.Fill)
            {
                new UiGroup(),
                new VCanvasGroup { duration = 0.16f, animationCurve = Ease.Out },
                new Box(Looks.Sheet),
                new("window", size: new(TextWidth + 80, 0))
                {
                    new VScale { from = new(0.8f), duration = 0.26f, animationCurve = Ease.Spring },
                    new Panel(Looks.Dialog, 26),
                    new Column { Hugs = true, Margin = 32, Gap = 22 },
                    new("clockwork", size: new(TextWidth, 96)) { Clockwork.Wheels(patience: 0) },
                    message,
                    keys,
                },
            },
        };
        view = waiting.Add(new NetRequestWaitingView { tTarget = sheet, StartsHidden = true, bg = block, contentText = text, cancelButtonCtrl = cancel });
        return waiting;
    }

    static UiObject Lost()
    {
        var (name, at, size) = Slot.Network;
        // Both tweens wait for Grace, so the banner starts to appear after 1.2 seconds and has its
        // full size at 1.5. The first new try comes 1 second after a break, before any of this is
        // seen.
        return new("lost", Anchor.Fill)
        {
            new(name, out var banner, Anchor.Top, at, size)
            {
                new UiGroup { IsInteractive = false },
                new VCanvasGroup { delay = Grace, duration = 0.2f },
                new VScale { delay = Grace, duration = 0.3f, from = new(0.6f), animationCurve = Ease.Spring },
                new Box(Looks.Toast, size.Y / 2),
                new("clockwork", Anchor.Left, at: new(8, 0), size: new(40, 30)) { Clockwork.Wheels(0.3f, patience: 0) },
                new("text", Anchor.Fill, at: new(18, 0), size: new(-62, -4))
                {
                    new Label("", TextStyles.Caption) { Size = 17, Shrinks = true, Align = Anchor.Centre },
                    new UILocalize { Key = "RCSV_ConnBroken" }.As(out var text),
                },
                new("no network", out var hint, Anchor.Fill) // it takes the place of the other words
                {
                    new Box(Looks.Toast, size.Y / 2),
                    new("words", Anchor.Fill, size: new(-24, -4)) { new Label { Key = "no_network", Style = TextStyles.Caption, Size = 17, Shrinks = true, Align = Anchor.Centre } },
                },
            },
            new ReConnectServerView { tTarget = banner, StartsHidden = true, textLocalize = text, netNotReachableText = hint },
        };
    }
}
