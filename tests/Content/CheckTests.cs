using Clatterfield;

namespace Tests.Content;

public class CheckTests
{
    [Test]
    public void All_content_is_well()
    {
        var code = -1;
        var thread = new Thread(() => code = Commands.Run(["check"]));
        thread.Start();
        thread.Join();
        Assert.That(code, Is.Zero, "clatterfield check names the faults");
    }
}
