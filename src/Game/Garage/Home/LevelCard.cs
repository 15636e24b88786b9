namespace Game.Garage.Home;

/// <summary>Colours the card of a level, says what is still to be won there, and lets the one that comes next breathe.</summary>
sealed class LevelCard : UiComponent
{
    /// <summary>For the first victory.</summary>
    public required SceneObject Coins { get; init; }

    /// <summary>Hidden in the level.</summary>
    public required SceneObject Cube { get; init; }

    protected override void OnEnable()
    {
        var state = Object.Get<LevelButton>().state;
        Object.Get<Button>().Tone = state == LevelSign.Open ? Tone.Yellow : state == LevelSign.Locked ? Tone.Slate : Tone.Blue;
        Coins.SetActive(state < LevelSign.Won);
        Cube.SetActive(state < LevelSign.WonWithCube);
        if (Object.Find<Beckoning>() is { } old)
            Object.Remove(old);
        if (state == LevelSign.Open)
            Object.Add(new Beckoning());
    }
}
