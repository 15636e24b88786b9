/*
 * Checks how a player changes his name and how a name is proposed to him. Begin builds the
 * player's data, an in-memory connection and the two pieces of interface, the name field and the
 * count of cards. Rename then types a name, asks for the change and returns what the alert says,
 * and the tests answer that alert and look at what was sent. Begin must run before Rename, which
 * uses the controller made there.
 */
using Game.Account;
using Game.Account.Names;
using Game.Net;
using Game.Net.Despatch;
using Tests.GameNet;
using Tests.Ui;

namespace Tests.Account;

public class NameTests
{
    MemoryClient client = null!;
    RenameController renaming = null!;

    void Begin(int cards)
    {
        Localization.language = "English";
        Template.Make("System/Dialogs");
        var content = AccountDesk.Welcome(5, "word")["content"]!;
        // The player's record is a column holding JSON text, so it is replaced whole, and before
        // InitByJsonString reads it.
        content["player"] = new JsonValue { ["id"] = 5, ["nickname"] = "Tim", ["rename_card"] = cards }.ToJson();
        PlayerData.Singleton.InitByJsonString(content);
        client = new();
        Place(new("network") { new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(), new NetPlayerInfoModule() });
        UiPlay.Canvas().Add(new UiObject("name", size: new(200, 40)) { new TextField().As(out var field), new RenameController { inputField = field }.As(out renaming) });
        UiPlay.Canvas().Add(new UiObject("cards", size: new(200, 40)) { new Label().As(out var label), new RenameCountText { text = label } });
        Frames(2);
        Assert.That((field.Text, label.Text), Is.EqualTo(("Tim", $"{cards}")));
    }

    /// <summary>
    /// Needs a case in which an alert comes up, since the result is read from it; the frames give
    /// it time to appear.
    /// </summary>
    string Rename(string name)
    {
        renaming.inputField.Text = name;
        renaming.Rename();
        Frames(30);
        return AlertView.instance!.alertText.Text;
    }

    [GameTest]
    public void A_new_name_costs_a_card_and_a_second_thought()
    {
        Begin(cards: 1);
        Assert.That(Rename("Tim"), Is.EqualTo("That is your name already."));
        AlertView.instance!.OnConfirmButtonClick();
        Frames(30);
        Assert.That(Focus.Current, Is.EqualTo(renaming.inputField.Rect), "there he writes another one");
        Assert.That(Rename("Tom"), Does.Contain("Tom"));
        AlertView.instance.OnCancelButtonClick();
        // Cancelling puts the old name back into the field, and up to here nothing has gone to the
        // server, neither for the same name nor for the cancelled one.
        Assert.That((renaming.inputField.Text, client.Line.Sent.Count), Is.EqualTo(("Tim", 0)));
        Rename("Tom");
        AlertView.instance.OnConfirmButtonClick();
        Assert.That(client.Line.Sent, Is.EqualTo(new[] { """100{"0":"Tom"}""" }));
        // A refusal brings the objectionable word as argument "1", and the alert has to show it.
        client.Line.Receive(Msg.PLAYER_CHANGE_NICKNAME, """{"0":13,"1":"damn"}""");
        Assert.That(AlertView.instance.alertText.Text, Does.Contain("damn"));
        // The field follows the change of the player's data, not the confirmation, so a name that
        // the server refuses is never taken over from the request.
        PlayerData.Singleton.ReceiveChangeJdata(new() { ["nickname"] = "Tom" });
        Assert.That(renaming.inputField.Text, Is.EqualTo("Tom"));
    }

    [GameTest]
    public void Enter_asks_too_if_there_is_something_to_ask()
    {
        Begin(cards: 1);
        // The empty name goes first: the alert that "Tom" opens is not closed in the loop and
        // would make a later empty case look as if it had asked.
        foreach (var (typed, isAsked) in new[] { ("", false), ("Tom", true) })
        {
            Focus.Set(renaming.inputField.Rect);
            UiPlay.Write(typed);
            UiPlay.Strike(Key.Enter);
            Frames(30);
            Assert.That(AlertView.IsShown, Is.EqualTo(isAsked));
        }
        Assert.That(AlertView.instance!.alertText.Text, Does.Contain("Tom"));
    }

    [GameTest]
    public void Without_a_card_the_name_stays()
    {
        Begin(cards: 0);
        // Even with no card the answer is about the name, so the comparison with the present name
        // comes before the count of cards.
        Assert.That(Rename("Tim"), Is.EqualTo("That is your name already."));
        AlertView.instance!.OnConfirmButtonClick();
        Frames(30);
        Assert.That(Focus.Current, Is.EqualTo(renaming.inputField.Rect), "there he writes another one");
        Assert.That(Rename("Tom"), Does.StartWith("You need a rename card."));
        Assert.That(client.Line.Sent, Is.Empty);
    }

    [GameTest]
    public void A_proposed_name_stays_on_the_device()
    {
        var name = RandomName.GetName();
        Assert.That(name, Is.Not.Empty.And.Not.Contain("+"));
        // GetName must give the same name on each of 20 calls, whereas GetRandomName below draws
        // anew; more than 5 different names in 50 leaves room for chance repeats.
        Assert.That(Enumerable.Range(0, 20).Select(_ => RandomName.GetName()), Is.All.EqualTo(name));
        Assert.That(Enumerable.Range(0, 50).Select(_ => RandomName.GetRandomName()).Distinct().Count(), Is.GreaterThan(5));
    }
}
