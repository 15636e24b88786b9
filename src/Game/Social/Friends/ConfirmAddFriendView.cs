using Game.Account.Friends;
using Game.Battle;
using static Game.Framework.Dialogs.DialogFrame;

namespace Game.Social.Friends;

/// <summary>Asks the player about everybody who wants to be his friend, one after the other.</summary>
public sealed class ConfirmAddFriendView : BaseView
{
    /// <summary>Who is asking.</summary>
    public required Label contentText { get; init; }

    /// <summary>0 if nobody waits for an answer now.</summary>
    public int friendID { get; private set; }

    public static UiObject Build()
    {
        var name = new UiObject("name", size: new(TextWidth, 48)) { new Label("", TextStyles.Title) { Align = Anchor.Centre, Shrinks = true, IsPlain = true }.As(out var text) };
        var view = new ConfirmAddFriendView { StartsHidden = true, contentText = text };
        return Frame("friend request", view, new() { WantsAnswer = true, Dismissed = view.Postpone }, Emblem("friends", out _),
            new("question", size: new(TextWidth, 30)) { new Label { Key = "friend_wanted", Style = TextStyles.Name, Color = Palette.Soft, Align = Anchor.Centre, Shrinks = true } },
            name,
            Keys(Key(Tone.Slate, "no", view.OnCancelButtonClick), Key(Tone.Yellow, "yes", view.OnConfirmButtonClick)));
    }

    /// <summary>Shows the oldest request, unless the player is still thinking about one, or has to see the way back to a battle.</summary>
    public void CheckRequestAddFriend()
    {
        if (friendID == 0)
            AlertView.WhenFree(ShowRequest);
    }

    void ShowRequest()
    {
        if (this.Alive() == null || friendID != 0 || NetMatchTeamModule.HasBattle || !NetFriendsModule.cacheRequestQueue.TryDequeue(out var request))
            return;
        (friendID, contentText.Text) = (request.id, request.nickName);
        PresentView(true);
    }

    public void OnConfirmButtonClick() => Answer(true);

    public void OnCancelButtonClick() => Answer(false);

    protected override void OnCreate()
    {
        base.OnCreate();
        NetFriendsModule.onReceiveRequestADDFriend += CheckRequestAddFriend;
        NetFriendsModule.onSyncFriendsEachData += PassOver;
        NetMatchTeamModule.onBattleStateChanged += CheckRequestAddFriend;
        Scene.Loaded += ShowEarlier;
    }

    protected override void OnDestroy()
    {
        NetFriendsModule.onReceiveRequestADDFriend -= CheckRequestAddFriend;
        NetFriendsModule.onSyncFriendsEachData -= PassOver;
        NetMatchTeamModule.onBattleStateChanged -= CheckRequestAddFriend;
        Scene.Loaded -= ShowEarlier;
    }

    /// <summary>Somebody may have asked while the player was elsewhere.</summary>
    void ShowEarlier(SceneLoad load)
    {
        if (Object.IsIn(load.Scene!))
            NetFriendsModule.AskAgain();
    }

    /// <summary>Who have asked each other are friends without an answer.</summary>
    void PassOver()
    {
        if (NetFriendsModule.HasFriend(friendID))
            GoOn();
    }

    void Answer(bool isWanted)
    {
        NetFriendsModule.Singleton?.ConfirmAddFriend(friendID, isWanted);
        GoOn();
    }

    /// <summary>He is asked again when he looks at his friends, or comes home next time.</summary>
    void Postpone()
    {
        var request = new RequestFriendData(friendID, contentText.Text);
        GoOn();
        NetFriendsModule.Postpone(request);
    }

    void GoOn()
    {
        NetFriendsModule.ForgetRequest(friendID);
        friendID = 0;
        PresentView(false);
        CheckRequestAddFriend();
    }
}
