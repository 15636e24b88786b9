/*
 * Plays the server towards the friends screen and the home screen: requests, new friends and lists
 * come in through a MemoryClient, and the answers are read from Line.Sent. Requests wait in the
 * static cacheRequestQueue of NetFriendsModule, and ConfirmAddFriendView shows one at a time.
 * Because the queue outlives a scene, a request that was closed or came during a battle turns up
 * again at home. Only confirming or cancelling sends an answer; closing the view sends nothing.
 * Open has to run first, since it places the module that receives the messages.
 */
using Game.Account.Friends;
using Game.Garage.Home;
using Game.Garage.Rooms;
using Game.Net;
using Game.Net.Despatch;
using Game.Presentation.Views;
using Game.Social.Friends;
using Tests.GameNet;
using Tests.Ui;

namespace Tests.Social;

public sealed class FriendsScreenTests
{
    readonly MemoryClient client = new();

    static string Alert => AlertView.instance is { Object.IsActive: true } alert ? alert.alertText.Text : "";

    /// <summary>
    /// The modules are placed after the scene has settled, so what they receive reaches views that
    /// are already there.
    /// </summary>
    void Open(string screen)
    {
        Localization.language = "English";
        Scene.Load($"Gallery/Home/{screen}");
        Frames(60);
        Place(new("network") { new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(), new NetFriendsModule() });
    }

    [GameTest]
    public void Whoever_mistypes_a_number_reads_so_and_goes_on_writing()
    {
        Open("FriendsScreen");
        // More than one FriendsController may be in the scene; the one with an input field is
        // wanted, and Single fails if there is not exactly one.
        var friends = Scene.FindAll<FriendsController>().Single(static list => list.friendIDInputFiled != null);
        // Eleven digits, all of them valid, but the number is beyond the range of an int.
        friends.friendIDInputFiled!.Text = "99999999999";
        friends.OnRequestAddPlayerButtonClick();
        Frames(30);
        Assert.That(Alert, Is.EqualTo(Localization.Get("Alt_IncorrectID")));
        AlertView.instance!.OnConfirmButtonClick();
        Frames(30);
        // Once the alert is closed the field has the focus again, so he can correct the number
        // without a click.
        Assert.That(friends.friendIDInputFiled.IsFocused, Is.True);
    }

    [GameTest]
    public void The_number_of_who_has_said_yes_makes_room_for_the_next_one()
    {
        Open("FriendsScreen");
        var field = Scene.FindAll<FriendsController>().Single(static list => list.friendIDInputFiled != null).friendIDInputFiled!;
        // Both passes receive the same message about player 78. The field is cleared only if it
        // holds that number, so a 77 being written is left alone.
        foreach (var (written, left) in new[] { ("77", "77"), ("78", "") })
        {
            field.Text = written;
            client.Line.Receive(Msg.FRIENDS_SYNC_ADD, """{"0":"{\"fid\":78}"}""");
            Frames(2);
            Assert.That(field.Text, Is.EqualTo(left));
        }
    }

    [GameTest]
    public void Each_request_is_answered_before_the_next_one_is_shown()
    {
        Open("HomeTank");
        var view = Scene.Active.FindBelow<ConfirmAddFriendView>(inactive: true)!;
        // Ann asks twice before she is answered; the second request must not lead to a second
        // question.
        foreach (var (id, name) in new[] { (5, "Ann"), (6, "Bob"), (5, "Ann"), (7, "Cleo") })
            client.Line.Receive(Msg.FRIENDS_REQUEST_ADD, $$"""{"0":{{id}},"1":"{{name}}"}""");
        Frames(30);
        // A drag with a single point is a click, here beside the view, and it must neither close
        // nor answer it.
        UiPlay.Drag(new Vector2(60, 400));
        Frames(30);
        Assert.That((view.Object.IsActive, view.contentText.Text), Is.EqualTo((true, "Ann")), "a click beside it was meant for something else");
        // The next request is shown at once: the check below runs without a frame in between.
        view.OnConfirmButtonClick();
        Assert.That(view.contentText.Text, Is.EqualTo("Bob"));
        view.OnCancelButtonClick();
        Assert.That(view.contentText.Text, Is.EqualTo("Cleo"), "Ann has been answered already");
        Frames(30);
        // Escape closes the view without an answer, so Cleo stays in the queue.
        UiPlay.Strike(Key.Escape);
        Frames(30);
        Assert.That(view.Object.IsActive, Is.False);
        // Yes to Ann and no to Bob, in that order, and no line for Cleo, who was only put off.
        Assert.That(client.Line.Sent, Is.EqualTo(new[] { """1740{"0":5,"1":true}""", """1740{"0":6,"1":false}""" }));
        HomeScreens.Open<FriendsScreen>();
        Frames(60);
        Assert.That((view.Object.IsActive, view.contentText.Text), Is.EqualTo((true, "Cleo")), "who only closes it is asked again where he looks for friends");
        UiPlay.Strike(Key.Escape);
        // A fresh scene with a fresh view still knows Cleo, since the queue does not belong to the
        // scene.
        Scene.Load("Gallery/Home/HomeTank");
        Frames(60);
        Assert.That(Scene.Active.FindBelow<ConfirmAddFriendView>()?.contentText.Text, Is.EqualTo("Cleo"), "and at the next way home");
    }

    [GameTest]
    public void Nobody_is_asked_about_who_has_become_a_friend_meanwhile()
    {
        Open("HomeTank");
        var view = Scene.Active.FindBelow<ConfirmAddFriendView>(inactive: true)!;
        foreach (var (id, name) in new[] { (5, "Ann"), (6, "Bob"), (7, "Cleo") })
            client.Line.Receive(Msg.FRIENDS_REQUEST_ADD, $$"""{"0":{{id}},"1":"{{name}}"}""");
        // Bob becomes a friend while he waits behind Ann, then Ann while she is on view. Both have
        // to go, which brings up Cleo, and no answer is sent for either.
        foreach (var id in new[] { 6, 5 })
            client.Line.Receive(Msg.FRIENDS_SYNC_ADD, $$"""{"0":"{\"fid\":{{id}}}"}""");
        Assert.That((view.contentText.Text, client.Line.Sent.Count), Is.EqualTo(("Cleo", 0)));
    }

    [GameTest]
    public void Who_has_asked_during_a_battle_is_seen_at_home()
    {
        Open("HomeTank");
        Scene.Load("Gallery/Controls");
        Frames(10);
        // Put straight into the static queue while a scene without the home view is loaded; the
        // next home scene has to find it there.
        NetFriendsModule.cacheRequestQueue.Enqueue(new(5, "Ann"));
        Scene.Load("Gallery/Home/HomeTank");
        Frames(60);
        Assert.That(Scene.Active.FindBelow<ConfirmAddFriendView>()?.contentText.Text, Is.EqualTo("Ann"));
    }

    /// <summary>After each login, the server tells of all who still wait: also of those who have asked another player on this device.</summary>
    [GameTest]
    public void Who_waits_for_an_answer_is_seen_once_however_often_the_connection_breaks()
    {
        Open("HomeTank");
        var view = Scene.Active.FindBelow<ConfirmAddFriendView>(inactive: true)!;
        foreach (var (id, name) in new[] { (5, "Ann"), (6, "Bob"), (5, "Ann"), (7, "Cleo") })
        {
            // An empty friends list before each Ann stands for a new login. The first tells of Ann
            // and Bob, the second of Ann and Cleo, so Bob, not named again, is dropped and Ann is
            // asked about once.
            if (name == "Ann")
                client.Line.Receive(Msg.FRIENDS_SYNC, """{"0":"[]"}""");
            client.Line.Receive(Msg.FRIENDS_REQUEST_ADD, $$"""{"0":{{id}},"1":"{{name}}"}""");
        }
        var seen = new List<string>();
        // Escape moves on from each request, and the 30 frames let the next one appear before
        // IsActive is read. The bound of nine ends the loop should the same request keep coming
        // back.
        for (; view.Object.IsActive && seen.Count < 9; Frames(30))
        {
            Frames(30);
            seen.Add(view.contentText.Text);
            UiPlay.Strike(Key.Escape);
        }
        Assert.That(seen, Is.EqualTo(new[] { "Ann", "Cleo" }));
    }

    [GameTest]
    public void A_number_asks_its_player_and_nothing_else_does()
    {
        Open("FriendsScreen");
        var field = Scene.FindNamed("entry")!.FindBelow<TextField>()!;
        // No number at all, a number with a letter, and one above the largest int, 2147483647.
        // Each is refused on the device, so the count of sent lines stays at 0.
        foreach (var nonsense in new[] { "", "12a", "3000000000" })
        {
            field.Text = nonsense;
            Scene.FindNamed("add")!.Get<Button>().Click();
            Assert.That((Alert, client.Line.Sent.Count), Is.EqualTo((Localization.Get("Alt_IncorrectID"), 0)));
        }
        field.Text = "123456789";
        Scene.FindNamed("add")!.Get<Button>().Click();
        // The number goes out as a JSON number without quotes, and the alert comes without waiting
        // for the server.
        Assert.That((Alert, client.Line.Sent.Single()), Is.EqualTo((Localization.Get("Alt_RequestSent"), """1730{"0":123456789}""")));
    }

    [GameTest]
    public void Whoever_invites_a_friend_sees_their_room()
    {
        Open("FriendsScreen");
        // Uses a cell of the list that the scene brings along; no list has been received here.
        Scene.FindAll<FriendCell>()[0].InviteFriend();
        Assert.That(HomeSceneController.instance!.canvas3D.currentView, Is.TypeOf<MatchTeamView>());
    }

    [GameTest]
    public void A_friend_can_be_taken_off_the_list_after_a_question()
    {
        Open("FriendsScreen");
        client.Line.Receive(Msg.FRIENDS_SYNC, """{"0":"[{\"fid\":5,\"friendName\":\"Ann\",\"clientState\":1},{\"fid\":6,\"friendName\":\"Bob\",\"clientState\":0}]"}""");
        Frames(2);
        var cells = Scene.FindAll<FriendCell>();
        // Ann comes first in the message but has clientState 1, while Bob has 0, so the cells are
        // sorted and Bob stands above her.
        Assert.That(cells.Select(static cell => cell.friendName.Text), Is.EqualTo(new[] { "Bob", "Ann" }));
        cells[1].InviteFriend();
        Assert.That(Alert, Is.EqualTo(Localization.Get("Alt_FriendOffLine")), "she has put the game aside");
        cells[1].RemoveFriend();
        Assert.That(Alert, Is.EqualTo(Localization.Get("confirm_remove_friend", "Ann")));
        AlertView.instance!.OnConfirmButtonClick();
        // Removing only asks; the line goes out after the confirmation. That it is the single one
        // also shows that the invitation to Ann sent nothing.
        Assert.That(client.Line.Sent.Single(), Is.EqualTo("""1720{"0":5}"""));
    }
}
