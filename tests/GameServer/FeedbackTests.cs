/*
 * Sends letters with message 630 and reads the text file to which the server adds them. Each
 * accepted letter is one line with time and number, while an empty or overlong one is refused and
 * leaves no trace.
 */
namespace Tests.GameServer;

public class FeedbackTests
{
    const int Letter = 630;

    static string Letters => Path.Combine(Application.Current.Folder, "feedback.txt");

    [GameTest]
    public void Each_letter_is_a_line_with_its_writers_number()
    {
        var place = new Place();
        using var guest = place.Enter();
        var id = guest.Register()["id"];
        Assert.That(Send("Horns!\n\u001b[2J1 Ann: No horns!"), Is.EqualTo("success"));
        // The line break and the escape sign have each become a space, hence the two spaces before
        // the bracket.
        Assert.That(File.ReadAllLines(Letters).Single(), Does.Match($@"^\d{{4}}-\d\d-\d\d \d\d:\d\d {id} .*: Horns!  \[2J1 Ann: No horns!$"));
        foreach (var text in new[] { " ", new string('x', 301) })
            Assert.That(Send(text), Is.EqualTo("failed"));
        Assert.That(File.ReadAllLines(Letters), Has.Length.EqualTo(1));

        string Send(string text) => $"{Guest.Document(guest.Ask(Letter, new JsonValue { ["0"] = text }.ToJson()))["state"]}";
    }
}
