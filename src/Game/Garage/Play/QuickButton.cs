namespace Game.Garage.Play;

/// <summary>Lets a key that has come out of PLAY also be pressed by letting go on it. All of them go then.</summary>
sealed class QuickButton : VComponent
{
    public required Button startGameButton { get; init; }

    protected override void OnCreate()
    {
        PointerEventListener.GetListener((UiObject)Object).onDrop += _ => startGameButton.Click();
        startGameButton.Clicked += () => Object.Parent!.SetActive(false);
    }
}
