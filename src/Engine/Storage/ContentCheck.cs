namespace Engine.Storage;

/// <summary>
/// Reads one kind of the designers' data and tells what is wrong with it. Derive where the data are used: <c>clatterfield check</c> finds all.
/// </summary>
public abstract class ContentCheck
{
    /// <summary>Each fault in a line that names the file, the row and the field.</summary>
    public abstract IEnumerable<string> Faults();

    /// <summary>Whether it builds upon what the others read. It only runs if they have found nothing: else one fault would show up a hundred times.</summary>
    public virtual bool ComesLast => false;

    /// <summary>Runs every check of some assemblies, in the application of this thread. One that breaks down is a fault too.</summary>
    public static IEnumerable<string> All(params IEnumerable<System.Reflection.Assembly> content)
    {
        var checks = content.SelectMany(assembly => assembly.GetTypes()).Where(type => !type.IsAbstract && type.IsSubclassOf(typeof(ContentCheck)))
            .OrderBy(type => type.FullName).Select(type => (ContentCheck)Activator.CreateInstance(type, nonPublic: true)!).ToLookup(check => check.ComesLast);
        var faults = checks[false].SelectMany(Run).Distinct().ToList(); // several may need one file
        return faults.Count > 0 ? faults : checks[true].SelectMany(Run);
    }

    static List<string> Run(ContentCheck check)
    {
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
