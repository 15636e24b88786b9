using Game.Framework.Logging;

namespace Clatterfield;

/// <summary>Takes the log of a verb, until it is disposed: into a file, and to the terminal what the person there must know.</summary>
sealed class Journal : IDisposable
{
    /// <summary>For verbs that have something to log.</summary>
    public static (string Usage, string Summary) Option => ("--log", "shows the whole log here, and not only in its file");

    readonly LogFile file;
    readonly bool isServer, isOpen;

    public Journal(Verb verb, Arguments arguments)
    {
        file = new(verb.Name);
        (isServer, isOpen) = (verb.IsServer, arguments.Has(Option.Usage));
        Log.Writer = Write;
    }

    public void Dispose()
    {
        Log.Writer = null;
        file.Dispose();
    }

    void Write(LogLine line)
    {
        var text = DLoger.Plain(line.Text);
        file.Write(text);
        try
        {
            if (isOpen)
                Console.Error.WriteLine(text);
            else if (line.Kind != LogKind.Info || isServer && text.StartsWith(DLoger.Sign(LogLevel.Error), StringComparison.Ordinal))
                Console.Error.WriteLine(text.Split('\n')[0]); // the file has the rest
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // a server may outlive its terminal
        }
    }
}
