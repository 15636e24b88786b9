/*
 * Sends 25 long texts of two lines each with message 2410 and counts what reaches the log. Twenty
 * may be written, each cut and with its line break turned into a space, so that a game cannot
 * forge a line of its own.
 */
namespace Tests.GameServer;

public class ExceptionTests
{
    [GameTest]
    public void A_player_can_send_20_texts_a_day_each_of_one_line_and_of_4000_signs_at_most()
    {
        var lines = new List<string>();
        Log.Written += line => lines.Add(line.Text);
        var place = new Place();
        using var guest = place.Enter();
        guest.Register();
        lines.Clear();
        for (var i = 0; i < 25; i++)
        {
            guest.Send(2410, new JsonValue { ["0"] = $"fault {i}\nfalse line {new string('x', 5000)}" }.ToJson());
            Application.Current.Frame(1);
            guest.Ask(Game.Net.Msg.AGREEMENT_VERSION_CODE); // by then the text has been read
        }
        // The limit of 4100 leaves room for the words that the server puts before the 4000 signs.
        var texts = lines.Where(static line => line.StartsWith("From the game of player ", StringComparison.Ordinal)).ToArray();
        Assert.That((texts.Length, texts[0].Contains("fault 0 false line xxx"), texts[0].Length < 4100), Is.EqualTo((20, true, true)));
    }
}
