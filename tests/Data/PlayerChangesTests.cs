/*
 * Plays a server and a client that hold the same player, and checks that the changes taken from
 * the one bring the other to the same state. Between two calls of TakeChanges the server's copy
 * collects what is removed, added and altered; Stored holds what goes to the database. Meet
 * creates the pair, Tell applies changes directly, and the last test sends them as messages. Both
 * ways keep the order of losses, gains and changes.
 */
using Tests.GameNet;

namespace Tests.Data;

public class PlayerChangesTests
{
    /// <summary>The server's own copy, and that of the player, who has just logged in.</summary>
    static (PlayerData Server, PlayerData Client) Meet()
    {
        var server = new PlayerData { playerData = new() { id = 7, reg_days = 3 } };
        server.Add(new TankDataClass { tank_id = 1 });
        server.Add(new PaintDataClass { paint_id = 1001 });
        server.Add(new FriendDataClass { friend_id = 9, friend_clientstate = 2 });
        // Called after the rows are in, so they do not count as changes: the first TakeChanges is
        // empty.
        server.StartSync();
        var client = new PlayerData();
        // The client is built from text, so the two copies share no objects and can only agree by
        // being told.
        client.InitByJsonString(JsonValue.Parse(server.ToContent().ToJson()));
        return (server, client);
    }

    static string State(PlayerData player) => player.ToContent().ToJson();

    static void Tell(PlayerChanges changes, PlayerData client)
    {
        // Removal has to come first: a row replaced under the same id is in both lists, and would
        // be lost if it were added and then removed.
        client.ReceiveRemoveJdata(changes.Removed);
        client.ReceiveAddJdata(changes.Added);
        client.ReceiveChangeJdata(changes.Changed);
    }

    [GameTest]
    public void A_player_who_is_told_all_changes_knows_what_the_server_knows()
    {
        var (server, client) = Meet();
        Assert.That(State(client), Is.EqualTo(State(server)).And.Contain("reg_days"));
        Assert.That(server.TakeChanges().IsEmpty);

        server.playerData!.coin = 50;
        server.playerData.reg_days = 4;
        server.GetTankData(TankType.E1).tank_level++;
        server.GetOneFriendData(9).friend_clientstate = 1;
        server.Add(new ShellDataClass { shell_id = 3001 });
        // Altered before it was ever told, so the shell travels whole in Added, with level 2, and
        // is absent from Changed.
        server.GetOneShellData(3001).shell_level = 2;
        server.Remove<PaintDataClass>(1001);
        var changes = server.TakeChanges();
        Assert.That(changes.Changed.ToJson(),
            Is.EqualTo("""{"coin":50,"reg_days":4,"tank":{"1":{"tank_level":1}},"friend":{"9":{"friend_clientstate":1}}}"""));
        Assert.That((changes.Added["shell"]!.Members.Count, changes.Removed.ToJson()), Is.EqualTo((1, """{"paint":[1001]}""")));
        Assert.That(changes.Stored["shell"]!["3001"]!["shell_level"]!.Content, Is.EqualTo(2));
        // The shell was checked above; without it the remainder is short enough to compare as
        // text. reg_days and the friend's state are missing from it, and a removed row is stored
        // as null.
        changes.Stored.Remove("shell");
        Assert.That(changes.Stored.ToJson(), Is.EqualTo("""{"coin":50,"tank":{"1":{"tank_level":1}},"paint":{"1001":null}}"""), "the rest is only told");
        Tell(changes, client);
        Assert.That(State(client), Is.EqualTo(State(server)));
        Assert.That(server.TakeChanges().IsEmpty);

        // The shell is known to the client by now, so only the altered field is told.
        server.GetOneShellData(3001).shell_level = 3;
        Assert.That(server.TakeChanges().Changed.ToJson(), Is.EqualTo("""{"shell":{"3001":{"shell_level":3}}}"""));
    }

    [GameTest]
    public void What_comes_and_goes_between_two_tellings_is_told_as_it_ends()
    {
        var (server, client) = Meet();
        server.Add(new StoreDataClass { item_id = 5 });
        server.Remove<StoreDataClass>(5);
        // Adding and removing cancel out, and removing what is not there returns false.
        Assert.That((server.TakeChanges().IsEmpty, server.Remove<StoreDataClass>(5)), Is.EqualTo((true, false)));

        // Removed and added again under the same id, the tank is a new row: it is told as a loss
        // and as a gain, so no old field survives.
        server.Remove<TankDataClass>(1);
        server.Add(new TankDataClass { tank_id = 1, health = 2 });
        server.Add(new PaintDataClass { paint_id = 1001 });
        // Friend 9 is still there, so this row is turned away and the name is not taken over.
        server.Add(new FriendDataClass { friend_id = 9, friend_nickname = "Ann" });
        var changes = server.TakeChanges();
        Assert.That(changes.Removed.ToJson(), Is.EqualTo("""{"tank":[1]}"""));
        Assert.That(changes.Added.Members.Keys, Is.EqualTo(new[] { "tank" }), "nobody is given what he has");
        Assert.That(changes.Stored["tank"]!["1"]!["health"]!.Content, Is.EqualTo(2));
        Tell(changes, client);
        Assert.That(State(client), Is.EqualTo(State(server)));
    }

    [GameTest]
    public void A_player_is_told_of_losses_then_of_gains_and_then_of_changes()
    {
        var (server, _) = Meet();
        var conn = new MemoryConn();
        // Empty changes send nothing; the three messages below all come from the second call.
        server.TakeChanges().SendTo(conn);
        server.playerData!.coin = 5;
        server.Remove<PaintDataClass>(1001);
        server.Add(new PaintDataClass { paint_id = 1002 });
        server.TakeChanges().SendTo(conn);
        Assert.That(conn.Sent, Is.EqualTo(new[]
        {
            """53{"0":"{\"paint\":[1001]}"}""", """51{"0":"{\"paint\":{\"1002\":\"{\\\"paint_id\\\":1002}\"}}"}""", """50{"0":"{\"coin\":5}"}""",
        }));
    }
}
