/*
 * Feeds server messages to the friends module through a client in memory and reads what becomes of
 * its static list. Friends writes that list as one string of names and states, so a single
 * comparison covers order and content. The modules must be placed before a message is received, as
 * they are what handles it.
 */
using Game.Account.Friends;
using Game.Net;
using Game.Net.Despatch;
using Tests.GameNet;

namespace Tests.Account;

public sealed class FriendsModuleTests
{
    readonly MemoryClient client = new();

    static string Friends => string.Join(" ", NetFriendsModule.friendsEachDataPool.Select(static friend => $"{friend.friendName}:{friend.clientState}"));

    /// <summary>
    /// Wraps the value under the key "0". Friends travel as JSON text inside the JSON, while a
    /// removal carries the bare id.
    /// </summary>
    void Receive(ushort message, JsonValue value) => client.Line.Receive(message, new JsonValue { ["0"] = value }.ToJson());

    static JsonValue Friend(int id, string name, int state) => new() { ["fid"] = id, ["friendName"] = name, ["clientState"] = state };

    [GameTest]
    public void The_list_follows_the_server_and_who_is_there_comes_first()
    {
        var synced = 0;
        Place(new("network") { new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(), new NetFriendsModule() });
        Frames();
        // Seven messages follow and the event is raised for each, even for the unknown friend 99
        // and for the second removal of friend 2, which leave the list as it is.
        NetFriendsModule.onSyncFriendsEachData += () => synced++;
        Assert.That((Friends, NetFriendsModule.HasFriend(1)), Is.EqualTo(("", false)));
        Receive(Msg.FRIENDS_SYNC, JsonValue.Array(Friend(1, "Ann", 2), Friend(2, "Bob", 1), Friend(3, "Cleo", 0)).ToJson());
        // Sorted by state in rising order: Cleo 0, Bob 1, Ann 2, though they were sent the other
        // way round.
        Assert.That((Friends, NetFriendsModule.HasFriend(1)), Is.EqualTo(("Cleo:0 Bob:1 Ann:2", true)));
        client.Line.Receive(Msg.FRIENDS_SYNC_STATE, """{"0":1,"1":0}""");
        client.Line.Receive(Msg.FRIENDS_SYNC_STATE, """{"0":3,"1":2}""");
        client.Line.Receive(Msg.FRIENDS_SYNC_STATE, """{"0":99,"1":0}""");
        Assert.That(Friends, Is.EqualTo("Ann:0 Bob:1 Cleo:2"));
        Receive(Msg.FRIENDS_SYNC_ADD, Friend(4, "Dora", 0).ToJson());
        Receive(Msg.FRIENDS_SYNC_REMOVE, 2);
        Receive(Msg.FRIENDS_SYNC_REMOVE, 2);
        Assert.That((Friends, synced), Is.EqualTo(("Ann:0 Dora:0 Cleo:2", 7)));
    }

    [GameTest]
    public void Nobody_believes_that_he_has_asked_somebody_while_the_server_is_away()
    {
        // The answers are read from AlertView, so the dialogs must exist before the first request.
        Template.Make("System/Dialogs");
        Place(new("network") { new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(), new NetFriendsModule().As(out var friends) });
        client.Connect();
        friends.RequestAddFriend(5);
        Assert.That(AlertView.instance!.alertText.Text, Is.EqualTo(Localization.Get(AltKey.Alt_RequestSent)));
        // The same request without a connection must report failure at once, not claim that it was
        // sent.
        client.Disconnect();
        friends.RequestAddFriend(5);
        Assert.That(AlertView.instance.alertText.Text, Is.EqualTo(Localization.Get(AltKey.Alt_Failed)));
    }
}
