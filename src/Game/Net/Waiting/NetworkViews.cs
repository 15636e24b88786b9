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
        NetRequestWaitingView view = null!;
        var message = Message(out var text);
        var keys = HiddenKeys(out var cancel, Key(Tone.Yellow, "ok", () => view.OnCancelButtonClick()));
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

    static UiObject Lost() => new("lost", Anchor.Fill)
    {
        new("banner", out var banner, Anchor.Bottom, at: new(0, 152), size: new(200, 56))
        {
            new UiGroup(),
            new VCanvasGroup { delay = Grace, duration = 0.2f },
            new VUIPosY { delay = Grace, duration = 0.3f, yFrom = 110, yTo = 152, animationCurve = Ease.Spring },
            new Box(Looks.Toast, 28),
            new Hug { Margin = 124, MinWidth = 200, MaxWidth = 900 },
            new("clockwork", Anchor.Left, at: new(14, 0), size: new(60, 44)) { Clockwork.Wheels(0.46f, patience: 0) },
            new("text", Anchor.Fill, at: new(26, 0), size: new(-100, 0))
            {
                new Label("", TextStyles.Name) { Shrinks = true, Align = Anchor.Centre },
                new UILocalize { Key = "RCSV_ConnBroken" }.As(out var text),
            },
            new("no network", out var hint, Anchor.Top, at: new(0, 34), size: new(600, 26))
            {
                new Label { Key = "no_network", Style = TextStyles.Caption, Align = Anchor.Centre },
            },
        },
        new ReConnectServerView { tTarget = banner, StartsHidden = true, textLocalize = text, netNotReachableText = hint },
    };
}
