/*
 * Drives logins through guests connected to a test server and checks both the answers and the
 * state kept in Register. A test usually makes a Place, enters one or more guests, and gets an
 * account by Register or by message 3, 21 or 26. The account's id and ppw then serve for logging
 * in again, often from a second guest. Place.Restart forces an account to come back from the file,
 * and Time.Date or Application.Current.Frame moves time on.
 */
using System.Text;
using GameServer.Desks;
using Tests.GameNet;
using Tests.Web;

namespace Tests.GameServer;

public class LoginTests
{
    [GameTest]
    public void A_new_player_gets_an_account_that_opens_again()
    {
        var place = new Place();
        using var guest = place.Enter();
        var first = guest.AskFor(3, new() { ["platform"] = "Linux", ["coin"] = 1_000_000 }, answer: 1);
        var player = Guest.Part(first, "player");
        Assert.Multiple(() =>
        {
            Assert.That(first["state"]!.ToString(), Is.EqualTo("success"));
            Assert.That(first["content"]!.Members.Keys.First(), Is.EqualTo("player"));
            Assert.That(first["content"]!.Members, Has.Count.EqualTo(15));
            Assert.That(player["login_times"]!.Content, Is.EqualTo(1));
            Assert.That(player["platform"]!.Content, Is.EqualTo("Linux"));
            Assert.That(player["coin"]!.Content, Is.EqualTo(1000), "nobody tells the server what he has");
            Assert.That(Guest.Part(first, "tank")["1"]!["tank_level"]!.Content, Is.Zero);
        });

        // After the restart the account can come only from what was stored. The login count of 2
        // shows that the old record was found, since a new one would begin at 1.
        place.Restart();
        using var again = place.Enter();
        var second = Guest.Part(again.LogIn(Guest.AccountOf(first)), "player");
        Assert.That(second["id"]!.Content, Is.EqualTo(player["id"]!.Content));
        Assert.That(second["login_times"]!.Content, Is.EqualTo(2));
    }

    [GameTest]
    public void Nobody_gets_in_with_a_wrong_password()
    {
        var place = new Place();
        using var guest = place.Enter();
        var account = guest.Register();
        using var thief = place.Enter();
        // Two of these are not even strings: a number and a JSON null must be refused like a wrong
        // text, without an exception or a match.
        foreach (var password in new JsonValue[] { "", "0", 5, JsonValue.Null })
        {
            account["ppw"] = password;
            Assert.That(thief.LogIn(account)["state"]!.ToString(), Is.EqualTo("failed"));
        }
        // The failed attempts must not throw out the player who is really logged in.
        Assert.That(guest.IsLeft, Is.False);
        Assert.That(thief.Ask(2801, """{"0":1}"""), Is.EqualTo("""{"0":10}"""), "and nothing else either");
        Assert.That(thief.Pushes, Is.EqualTo(new[] { "6 " }), "he is asked to log in");
    }

    [GameTest]
    public void A_number_is_the_same_number_however_a_game_writes_it()
    {
        var place = new Place();
        using var guest = place.Enter();
        var account = guest.Register();
        var id = (int)account["id"]!.Content!;
        // The id goes out once as a floating-point number and once as text. Both must lead to the
        // same account, as a missed match would begin a new one.
        foreach (var written in new JsonValue[] { (double)id, $"{id}" })
        {
            account["id"] = written;
            using var again = place.Enter();
            Assert.That(Guest.AccountOf(again.LogIn(account))["id"]!.Content, Is.EqualTo(id), written.ToJson());
        }
    }

    [GameTest]
    public void Who_is_unknown_here_begins_anew()
    {
        using var guest = new Place().Enter();
        var player = Guest.Part(guest.LogIn(new() { ["id"] = 7, ["ppw"] = "of another server" }), "player");
        Assert.That(player["id"]!.Content, Is.Not.EqualTo(7));
        Assert.That(player["login_times"]!.Content, Is.EqualTo(1));
    }

    /// <summary>After its accounts were destroyed. A game that says so wants to ask its player first.</summary>
    [GameTest]
    public void Who_is_unknown_here_can_be_told_so()
    {
        var place = new Place();
        using var guest = place.Enter();
        // Only first_time_login = false makes the difference to the test above: the answer is
        // error 8, and nobody is created or online.
        var answer = guest.LogIn(new() { ["id"] = 7, ["ppw"] = "of a lost file", ["first_time_login"] = false });
        Assert.That((answer["error_code"]!.Content, place.Register.Online.Count), Is.EqualTo((8, 0)));
    }

    [GameTest]
    public void Whatever_a_device_says_about_itself_does_no_harm()
    {
        var place = new Place();
        using var guest = place.Enter();
        // Every field has a wrong type, an extreme value or awkward text. The device name is 39
        // letters and an emoji of two UTF-16 units, 41 in all, so a cut after 40 would leave half
        // a character.
        var device = new JsonValue
        {
            ["id"] = "nobody", ["ppw"] = 5, ["time_zone"] = int.MaxValue, ["device_name"] = new string('x', 39) + "😀", ["platform"] = new JsonValue { ["a"] = 1 },
            ["udid"] = JsonValue.Null, ["region_code"] = 1.5, ["device_model"] = "\0'); DROP TABLE account; --",
        };
        var account = Guest.AccountOf(guest.LogIn(device));
        guest.Ask(40);
        place.Register.Online[(int)account["id"]!.Content!].MainData!.e3_levels = "2";
        guest.Ask(2800);
        // Saving and loading must both survive these values. The model comes back as plain text,
        // without its leading zero character.
        place.Restart();
        using var again = place.Enter();
        var player = Guest.Part(again.LogIn(account), "player");
        Assert.That(player["device_model"]!.ToString(), Is.EqualTo("'); DROP TABLE account; --"));
        Assert.That(player["login_times"]!.Content, Is.EqualTo(2));
    }

    /// <summary>He would find a midnight each hour, and be given all that comes once a day.</summary>
    [GameTest]
    public void Nobody_moves_from_time_zone_to_time_zone()
    {
        // Noon in UTC is 20:00 in zone 8, so the logins that follow fall on the same local day.
        Time.Date = new(2026, 12, 25, 12, 0, 0, TimeSpan.Zero);
        var place = new Place();
        using var guest = place.Enter();
        var account = Guest.AccountOf(guest.AskFor(3, new() { ["time_zone"] = 8 }, answer: 1));
        // A login with another zone, or with none, leaves the stored 8 as it is. The calls run
        // from left to right, and each is a login of its own.
        Assert.That((Move(9), Move(null)), Is.EqualTo((8, 8)));
        // 21 hours later it is 17:00 of the next day in zone 8. One move is allowed now, to 9, and
        // the next one, to 10, has to wait again.
        Time.Date = Time.Date.AddHours(21); // and his game has never asked for a new day
        Assert.That((Move(9), Move(10), Move(9)), Is.EqualTo((9, 9, 9)));

        int Move(int? zone)
        {
            var login = new JsonValue { ["id"] = account["id"], ["ppw"] = account["ppw"] };
            if (zone != null)
                login["time_zone"] = zone.Value;
            // Lets a second pass between logins, as the server does not hear who asks too often
            // within one.
            Application.Current.Frame(1);
            return Guest.Part(guest.LogIn(login), "player")["time_zone"]!.To<int>();
        }
    }

    [GameTest]
    public void Of_many_who_log_in_at_once_one_is_in_and_what_he_claims_is_paid_once()
    {
        var place = new Place();
        using var first = place.Enter();
        var account = first.Register();
        var crowd = Enumerable.Range(0, 10).Select(_ => place.Enter()).ToList();
        // Send does not wait for the answer, so ten logins are under way together. Reading each
        // one at once would put them in a row and test nothing.
        foreach (var guest in crowd)
            guest.Send(1, new JsonValue { ["0"] = account.ToJson() }.ToJson());
        crowd.ForEach(static guest => guest.Read(1));
        var player = place.Register.Online.Values.Single().MainData!;
        // One registration and ten logins make 11. Single fails if the crowd has left more than
        // one player online.
        Assert.That((player.login_times, player.coin), Is.EqualTo((11, 1000)));
        foreach (var guest in crowd)
            guest.Send(2801, """{"0":1}""");
        // Just one connection is still logged in, so one claim succeeds. The coins go from 1000 to
        // 1200, which shows a single payment of 200.
        Assert.That(crowd.ConvertAll(static guest => guest.Read(2801)), Has.Exactly(1).EqualTo("""{"0":0}"""));
        Assert.That(player.coin, Is.EqualTo(1200));
        crowd.ForEach(static guest => guest.Dispose());
    }

    /// <summary>A game whose line breaks, or that is asked to, logs in again: the two would never come to an end.</summary>
    [GameTest]
    public void The_older_of_two_devices_is_logged_out_and_not_provoked_to_come_back()
    {
        var place = new Place();
        using var older = place.Enter();
        var account = older.Register();
        using var newer = place.Enter();
        newer.LogIn(account);
        // Message 4 tells a device that it has been logged out. Reading it first makes sure that
        // the older one has lost its place before it asks for anything.
        older.Read(4);
        Assert.That(older.Ask(2801, """{"0":1}"""), Is.EqualTo("""{"0":10}"""));
        Assert.That(older.Ask(60), Is.Empty);
        // The thief with a wrong password is pushed a 6 to log in. Here no push may come, or the
        // two devices would throw each other out in turn.
        Assert.That(older.Pushes, Is.Empty);
        // The refused claim of the older device has not used up the reward.
        Assert.That(newer.Ask(2801, """{"0":1}"""), Is.EqualTo("""{"0":0}"""));
        Assert.That(place.Register.Online, Has.Count.EqualTo(1));

        older.LogIn(account); // the player wants it so
        newer.Read(4);
        Assert.That(older.Ask(2802), Is.EqualTo("""{"0":10}"""));
        // The newer device is still connected, but no longer holds the player, so he goes offline
        // with the older one. The server notices the closed line some time later, hence the
        // waiting.
        older.Dispose();
        Visitor.Until(() => place.Register.Online.Count == 0, "his leave");
    }

    [GameTest]
    public void A_player_is_found_by_who_he_is_elsewhere()
    {
        var place = new Place();
        JsonValue Tap(string person) => new() { ["social_type"] = 10, ["social_pw"] = person };
        using var phone = place.Enter();
        var account = phone.Register();
        Assert.That(phone.AskFor(22, Tap("Ann"))["state"]!.ToString(), Is.EqualTo("success"));
        Assert.That(phone.Pushes.Single(), Does.Contain("social_type"));
        Assert.That(phone.AskFor(22, Tap("Ann"))["state"]!.ToString(), Is.EqualTo("success"), "he may not have heard the answer");
        // The account belongs to Ann by now and cannot be given to a second person.
        Assert.That(phone.AskFor(22, Tap("Eve"))["state"]!.ToString(), Is.EqualTo("failed"));

        using var desktop = place.Enter();
        var login = desktop.AskFor(21, Tap("Ann"), answer: 1);
        Assert.That(Guest.AccountOf(login)["id"]!.Content, Is.EqualTo(account["id"]!.Content));
        using var other = place.Enter();
        // Message 21 with an unknown person opens a new account, and with a known one the account
        // linked to him.
        Assert.That(Guest.AccountOf(other.AskFor(21, Tap("Bob"), answer: 1))["id"]!.Content, Is.Not.EqualTo(account["id"]!.Content));
        Assert.That(other.AskFor(22, Tap("Ann"))["state"]!.ToString(), Is.EqualTo("failed"), "she has her own account");

        using var late = place.Enter();
        // Logging in through the social account has replaced the password, so the one the phone
        // still remembers gets error 7.
        Assert.That(late.LogIn(account)["error_code"]!.Content, Is.EqualTo(7), "the password has gone to the desktop");
        Assert.That(desktop.IsLeft, Is.False);
    }

    /// <summary>The code is another one each time; who has sent it, WeChat tells the server alone.</summary>
    [GameTest]
    public void WeChat_tells_the_server_who_has_sent_a_code()
    {
        // Stands in for the platform and gives the same openid whatever the code. Content-Length
        // has to fit the body: {"openid":"Ann"} is 16 bytes.
        using var platform = new TestServer("HTTP/1.1 200 OK\r\nContent-Length: 16\r\nConnection: close\r\n\r\n{\"openid\":\"Ann\"}");
        var place = new Place();
        place.Get<LoginDesk>().WeChat = new("game", "secret") { Address = platform.Address.TrimEnd('/') };
        JsonValue Code(string code) => new() { ["social_type"] = (int)SocialType.WX, ["social_pw"] = "", ["social_token"] = code };
        using var phone = place.Enter();
        var account = phone.Register();
        Assert.That(phone.AskFor(22, Code("code 1"))["state"]!.ToString(), Is.EqualTo("success"));
        // The space in the code has to be escaped as %20, or it would end the address in the
        // request line.
        Assert.That(platform.Heard, Does.StartWith("GET /sns/oauth2/access_token?appid=game&secret=secret&code=code%201&grant_type=authorization_code "));

        using var desktop = place.Enter();
        // A different code leads to the same account, because the openid in the platform's answer
        // identifies the player and not the code.
        Assert.That(Guest.AccountOf(desktop.AskFor(26, Code("code 2"), answer: 1))["id"]!.Content, Is.EqualTo(account["id"]!.Content));

        using var angry = new TestServer("HTTP/1.1 200 OK\r\nContent-Length: 41\r\nConnection: close\r\n\r\n{\"errcode\":40029,\"errmsg\":\"invalid code\"}");
        // Two ways to fail: the platform answers with an error, or nothing listens at the address.
        // Both must end in an answer to the player.
        foreach (var (address, error) in new[] { (angry.Address.TrimEnd('/'), "invalid code"), ("http://127.0.0.1:1", "refused") })
        {
            place.Get<LoginDesk>().WeChat = new("game", "secret") { Address = address };
            using var liar = place.Enter();
            var refusals = new List<JsonValue> { liar.AskFor(26, Code("code 3")) };
            // Message 26 logs in and needs no account, but 22 links one, so the guest has to
            // register in between.
            liar.Register();
            refusals.Add(liar.AskFor(22, Code("code 4")));
            // The request carries the app's secret in its address. An error text that quoted the
            // address would show it to the player.
            foreach (var answer in refusals)
                Assert.That($"{answer["state"]}: {answer["content"]}", Does.StartWith("failed: ").And.Contain(error).And.Not.Contain("secret"));
        }
    }

    [GameTest]
    public void A_guest_who_comes_by_another_way_takes_his_account_along()
    {
        var place = new Place();
        using var guest = place.Enter();
        var account = guest.Register();
        // With the id and password still in the login, the unknown person is linked to the guest's
        // account. Without them a new account would begin, as it does for Bob above.
        account["social_type"] = 10;
        account["social_pw"] = "Ann";
        using var again = place.Enter();
        var player = Guest.Part(again.AskFor(21, account, answer: 1), "player");
        Assert.That((player["id"]!.Content, player["social_type"]!.Content), Is.EqualTo((account["id"]!.Content, (object)10)));
    }

    [GameTest]
    public void What_is_only_for_the_player_never_reaches_the_disk()
    {
        var place = new Place();
        using var guest = place.Enter();
        var player = place.Register.Online[(int)guest.Register()["id"]!.Content!];
        player.Add(new FriendDataClass { friend_id = 9 });
        guest.Ask(40);
        // Both fields change only in the live data. The push must carry them to the player, and
        // the stored record must leave them out.
        player.GetOneFriendData(9).friend_clientstate = 2;
        player.MainData!.reg_days++;
        guest.Ask(40);
        Assert.That(guest.Pushes.Single(), Does.Contain("friend_clientstate").And.Contain("reg_days"));
        // Finding friend_id proves that the friend was saved at all; otherwise the two absences
        // would mean nothing.
        Assert.That(place.Register.Store.Find(player.Id)!.Data.ToJson(), Does.Contain("friend_id").And.Not.Contain("clientstate").And.Not.Contain("reg_days"));
    }

    [GameTest]
    public void No_secret_is_kept_as_it_is()
    {
        var place = new Place();
        using var guest = place.Enter();
        var account = Guest.AccountOf(guest.AskFor(21, new() { ["social_type"] = 10, ["social_pw"] = "Ann of TapTap" }, answer: 1));
        place.Restart(); // and all is in the file
        // Latin1 turns each byte into one character, so a binary file can be searched for text
        // without losing any of it.
        var file = Encoding.Latin1.GetString(File.ReadAllBytes(Place.Accounts));
        // Shows first that account data can be read in the file. Without this the next check would
        // also pass on an empty file.
        Assert.That(file, Does.Contain(account["id"]!.ToString()).Or.Contain("e1_levels"));
        Assert.That(file, Does.Not.Contain(account["ppw"]!.ToString()).And.Not.Contain("Ann of TapTap"));
    }
}
