/*
 * Tests that bundled resources can be read without an application, and that a failed lookup or
 * parse names the resource in its exception.
 */
namespace Tests.Storage;

public class ResourcesTests
{
    [Test]
    public void Texts_are_there_before_any_application()
    {
        Assert.That(Resources.ReadText("icons/home"), Does.StartWith("<svg"));
        Assert.That(Resources.HasText("icons/home"), Is.True);
        Assert.That(Resources.HasImage("icons/home"), Is.False);
    }

    [Test]
    public void What_makes_no_sense_is_named() =>
        Assert.That(() => Resources.Read("icons/home", JsonValue.Parse), Throws.TypeOf<InvalidDataException>().With.Message.Contains("home.svg"));

    /// <summary>
    /// Wrong case, a folder, a path that climbs out, an absolute path and an empty one must all
    /// count as missing, with the path quoted as given.
    /// </summary>
    [TestCase("icons/Home"), TestCase("icons"), TestCase("../content/icons/home"), TestCase("/etc/passwd"), TestCase("")]
    public void What_is_missing_is_named(string path)
    {
        Assert.That(() => Resources.ReadText(path), Throws.TypeOf<FileNotFoundException>().With.Message.Contains($"\"{path}\""));
        Assert.That(() => Resources.ReadImage(path), Throws.TypeOf<FileNotFoundException>().With.Message.Contains($"\"{path}\""));
    }
}
