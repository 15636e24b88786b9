namespace Tests.Storage;

/// <summary>A second game that shares the folder of the test's: one that runs beside it, or the same one after its next start.</summary>
static class AnotherGame
{
    public static T Do<T>(Func<T> action)
    {
        var (folder, result) = (Application.Current.Folder, default(T));
        var thread = new Thread(() =>
        {
            using var application = new Application { Folder = folder, IsQuiet = true };
            result = action();
        });
        thread.Start();
        thread.Join();
        return result!;
    }
}
