using Game.Battle.Levels;
using Game.Battle.Screens;
using Game.Data.Scenes;

namespace Game.Battle.Hud;

/// <summary>Stops a battle against the computer; so does Escape. Who tries out what he builds goes back to it at once.</summary>
public sealed class PauseButton : VComponent
{
    public static UiObject Build(string icon = "pause") => new("pause", Anchor.TopLeft, at: new(16, -14), size: new(58, 54))
    {
        new PauseButton(),
        new Button { Icon = icon, Clicked = OnClick },
    };

    public static void OnClick()
    {
        if (GameMenu.instance is { } menu)
            menu.Toggle();
        else if (SceneFacts.Here.IsShow || SceneFacts.Here.IsTrial)
            NetGameController.instance?.QuitStandAlone();
        else if (SceneFacts.Here.CanPause)
            NetGameController.instance?.PauseStandAlone();
    }

    /// <summary>Escape in a battle. False if it has nothing to stop there.</summary>
    public static bool TryToggle()
    {
        switch (NetGameController.instance?.ViewControlCenter?.currentView)
        {
            case PauseView:
                NetGameController.instance.ResumeStandAlone();
                return true;
            case GameViewController or GameMenu:
                OnClick();
                return true;
            default:
                return false;
        }
    }

    protected override void OnEnable()
    {
        Application.FocusChanged += PauseWithoutPlayer;
        NetGameController.onGameStateChanged += PauseWithoutPlayer;
    }

    protected override void OnDisable()
    {
        Application.FocusChanged -= PauseWithoutPlayer;
        NetGameController.onGameStateChanged -= PauseWithoutPlayer;
    }

    /// <summary>He may have gone while the battle was loaded.</summary>
    static void PauseWithoutPlayer(GameState now) => PauseWithoutPlayer(Application.Current.HasFocus);

    /// <summary>Who turns to another window would come back to a wreck.</summary>
    static void PauseWithoutPlayer(bool isThere)
    {
        if (!isThere && GameMenu.instance == null && NetGameController.instance is { state: GameState.InGame } game
            && game.ViewControlCenter?.currentView is GameViewController && GameOverDetector.Instance is not { HasEpilogue: true, IsWon: true })
            game.PauseStandAlone();
    }

    protected override void OnStart()
    {
        if (SceneFacts.Here.IsOnline && GameMenu.instance == null)
            Object.SetActive(false);
        if (!SceneFacts.Here.IsTrial)
            return;
        Object.Get<Button>().Icon = "pencil";
        Object.Add(KeyMark.Build("F5"));
    }
}
