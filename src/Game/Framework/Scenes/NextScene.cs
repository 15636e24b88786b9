namespace Game.Framework.Scenes;

/// <summary>Makes the models of the scene that comes next, while the player is still busy with this one.</summary>
public sealed class NextScene : VComponent
{
    public required string Path { get; init; }

    protected override void OnStart()
    {
        if (Screen.IsWatched && Template.Has(Path))
            Run(Make());
    }

    IEnumerator<Wait> Make()
    {
        do
            yield return Wait.Frame;
        while (!Screen.IsWhole || BlackImageController.IsDark);
        Rehearsal.Begin(Path);
    }
}
