using Game.Account;
using Game.Presentation.Audio;

namespace Game.Garage.Home;

/// <summary>Enters a level, and shows how far the player is with it. It lies beside its <see cref="Button"/>.</summary>
public sealed class LevelButton : VComponent
{
    const char Locked = '0', Open = '1', Passed = '2', PassedWithCube = '3';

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

    /// <summary>The level's sign in <see cref="PlayerDataClass.e1_levels"/>.</summary>
    public char state { get; private set; } = Locked;

    /// <summary>Shows the state of now.</summary>
    public void CheckState()
    {
        var signs = PlayerData.Singleton.GetTankLevels(tankType);
        state = levelIndex < signs.Length ? signs[levelIndex] : Locked;
        indexText.Text = $"{tankType:D} - {levelIndex + 1}";
        bg.Color = state == Locked ? Grey : Color.White;
        lockIcon.SetActive(state == Locked);
        levelPassedIcon.SetActive(state >= Passed);
        gotCubeIcon.SetActive(state >= PassedWithCube);
        nextMark.SetActive(state == Open);
    }

    public void OnClick()
    {
        if (state != Locked)
        {
            NetPlayerInfoModule.Singleton?.RequestPlayLevel(tankType, levelIndex);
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
