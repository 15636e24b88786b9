namespace Tests;

/// <summary>Shortcuts of all tests.</summary>
public static class Play
{
    /// <summary>The frames of a second, in a game that keeps its pace.</summary>
    public const int Second = 50;

    public static void Frames(int count = 1)
    {
        for (var i = 0; i < count; i++)
            Application.Current.Frame();
    }

    /// <summary>Adds a tree to the scene and forgets what its birth wrote.</summary>
    public static SceneObject Place(SceneObject tree)
    {
        Scene.Active.Add(tree);
        Probe.Read();
        return tree;
    }

    public static void AssertJournal(string expected) => Assert.That(Probe.Read(), Is.EqualTo(expected));

    /// <summary>Expects exactly one error in the log, with these words.</summary>
    public static void AssertError(params string[] words)
    {
        Assert.That(GameTestAttribute.Errors, Has.Count.EqualTo(1));
        foreach (var word in words)
            Assert.That(GameTestAttribute.Errors[0], Does.Contain(word));
        GameTestAttribute.Errors.Clear();
    }
}
