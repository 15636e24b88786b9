namespace Tests;

/// <summary>Keeps the tests away from the player's own files.</summary>
[SetUpFixture]
public sealed class Setup
{
    readonly string home = Path.Combine(Path.GetTempPath(), $"clatterfield-tests-{Environment.ProcessId}");

    [OneTimeSetUp]
    public void Begin() => Environment.SetEnvironmentVariable("CLATTERFIELD_HOME", home);

    [OneTimeTearDown]
    public void End()
    {
        SpinWait.SpinUntil(static () => Bakery.IsIdle, TimeSpan.FromSeconds(20)); // models that nobody waits for any more are still written there
        if (Directory.Exists(home))
            Directory.Delete(home, recursive: true);
    }
}
