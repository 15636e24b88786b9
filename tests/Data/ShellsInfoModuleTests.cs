/*
 * Tests the module that asks the server to upgrade or sell shells and tells the player the result.
 * Begin logs a player in and places the module beside an in-memory client, whose Line records what
 * is sent and lets a test play the server's answer. Each test must call it first and set level and
 * fragments on the shell record it returns.
 */
using Game.Data.Shells;
using Game.Net.Despatch;
using Tests.Account;
using Tests.GameNet;

namespace Tests.Data;

public sealed class ShellsInfoModuleTests
{
    readonly MemoryClient client = new();
    readonly NetShellsInfoModule shells = new();

    ShellDataClass Begin()
    {
        Localization.language = "English";
        // The dialogs must exist before an answer arrives, since the result is shown in AlertView.
        Template.Make("System/Dialogs");
        PlayerData.Singleton.InitByJsonString(AccountDesk.Welcome(5, "word")["content"]!);
        Place(new("network") { new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(), shells });
        return PlayerData.Singleton.FindOrAdd<ShellDataClass>((int)ExplosionObjectType.SS);
    }

    /// <summary>
    /// Level 3 with 9 fragments and level 4 with none send nothing; level 4 with one fragment sends
    /// both requests for SS. The request for HE is sent in none of the cases. Take(asked) cuts the
    /// expected list to fit.
    /// </summary>
    [GameTest]
    [TestCase(3, 9, 0), TestCase(4, 0, 0), TestCase(4, 1, 2)]
    public void Only_left_over_fragments_are_offered_for_sale(int level, int fragments, int asked)
    {
        var shell = Begin();
        (shell.shell_level, shell.shell_frag_count) = (level, fragments);
        shells.RequestSellShell(ExplosionObjectType.SS);
        shells.RequestSellShellWithAmount(ExplosionObjectType.SS, 7);
        shells.RequestSellShellWithAmount(ExplosionObjectType.HE, 7);
        Assert.That(client.Line.Sent, Is.EqualTo(new[] { """820{"0":1000}""", """821{"0":1000,"1":7}""" }.Take(asked)));
    }

    /// <summary>
    /// Code 0 means success and the other codes used, 12 and 21, mean failure. The answer carries
    /// only this code, under "0".
    /// </summary>
    [GameTest]
    [TestCase(810, 0, "Alt_Succeeded"), TestCase(810, 12, "Alt_Failed"), TestCase(820, 0, "Alt_Succeeded"), TestCase(821, 21, "Alt_Failed")]
    public void The_player_hears_what_has_come_of_it(int message, int code, string alert)
    {
        // Level 4 with fragments left lets the sales pass the check tested above, so that there is
        // a request to answer.
        var shell = Begin();
        (shell.shell_level, shell.shell_frag_count) = (4, 9);
        if (message == 810)
            shells.RequestUpgradeShell(ExplosionObjectType.SS);
        else if (message == 820)
            shells.RequestSellShell(ExplosionObjectType.SS);
        else
            shells.RequestSellShellWithAmount(ExplosionObjectType.SS, 7);
        client.Line.Receive((ushort)message, $$"""{"0":{{code}}}""");
        Assert.That((AlertView.instance!.alertText.Text, client.Line.Sent.Single()), Is.EqualTo((Localization.Get(alert), message == 821 ? """821{"0":1000,"1":7}""" : $$"""{{message}}{"0":1000}""")));
    }
}
