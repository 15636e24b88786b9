namespace Clatterfield;

/// <summary>Where scenes keep things that are only tried out: they neither change the player's settings nor depend on them.</summary>
sealed class TrialFolder : IDisposable
{
    public string Path { get; } = Directory.CreateTempSubdirectory("clatterfield-").FullName;

    public void Dispose() => Directory.Delete(Path, recursive: true);
}
