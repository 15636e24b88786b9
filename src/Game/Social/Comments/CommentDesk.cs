/*
 * Builds the panel for writing comments and opens or closes it through the view centre above it.
 * The desk keeps no open flag: IsOpen compares the centre's current view with this one, and Turn
 * and Close decide by that. Parts puts the text field and a SendBarrageController on one object
 * and gives the sender's methods to the two send buttons, so checking and sending happen there and
 * not here.
 */
namespace Game.Social.Comments;

/// <summary>A line to write in, for everybody to read. A key with a megaphone opens and closes it.</summary>
public sealed class CommentDesk : BaseView, IFocusable
{
    /// <summary>
    /// Each thread has its own slot, so only the thread that ran OnCreate finds the desk here.
    /// </summary>
    [field: ThreadStatic] public static CommentDesk? instance { get => field.Alive(); private set; }

    bool IFocusable.TakesFocus => false;
    bool IFocusable.IsStop => false;

    /// <summary>
    /// Looked up on first use and then kept, so the desk must already hang below a centre when
    /// IsOpen is first asked.
    /// </summary>
    BaseViewControlCenter Center => field ??= Object.FindAbove<BaseViewControlCenter>()!;

    bool IsOpen => Center.currentView == this;

    public static UiObject Build()
    {
        var (name, at, size) = Slot.Comments;
        return new(name, Anchor.Top, at, size)
        {
            new UiGroup(),
            new VCanvasGroup { duration = 0.16f },
            new VScale { from = new(0.7f), duration = 0.24f, animationCurve = Ease.Spring },
            new CommentDesk { StartsHidden = true },
            new Panel(Looks.Dialog, 20),
            Parts(size.X),
        };
    }

    /// <summary>Opens it, or closes it.</summary>
    public void Turn()
    {
        if (IsOpen)
            Close();
        else
            Center.ShowTargetView(this, closeCurrent: false);
    }

    public void Close()
    {
        // Back works on the centre, not on this desk. Without the check, a call while another view
        // is current would send that one back.
        if (IsOpen)
            Center.Back(closeImmediatly: false);
    }

    public bool OnCancel()
    {
        Close();
        // True even if the desk was not open and Close did nothing.
        return true;
    }

    protected override void OnCreate()
    {
        instance = this;
        base.OnCreate();
    }

    static UiObject[] Parts(float width)
    {
        // Both are made before the tree, because the buttons below need the sender's methods. They
        // must share an object, since the sender looks for its field there.
        var (field, sender) = (new TextField { MaxLength = Config_Common.MaxBarrageLength, Size = 22, PlaceholderKey = "comment_placeholder" }, new SendBarrageController());
        // The field is width - 196 wide: 18 of margin on the left, 12 of gap, 148 for the send
        // button and 18 of margin on the right.
        return
        [
            new("line", Anchor.TopLeft, at: new(18, -18), size: new(width - 196, 52)) { field, sender },
            new("send", Anchor.TopRight, at: new(-18, -18), size: new(148, 50)) { new Button(Tone.Yellow) { Icon = "chat", Key = "comment_send", Clicked = sender.SendNormalBarrage } },
            new("fill", Anchor.BottomRight, at: new(-18, 16), size: new(148, 44))
            {
                new Button(Tone.Blue) { Clicked = sender.SendFullScreenBarrage },
                new("icon", Anchor.Left, at: new(14, 1), size: new(36)) { new Icon("megaphone") },
                new("cards", Anchor.Right, at: new(-16, 1), size: new(80, 30))
                {
                    new Label("", TextStyles.Key) { Align = Anchor.Centre, Shrinks = true }.As(out var cards),
                    new ScanBulletTextCount { text = cards },
                },
            },
            new("show", Anchor.BottomLeft, at: new(20, 18), size: new(74, 38)) { new Toggle(), new BarrageToggleButton() },
            new("what", Anchor.BottomLeft, at: new(106, 18), size: new(200, 38)) { new Label { Key = "comment_show", Style = TextStyles.Name, Align = Anchor.Left, Shrinks = true } },
        ];
    }
}
