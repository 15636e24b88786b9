using Game.Presentation.Views;

namespace Game.Social.Notices;

/// <summary>A key that opens the last notice again.</summary>
public sealed class NoticeButton : Button
{
    public NoticeButton() => (Icon, Clicked) = ("mail", PopUpView.Open<NoticeView>);
}
