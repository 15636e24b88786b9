/*
 * Runs the whole content check as the command line does, and then tries on two small checks
 * declared here how faults are gathered, with the static found deciding what Reader reports.
 */
using Clatterfield;

namespace Tests.Content;

public class CheckTests
{
    [ThreadStatic] static string? found;

    [Test]
    public void All_content_is_well()
    {
        var code = -1;
        var thread = new Thread(() => code = Commands.Run(["check"]));
        thread.Start();
        thread.Join();
        Assert.That(code, Is.Zero, "clatterfield check names the faults");
    }

    [GameTest]
    public void One_fault_is_told_once_and_not_all_that_comes_of_it()
    {
        found = "Tanks.json, row 1";
        Assert.That(ContentCheck.All([typeof(CheckTests).Assembly]), Is.EqualTo(new[] { "Tanks.json, row 1" }));
        found = null;
        Assert.That(ContentCheck.All([typeof(CheckTests).Assembly]), Is.EqualTo(new[] { "no tank stands" }));
    }

    sealed class Reader : ContentCheck
    {
        public override IEnumerable<string> Faults() => found == null ? [] : [found, found];
    }

    sealed class Builder : ContentCheck
    {
        /// <summary>
        /// Builder is heard only when Reader has nothing to say; Reader's two equal faults are told
        /// as one.
        /// </summary>
        public override bool ComesLast => true;
        public override IEnumerable<string> Faults() => ["no tank stands"];
    }
}
