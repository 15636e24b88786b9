using System.Text;

namespace Clatterfield;

/// <summary>
/// The log of one run, in the data folder. When the next run begins, or when it has grown long, what stands there is kept once more beside it.
/// Where nothing can be written there is none: that alone stops no game.
/// </summary>
sealed class LogFile(string name) : IDisposable
{
    /// <summary>Bytes.</summary>
    public const int Longest = 1_000_000;

    /// <summary>Those that run at the same time have a file each.</summary>
    const int MostPrograms = 50;

    /// <summary>Others may read it meanwhile: Windows says that in one way, all other systems in another.</summary>
    static readonly FileShare ForOneWriter = OperatingSystem.IsWindows() ? FileShare.Read : FileShare.None;

    readonly Lock turn = new();
    Stream? file;

    /// <summary>Any thread may.</summary>
    public void Write(string text)
    {
        lock (turn)
            try
            {
                file ??= Open();
                if (file is FileStream { Length: > Longest } full)
                    Begin(full);
                file.Write(Line(text));
            }
            catch (IOException)
            {
                // the disk is full; perhaps it has room for the next line
            }
    }

    public void Dispose()
    {
        lock (turn)
        {
            file?.Dispose();
            file = Stream.Null; // for whoever comes too late
        }
    }

    Stream Open()
    {
        for (var number = 1; number <= MostPrograms; number++)
            try
            {
                var path = Path.Combine(Folders.Data, number == 1 ? $"{name}.log" : $"{name}-{number}.log");
                var own = new FileStream(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, ForOneWriter, bufferSize: 0);
                Begin(own);
                return own;
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                // most likely another program writes there
            }
        return Stream.Null;
    }

    static void Begin(FileStream file)
    {
        if (file.Length > 0)
            try
            {
                file.Position = 0;
                using var old = File.Create(Path.ChangeExtension(file.Name, ".old.log"));
                file.CopyTo(old);
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                // the new one matters more
            }
        file.SetLength(0);
        file.Write(Line($"Clatterfield {Application.Version}, {Machine.System}, {DateTime.Now:yyyy-MM-dd}"));
    }

    static byte[] Line(string text) => Encoding.UTF8.GetBytes($"{DateTime.Now:HH:mm:ss.fff} {text}{Environment.NewLine}");
}
