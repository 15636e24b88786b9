/*
 * Shows the stored notice at start and again on each change, until it is destroyed; ShownNotice
 * puts a localized phrase in place of an absent notice.
 */
namespace Game.Social.Notices;

/// <summary>Writes the last notice, and each new one.</summary>
public sealed class NoticeText : VComponent
{
    public required Label noticeText { get; init; }

    public void OnNoticeChanged(string notice) => noticeText.Text = NetNoticeModule.ShownNotice;

    protected override void OnStart()
    {
        OnNoticeChanged(NetNoticeModule.NoticeContent);
        NetNoticeModule.onNoticeChanged += OnNoticeChanged;
    }

    protected override void OnDestroy() => NetNoticeModule.onNoticeChanged -= OnNoticeChanged;
}
