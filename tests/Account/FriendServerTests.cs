/*
 * Plays visits between a home server and a friend's, with real servers running beside the client.
 * BeginAtHome starts the home server, logs a new player in and brings him to the home scene; Paste
 * then enters an invitation line there. Each move to another server passes through the start
 * scene, so the tests wait for that scene before they call Arrive. Servers answer in their own
 * time, which is why the steps are joined by waits on a condition. The last test reads invitation
 * lines alone and needs no server.
 */
using Game.Account;
using Game.Net;
using Game.Net.Addresses;
using Game.Presentation.Views;
using Game.Social.Servers;
using GameServer;
using Tests.GameNet;
using Tests.Ui;

namespace Tests.Account;

/// <summary>A player at home, with his own game server, and a friend's that he can visit: the real ones.</summary>
public class FriendServerTests
{
    static string FolderOf(string name) => Path.Combine(Application.Current.Folder, name);

    /// <summary>
    /// Port 0 leaves the choice of a free port to the system, so several servers can run at once.
    /// Each needs a name of its own, since the name selects the folder with its accounts.
    /// </summary>
    static Server Host(string name = "friend", int port = 0) => Server.Start(new() { Folder = FolderOf(name), Address = "0.0.0.0", Name = "localhost", Port = port });

    /// <summary>
    /// The caller owns the returned server and must dispose of it. The address and the agreement
    /// are set before the start scene loads, because that scene connects by them.
    /// </summary>
    static Server BeginAtHome()
    {
        var home = Server.Start(new() { Folder = FolderOf("server") });
        BuildSettings.Current.server = home.Address;
        LocalDBCtrl.SetBool("UserAgreement", true);
        _ = LocalDBCtrl.GetIsFirstTimeOpenGame();
        Scene.Load("0Start");
        Visitor.Until(static () => Scene.Active.Name == "0Start" && VNetworkManager.IsConnected, "the connection");
        NetPlayerLoginModule.Singleton!.RequestLogin();
        // A new account is taken to the first lesson and not home, so the home scene has to be
        // loaded by hand afterwards.
        Visitor.Until(static () => Scene.Active.Name == "Game_SA_E1_0", "his first lesson");
        Scene.Load("1Home");
        Arrive();
        return home;
    }

    /// <summary>
    /// Waits for the scene, the login and the end of the dark overlay together. After a move, wait
    /// for "0Start" first: the home scene that is being left can meet all three conditions, and
    /// this would return at once.
    /// </summary>
    static void Arrive()
    {
        Visitor.Until(static () => Scene.Active.Name == "1Home" && VNetworkManager.Logined && !BlackImageController.IsDark, "his arrival");
        Frames(30);
    }

    static void Paste(string line)
    {
        HomeScreens.Open<ServerScreen>();
        Frames(30);
        var knocker = Scene.Find<Knocker>()!;
        knocker.Line.Text = line;
        knocker.Knock();
    }

    /// <summary>
    /// Compares the whole text and not just whether an alert is shown, so an earlier alert with
    /// other words doesn't end the wait.
    /// </summary>
    static void AssertWord(string key) => Visitor.Until(() => AlertView.IsShown && AlertView.instance!.alertText.Text == Localization.Get(key, "localhost"), key);

    [GameTest]
    public void One_line_leads_to_a_friend_and_at_home_again_all_is_there()
    {
        using var home = BeginAtHome();
        using var friend = Host();
        home.Post(static () => Time.Date = Time.Date.AddMinutes(3));
        NetPlayerInfoModule.RequestFinisheLevel(TankType.E1, 0, '2', static _ => { });
        Visitor.Until(static () => PlayerData.Singleton.playerData!.e1_levels[0] == '2', "what he has won");
        // Kept from home, to be compared once he is back from the friend's server.
        var (id, coins) = (LocalDBCtrl.ID, PlayerData.Singleton.playerData!.coin);

        // The words and blanks around the invitation belong to the test: the line must be found
        // inside a message.
        Paste($" Come! {friend.Invitation} ");
        Visitor.Until(static () => Scene.Active.Name == "0Start", "the way out");
        Arrive();
        Assert.That((PlayerData.Singleton.playerData.e1_levels[0], PlayerData.Singleton.playerData.login_times), Is.EqualTo(('1', 1)), "there he begins anew");
        PlayerData.Singleton.playerData.id = id; // servers draw numbers, and two may draw the same
        // As the ids are now equal, the choice of shell can only be kept apart by server. If it
        // were stored by id alone, 99 would turn up at home.
        LocalDBCtrl.SetTankSelectedShell(TankType.E1, 99);

        HomeScreens.Open<ServerScreen>();
        Frames(30);
        FriendServer.GoTo(null);
        Visitor.Until(static () => Scene.Active.Name == "0Start", "the way out");
        Arrive();
        Assert.That((LocalDBCtrl.ID, PlayerData.Singleton.playerData.coin, PlayerData.Singleton.playerData.e1_levels[0]), Is.EqualTo((id, coins, '2')));
        Assert.That(LocalDBCtrl.GetTankSelectedShellID(TankType.E1), Is.Not.EqualTo(99), "what he has chosen there counts only there");

        Paste($"{friend.Invitation}");
        Visitor.Until(static () => Scene.Active.Name == "0Start", "the way out");
        Arrive();
        // A count of 2 shows that the first visit's account was used again; a new one would have
        // 1, as above.
        Assert.That(PlayerData.Singleton.playerData.login_times, Is.EqualTo(2), "the friend's server knows him again");
        Scene.Find<Actor>()!.Object.DestroyNow(); // he leaves before the servers do
    }

    [GameTest]
    public void One_click_copies_the_line_that_leads_friends_to_him_while_he_plays_on()
    {
        using var other = Host();
        var open = new ServerSettings { Folder = FolderOf("server"), Address = "0.0.0.0", Name = "localhost" };
        Server? home = null;
        // The port is already held by the other server, so opening must fail. The lambda reads
        // home only when it is called, which is after BeginAtHome has assigned it.
        FriendServer.Invite = () => home!.Invite(open with { Port = other.Port });
        home = BeginAtHome();
        // A using variable can't be assigned later, so this second one takes over the disposal of
        // home.
        using var _ = home;
        HomeScreens.Open<ServerScreen>();
        Frames(30);
        Invite("server_not_open");
        FriendServer.Invite = () => home.Invite(open);
        Invite("server_open");
        var line = Clipboard.Text;
        // Asking again when the server is already open must give the same line and must not cost
        // him his login.
        Invite("server_open");
        Assert.That((Clipboard.Text, VNetworkManager.Logined), Is.EqualTo((line, true)));
        Paste(line);
        Visitor.Until(static () => Scene.Active.Name == "0Start", "the way out");
        Arrive();
        Scene.Find<Actor>()!.Object.DestroyNow();

        static void Invite(string answer)
        {
            // Emptied first, so that the expected text, which is built from the clipboard, matches
            // only if this very click has copied the line.
            Clipboard.Text = "";
            Scene.Find<Doorkeeper>()!.Object.FindBelow<Button>()!.Click(); // the calendar may hang before it
            Visitor.Until(static () => AlertView.IsShown, answer);
            Assert.That(AlertView.instance!.alertText.Text, Is.EqualTo(Localization.Get(answer, Clipboard.Text)));
            // Closes the alert; otherwise the wait in the next call would end on this old one.
            AlertView.instance.OnConfirmButtonClick();
            Frames(20);
        }
    }

    [GameTest]
    public void A_line_that_cannot_be_right_leads_nowhere_and_says_so()
    {
        using var home = BeginAtHome();
        using var friend = Host();
        using var other = Host("other");
        var line = friend.Invitation!;
        // One character short, so the line is refused for its form.
        Paste($"{line}"[..^1]);
        AssertWord("server_line_wrong");
        // Well formed, but another server listens at that port and its seal is a different one.
        Paste($"{line with { Port = other.Port }}");
        AssertWord("server_another");
        // The right server with a wrong seal. Choosing between X and Y makes sure that the last
        // character really changes.
        Paste($"{line with { Seal = line.Seal[..^1] + (line.Seal[^1] == 'X' ? 'Y' : 'X') }}");
        AssertWord("server_another");
        // Nobody answers at this port any more. The port is still read from the disposed server
        // below.
        other.Dispose();
        Paste($"{line with { Port = other.Port }}");
        AssertWord("server_silent");
        Assert.That((Scene.Active.Name, VNetworkManager.Logined, FriendServer.Current), Is.EqualTo(("1Home", true, (Invitation?)null)));
        Scene.Find<Actor>()!.Object.DestroyNow();
    }

    [GameTest]
    public void The_start_leads_home_if_the_friend_is_gone()
    {
        using var home = Server.Start(new() { Folder = FolderOf("server") });
        BuildSettings.Current.server = home.Address;
        LocalDBCtrl.SetBool("UserAgreement", true);
        _ = LocalDBCtrl.GetIsFirstTimeOpenGame();
        // The friend's server is disposed of at the end of this block, so the stored line points
        // to one that is gone when the game starts.
        using (var friend = Host())
            LocalDBCtrl.SetString("friend_server", $"{friend.Invitation}");
        Scene.Load("0Start");
        // The way home is offered only after a while: not within 200 frames, but by 300.
        Frames(200);
        Assert.That(Scene.FindNamed("home"), Is.Null, "he may only be slow");
        Frames(100);
        UiPlay.Click(Scene.FindNamed("home")!.FindBelow<Button>()!);
        Visitor.Until(static () => VNetworkManager.Logined, "home");
        Assert.That(FriendServer.Current, Is.Null);
        Scene.Find<Actor>()!.Object.DestroyNow();
    }

    /// <summary>
    /// Reading forgives small letters, missing dashes and the letter o for a zero:
    /// "k7qf2m9do1234567-89ab" becomes "K7QF-2M9D-0123-4567-89AB". A missing port, one above 65535,
    /// 19 characters instead of 20, or a U in the seal gives null, as does an empty text.
    /// </summary>
    [TestCase("192.168.0.7:1034#K7QF-2M9D-0123-4567-89AB", "192.168.0.7:1034#K7QF-2M9D-0123-4567-89AB")]
    [TestCase("Come: tom.example:1#k7qf2m9do1234567-89ab\n", "tom.example:1#K7QF-2M9D-0123-4567-89AB")]
    [TestCase("192.168.0.7#K7QF-2M9D-0123-4567-89AB", null)]
    [TestCase("192.168.0.7:70000#K7QF-2M9D-0123-4567-89AB", null)]
    [TestCase("192.168.0.7:1034#K7QF-2M9D-0123-4567-89A", null)]
    [TestCase("192.168.0.7:1034#K7QF-2M9D-0123-4567-89AU", null)]
    [TestCase("", null)]
    public void A_line_is_read_as_people_write_it(string text, string? expected) => Assert.That(Invitation.Read(text)?.ToString(), Is.EqualTo(expected));
}
