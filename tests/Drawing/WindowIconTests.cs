using Engine.Desktop.Ui.Icons;

namespace Tests.Drawing;

public class WindowIconTests
{
    /// <summary>Windows takes it from the file when the program is built.</summary>
    [Test]
    public void The_programs_file_has_the_icon_of_its_window()
    {
        var fresh = WindowIcon.ToFile();
        var file = Path.Combine(Path.GetTempPath(), "clatterfield.ico");
        File.WriteAllBytes(file, fresh);
        Assert.That(File.ReadAllBytes(Path.Combine(Folders.Content, "clatterfield.ico")), Is.EqualTo(fresh), $"Copy {file} to content.");
    }
}
