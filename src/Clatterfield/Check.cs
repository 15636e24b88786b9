/*
 * Loads the content of three assemblies in a quiet application with a trial folder, writes each
 * fault to the error stream, and throws if there was one, so that Commands.Run ends with exit code
 * 1.
 */
using Engine.Desktop;
using Engine.Desktop.Ui.Fonts;
using Game.Battle.Proving;

namespace Clatterfield;

/// <summary>Reads all content and names what is wrong with it.</summary>
static class Check
{
    public static Verb Verb { get; } = new("check", "reads all content and names what is wrong with it", Run);

    /// <exception cref="InvalidDataException">Something is.</exception>
    static void Run(Arguments arguments)
    {
        using var folder = new TrialFolder();
        using var application = new Application(typeof(ProvingGround).Assembly) { IsQuiet = true, Folder = folder.Path };
        TextRuler.Current = FontRuler.Make();
        Console.WriteLine($"All in {Folders.Content} is read.");
        // ToList finishes the whole check first, so that the faults can be listed and counted
        // without running it twice.
        var faults = ContentCheck.All([typeof(Application).Assembly, typeof(Window).Assembly, typeof(ProvingGround).Assembly], Console.WriteLine).ToList();
        foreach (var fault in faults)
            Console.Error.WriteLine(fault);
        if (faults.Count > 0)
            throw new InvalidDataException($"Faults: {faults.Count}.");
        Console.WriteLine("All content is well.");
    }
}
