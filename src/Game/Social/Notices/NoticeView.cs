using Game.Presentation.Views;

namespace Game.Social.Notices;

/// <summary>The last notice of the makers. It opens by itself when there is a new one.</summary>
public sealed class NoticeView() : PopUpView("notice")
{
    public override Vector2 Size => new(DialogFrame.TextWidth + 80, 470);

    protected override UiObject[] Build()
    {
        var message = DialogFrame.Message(out var text);
        return [message, new("news") { new NoticeText { noticeText = text } }];
    }
}
