/*
 * Builds a key and the desk it opens and closes. The desk holds a field with one sender, a key for
 * a normal comment, a key for one that fills the screen, and a toggle for seeing comments at all.
 * The class keeps no state: whether the desk is open is read from its BaseView at each press.
 */
namespace Game.Social.Comments;

/// <summary>A key with a megaphone at home, and what it opens: a line to write in, for everybody to read.</summary>
static class CommentBar
{
    /// <summary>
    /// Inner leaves 18 units on each side, 524 in all. The field takes 524 - 160 = 364 and the send
    /// key 148, with 12 between.
    /// </summary>
    const float Width = 560, Inner = Width - 36;

    /// <param name="size">Of the key.</param>
    public static UiObject Build(Vector2 size)
    {
        // Made first, so that the key's click and the desk hold the same view.
        var view = new BaseView { StartsHidden = true };
        // The desk hangs 14 units below the key, whatever the key's height: at 60 it begins at
        // -74.
        return new("comments", size: size)
        {
            new("key", Anchor.Fill) { new Button { Icon = "megaphone", Clicked = () => Turn(view) } },
            new("desk", Anchor.Top, at: new(0, -size.Y - 14), size: new(Width, 138))
            {
                new UiGroup(),
                new VCanvasGroup { duration = 0.16f },
                new VScale { from = new(0.7f), duration = 0.24f, animationCurve = Ease.Spring },
                view,
                new Panel(Looks.Dialog, 20),
                Line(),
                new("show", Anchor.BottomLeft, at: new(20, 18), size: new(74, 38)) { new Toggle(), new BarrageToggleButton() },
                new("what", Anchor.BottomLeft, at: new(106, 18), size: new(250, 38)) { new Label { Key = "comment_show", Style = TextStyles.Name, Align = Anchor.Left, Shrinks = true } },
            },
        };
    }

    static UiObject[] Line()
    {
        // Both keys call this one sender, which lies on the same object as the field.
        var (field, sender) = (new TextField { MaxLength = Config_Common.MaxBarrageLength, Size = 22, PlaceholderKey = "comment_placeholder" }, new SendBarrageController());
        return
        [
            new("line", Anchor.TopLeft, at: new(18, -18), size: new(Inner - 160, 52)) { field, sender },
            new("send", Anchor.TopRight, at: new(-18, -18), size: new(148, 50)) { new Button(Tone.Yellow) { Icon = "chat", Key = "comment_send", Clicked = sender.SendNormalBarrage } },
            new("fill", Anchor.BottomRight, at: new(-18, 16), size: new(148, 44))
            {
                new Button(Tone.Blue) { Clicked = sender.SendFullScreenBarrage },
                new("icon", Anchor.Left, at: new(14, 1), size: new(36)) { new Icon("megaphone") },
                new("cards", Anchor.Right, at: new(-16, 1), size: new(80, 30)) { new Label("", TextStyles.Key) { Align = Anchor.Centre, Shrinks = true }.As(out var cards), new ScanBulletTextCount { text = cards } },
            },
        ];
    }

    /// <summary>
    /// A closing desk is still active, so IsActive alone would close it again; the second test lets
    /// a press during the closing reopen it. Hidden gives true, fully open gives false.
    /// </summary>
    static void Turn(BaseView view) => view.PresentView(!view.Object.IsActive || view.viewState == ViewState.Closing);
}
