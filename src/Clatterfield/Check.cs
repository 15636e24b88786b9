using Engine.Desktop;
using Engine.Desktop.Ui.Fonts;
using Game.Battle.Proving;

namespace Clatterfield;

/// <summary>Reads all content and names what is wrong with it.</summary>
static class Check
{
    /// <returns>Whether all is well.</returns>
    public static bool Run()
    {
        using var folder = new TrialFolder();
        using var application = new Application(typeof(ProvingGround).Assembly) { IsQuiet = true, Folder = folder.Path };
        TextRuler.Current = FontRuler.Make();
        var faults = ContentCheck.All(typeof(Application).Assembly, typeof(Window).Assembly, typeof(ProvingGround).Assembly).ToList();
        foreach (var fault in faults)
            Console.Error.WriteLine(fault);
        Console.WriteLine(faults.Count == 0 ? "All content is well." : $"Faults: {faults.Count}.");
        return faults.Count == 0;
    }
}
