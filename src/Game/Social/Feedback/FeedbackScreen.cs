/*
 * Shows a desk for writing to the makers and, below it, their last answer. Build creates both and
 * keeps the desk and its send key for later calls; PresentView then hides the desk on servers
 * where IsRead is false, so that only the answer remains. Sending runs through
 * SendSuggestionInputField, and FeedBackContentText fills in the answer or shows the words for
 * none. Complete is given the key that leads here and adds a red dot for unseen answers.
 */
using Game.Account;
using Game.Net;
using Game.Presentation.Views;
using Game.Social.Notices;

namespace Game.Social.Feedback;

/// <summary>Where the player tells the makers of the game what he thinks, and reads what they answer.</summary>
[HomeScreen(key: 3, IsSmall = true)]
sealed class FeedbackScreen() : ScreenView("feedback", "chat")
{
    /// <summary>
    /// Inner is 800 - 72 = 728, which matches the column's margin of 36 on both sides. In the desk,
    /// the field takes 728 - 216 = 512 and the send key 200, with 16 between them.
    /// </summary>
    const float Width = 800, Inner = Width - 72, Letter = 280;

    static readonly TextStyle Ink = new() { Size = 24, Color = Palette.Ink };

    /// <summary>
    /// Filled by Build, so PresentView(true) must not come before it.
    /// </summary>
    UiObject? desk, send;

    /// <summary>
    /// While the desk is hidden there is nothing to send, and so no main key.
    /// </summary>
    public override UiObject? MainKey => desk is { IsActive: true } ? send : null;

    /// <summary>
    /// Where nobody reads letters, the screen is still offered if an answer is there to be read.
    /// </summary>
    public override bool HasKey => IsRead || PlayerData.Singleton.GetString(S.feed_back_reply).Length > 0;

    /// <summary>On a server of the player or his friend nobody would read what he writes.</summary>
    static bool IsRead => FriendServer.Current == null && !BuildSettings.Current.IsLocal;

    public override UiObject[] Build()
    {
        // The sender finds the field through their common object, so the two must stay together in
        // the tree below.
        var (field, sender) = (new TextField { MaxLength = Config_Common.MaxFeedbackLength, Size = 23, PlaceholderKey = "feedback_placeholder" }, new SendSuggestionInputField());
        return
        [
            new("feedback", at: new(0, -34), size: new(Width, 0))
            {
                new Panel(Looks.Dialog, 24),
                new Column { Hugs = true, Margin = 36, Gap = 18 },
                new("desk", out desk, size: new(Inner, 126))
                {
                    new("question", Anchor.Top, size: new(Inner, 44)) { new Label { Key = "feedback_question", Style = TextStyles.Name, Align = Anchor.Left, Shrinks = true } },
                    new("field", Anchor.BottomLeft, size: new(Inner - 216, 68)) { field, sender },
                    new("send", out send, Anchor.BottomRight, size: new(200, 68)) { new Button(Tone.Yellow) { Icon = "mail", Key = "comment_send", Clicked = Send } },
                },
                Answer(),
            },
            new("service", Anchor.BottomLeft, at: new(16, 16), size: new(64, 54)) { new CustomerServiceButton() },
        ];

        // The text has to be tested before SendSuggestion, which empties the field. The test is
        // the same as in NetFeedBackModule, so no letter flies for blank text that is not sent.
        void Send()
        {
            if (!string.IsNullOrWhiteSpace(field.Text))
                SentLetter.Fly(send!);
            sender.SendSuggestion();
        }
    }

    public override void PresentView(bool present)
    {
        // Decided anew at each showing, as the current server may have changed since Build, and
        // before the base presents the screen. When it hides, the desk stays as it is.
        if (present)
            desk!.SetActive(IsRead);
        base.PresentView(present);
    }

    public override void Complete(UiObject key)
    {
        // The dot comes first because the listener requires it. The key must already carry its
        // Button, for the listener adds its own click to that one when it is created.
        key.Add(new UiObject("news", out var dot, Anchor.TopRight, at: new(6, 6), size: new(26)) { new Dot() });
        key.Add(new GoToFeedBackViewButton { redDot = dot });
    }

    /// <summary>A sheet of paper with a stamp.</summary>
    static UiObject Answer() => new("answer", size: new(Inner, Letter))
    {
        new Box(PushNote.Paper, 12),
        new("from", Anchor.TopLeft, at: new(30, -22), size: new(Inner - 150, 34))
        {
            new Label { Key = "feedback_answer", Style = Ink with { Size = 20, Color = Color.Hex(0xA06A12) }, Align = Anchor.Left, Shrinks = true },
        },
        new("stamp", Anchor.TopRight, at: new(-24, -18), size: new(66), turn: -7) { new Box(Tone.Blue.Chip, 8), new("picture", size: new(50)) { new Icon("windup") } },
        new("text", Anchor.Bottom, at: new(0, 24), size: new(Inner - 60, Letter - 120))
        {
            new Label("", Ink) { Align = Anchor.TopLeft, Wraps = true, Shrinks = true, IsPlain = true }.As(out var text),
        },
        new("nothing", out var nothing, Anchor.Bottom, at: new(0, 24), size: new(Inner - 60, Letter - 120))
        {
            new Label { Key = "feedback_no_answer", Style = Ink with { Color = Color.Hex(0x8A7440) }, Align = Anchor.Centre, Wraps = true, Shrinks = true },
        },
        new FeedBackContentText { text = text, Nothing = nothing },
    };
}
