/*
 * Opens the rules from the view where a game is chosen and checks what the player reads for each
 * value of forced_into_peace_mode. ReadRules loads the scene, sets up the network parts around a
 * MemoryClient, tells the mode and clicks the info button; each test goes on from the open alert.
 * What the client would send is read from client.Line.Sent.
 */
using Game.Account;
using Game.Garage.Home;
using Game.Garage.Play;
using Game.Net.Despatch;
using Tests.GameNet;
using Tests.Ui;

namespace Tests.Garage;

/// <summary>The rules of battles with others, and the way out for who has broken them.</summary>
public sealed class BattleRulesTests
{
    readonly MemoryClient client = new();

    static string Alert => AlertView.instance is { Object.IsActive: true } alert ? alert.alertText.Text : "";

    /// <param name="mode">Whether the player fights among his like: 1 if he can appeal against that.</param>
    void ReadRules(int mode)
    {
        Localization.language = "English";
        Scene.Load("Gallery/Home/SelectGameView-Veteran");
        Frames(60);
        Place(new("network") { new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(), new NetPlayerInfoModule() });
        // Has to come before the click, since the mode decides which text is shown. The record is
        // JSON text inside the document.
        PlayerData.Singleton.ReceiveAddJdata(new() { ["player_extra"] = new() { ["0"] = $$"""{"forced_into_peace_mode":{{mode}}}""" } });
        Scene.Active.FindBelow<PVP_Single_InfoButton>()!.OnClick();
    }

    [GameTest]
    [TestCase(0, false), TestCase(2, true), TestCase(3, true)]
    public void The_rules_are_read_once(int mode, bool isIsolated)
    {
        ReadRules(mode);
        Assert.That(Alert, isIsolated ? Does.StartWith("Players have reported you") : Does.StartWith("Six tanks fight"));
        AlertView.instance!.OnConfirmButtonClick();
        Frames(30);
        Assert.That(HomeSceneController.instance!.canvas3D.currentView, Is.TypeOf<SelectGameView>());
    }

    [GameTest]
    public void Who_can_appeal_is_led_there_and_writes_a_word_with_care()
    {
        ReadRules(mode: 1);
        AlertView.instance!.OnConfirmButtonClick();
        Frames(60);
        var appeal = Scene.Active.FindNamed("appeal")!;
        // The last line of the tips is the text to be copied. With a space too many it is refused
        // and nothing is sent; copied exactly, it sends 101 and no alert appears.
        foreach (var end in new[] { " ", "" })
        {
            UiPlay.Click(appeal.Get<Button>());
            Frames(30);
            var dialog = TextModifyView.Instance!;
            UiPlay.Click(dialog.textInput);
            UiPlay.Write(dialog.tipsContent.Text.Split('\n')[^1] + end);
            dialog.OnConfirmButtonClick();
            Assert.That((Alert, string.Concat(client.Line.Sent)), Is.EqualTo(end == "" ? ("", "101") : (Localization.Get("Alt_Failed"), "")));
            AlertView.instance!.OnConfirmButtonClick();
            Frames(30);
        }
        // Once the server takes the mode back, the way to the appeal closes without the view being
        // opened again.
        PlayerData.Singleton.ReceiveChangeJdata(JsonValue.Parse("""{"player_extra":{"0":{"forced_into_peace_mode":0}}}"""));
        Assert.That(appeal.IsActive, Is.False);
    }
}
