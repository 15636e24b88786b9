namespace Engine.Storage;

/// <summary>
/// Reads one kind of the designers' data and tells what is wrong with it. Derive where the data are used: <c>clatterfield check</c> finds all.
/// </summary>
public abstract class ContentCheck
{
    /// <summary>Each fault in a line that names the file, the row and the field.</summary>
    public abstract IEnumerable<string> Faults();

    /// <summary>Runs every check of some assemblies, in the application of this thread. One that breaks down is a fault too.</summary>
    public static IEnumerable<string> All(params IEnumerable<System.Reflection.Assembly> content)
    {
        var checks = content.SelectMany(assembly => assembly.GetTypes()).Where(type => !type.IsAbstract && type.IsSubclassOf(typeof(ContentCheck)));
        return checks.OrderBy(type => type.FullName).SelectMany(type => Run((ContentCheck)Activator.CreateInstance(type, nonPublic: true)!)).Distinct(); // several may need one file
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
