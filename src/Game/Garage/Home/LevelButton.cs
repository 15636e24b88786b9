using Game.Battle.Peers;
using Game.Data.Scenes;
using Game.Presentation.Audio;

namespace Game.Garage.Home;

/// <summary>Enters a level, and shows how far the player is with it. It lies beside its <see cref="Button"/>.</summary>
public sealed class LevelButton : VComponent
{
    static readonly Color Grey = Color.Hex(0x6A7290);

    /// <summary>The player has clicked one that he may play.</summary>
    [field: ThreadStatic] public static event Action? onLevelButtonClick;

    /// <summary>The chapter.</summary>
    public required TankType tankType { get; init; }

    /// <summary>The place in the chapter, from 0.</summary>
    public required int levelIndex { get; init; }

    public required Label indexText { get; init; }
    public required Image bg { get; init; }
    public required SceneObject lockIcon { get; init; }
    public required SceneObject levelPassedIcon { get; init; }
    public required SceneObject gotCubeIcon { get; init; }

    /// <summary>Calls the player to the level that comes next.</summary>
    public required SceneObject nextMark { get; init; }

    /// <summary>The <see cref="LevelSign"/> of now.</summary>
    public char state { get; private set; } = LevelSign.Locked;

    /// <summary>Shows the state of now.</summary>
    public void CheckState()
    {
        state = Campaign.StateOf(tankType, levelIndex);
        indexText.Text = $"{tankType:D} - {levelIndex + 1}";
        bg.Color = state == LevelSign.Locked ? Grey : Color.White;
        lockIcon.SetActive(state == LevelSign.Locked);
        levelPassedIcon.SetActive(state >= LevelSign.Won);
        gotCubeIcon.SetActive(state >= LevelSign.WonWithCube);
        nextMark.SetActive(state == LevelSign.Open);
    }

    public void OnClick()
    {
        if (state != LevelSign.Locked)
        {
            TankBaseSceneController.GoToLevel(tankType, levelIndex);
            AudioController.PlayBackSound();
            onLevelButtonClick.Tell();
        }
        else if (levelIndex > 0)
            AlertView.ShowAlertViewByLocalizeKey(AltKey.Alt_LevelLockedFinishPreLevel, null);
        else
            AlertView.ShowAlertView(Localization.Get(AltKey.Alt_LevelLockedUnlockTank, Localization.Get($"{tankType}")), null);
    }

    protected override void OnCreate() => Object.Get<Button>().Clicked += OnClick;

    protected override void OnEnable() => CheckState();
}
