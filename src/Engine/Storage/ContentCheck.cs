namespace Engine.Storage;

/// <summary>
/// Reads one kind of the designers' data and tells what is wrong with it. Derive where the data are used: <c>./play check</c> finds all.
/// </summary>
public abstract class ContentCheck
{
    /// <summary>Each fault in a line that names the file, the row and the field.</summary>
    public abstract IEnumerable<string> Faults();

    /// <summary>Whether it builds upon what the others read. It only runs if they have found nothing: else one fault would show up a hundred times.</summary>
    public virtual bool ComesLast => false;

    /// <summary>Takes what it does just now, for whoever waits: some take minutes.</summary>
    protected Action<string> Tell { get; private set; } = static _ => { };

    /// <summary>Runs every check of some assemblies, in the application of this thread. One that breaks down is a fault too.</summary>
    public static IEnumerable<string> All(IEnumerable<System.Reflection.Assembly> content, Action<string>? tell = null)
    {
        var checks = content.SelectMany(assembly => assembly.GetTypes()).Where(type => !type.IsAbstract && type.IsSubclassOf(typeof(ContentCheck)))
            .OrderBy(type => type.FullName).Select(type => (ContentCheck)Activator.CreateInstance(type, nonPublic: true)!).ToLookup(check => check.ComesLast);
        var faults = checks[false].SelectMany(check => Run(check, tell)).Distinct().ToList(); // several may need one file
        return faults.Count > 0 ? faults : checks[true].SelectMany(check => Run(check, tell));
    }

    static List<string> Run(ContentCheck check, Action<string>? tell)
    {
        check.Tell = tell ?? check.Tell;
        var faults = new List<string>();
        try
        {
            foreach (var fault in check.Faults())
                faults.Add(fault);
        }
        catch (Exception error) when (error is IOException or InvalidDataException)
        {
            faults.Add(error.Message);
        }
        catch (Exception error)
        {
            faults.Add($"{check.GetType().Name} broke down: {error}");
        }
        return faults;
    }
}
