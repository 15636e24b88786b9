/*
 * Checks how build settings are judged: which faults BuildSettingsCheck names, and when IsLocal
 * holds. The first test changes the shared BuildSettings.Current, while the second makes settings
 * of its own.
 */
using Game.Account;

namespace Tests.Account;

public class BuildSettingsTests
{
    /// <summary>A web server may send the game anywhere: only a name that all game servers prove keeps passwords from strangers.</summary>
    [GameTest]
    [TestCase("", "", "", null)]
    [TestCase("localhost:3000", "", "", null)]
    [TestCase("localhost", "", "", "server: \"localhost\" is no")]
    [TestCase("", "https://gate.example.org", "", "server_name")]
    [TestCase("", "https://gate.example.org", "game.example.org", null)]
    [TestCase("", "http://127.0.0.1", "", null)]
    [TestCase("", "gate", "game.example.org", "gate: \"gate\" is no")]
    public void A_build_that_would_send_players_astray_is_named(string server, string gate, string name, string? fault)
    {
        // The check takes no arguments, so the case has to be written into the current settings
        // before it runs.
        var settings = BuildSettings.Current;
        (settings.server, settings.gate, settings.server_name) = (server, gate, name);
        // Without an expected fault the list must be empty. Otherwise exactly one entry has to
        // contain the text: a remote gate without a name gives one with "Build.json, server_name".
        Assert.That(new BuildSettingsCheck().Faults(), fault == null ? Is.Empty : Has.One.Contains($"Build.json, {fault}"));
    }

    [TestCase("", "", "", true)]
    [TestCase("127.0.0.2:1034", "", "", true)]
    [TestCase("localhost:1034", "http://127.0.0.1", "", true)]
    [TestCase("localhost:1034", "", "game.example.org", false)]
    [TestCase("game.example.org:1034", "", "", false)]
    [TestCase("192.0.2.1:1034", "http://127.0.0.1", "", false)]
    [TestCase("", "https://gate.example.org", "", false)]
    [TestCase("", "gate", "", false)]
    public void Only_what_stays_on_this_machine_is_said_openly(string server, string gate, string name, bool isLocal) =>
        Assert.That(new BuildSettings { server = server, gate = gate, server_name = name }.IsLocal, Is.EqualTo(isLocal));
}
