using Game.Account;
using Game.Data.Scenes;
using Game.Presentation.Audio;
using Game.Presentation.Views;

namespace Game.Battle.Screens;

/// <summary>A level is over: on, once more, or home? After a victory its keys lie below the results; after a defeat it says what has happened.</summary>
public sealed class EndGameViewController : AdvanceView
{
    /// <summary>Seconds until the keys come up. After a victory the mouse may still be firing there, and would close the results unread.</summary>
    const float Delay = 0.25f, VictoryDelay = 1.2f;

    [field: ThreadStatic] public static EndGameViewController? instance { get => field.Alive(); private set; }

    /// <summary>It is there if there is another level to go to.</summary>
    public required UiObject nextGameButton { get; init; }

    internal UiObject Again { get; init; } = null!;
    internal UiObject Home { get; init; } = null!;
    internal UiObject Keys { get; init; } = null!;

    /// <summary>What is to be seen after a defeat alone.</summary>
    internal UiObject Defeat { get; init; } = null!;

    /// <summary>Whether his victory has brought him a tank. It waits at home, and most want to meet it before they go on.</summary>
    internal bool BringsTank
    {
        get;
        set
        {
            field = value;
            if (!Object.IsActive)
                return;
            LabelKeys(); // the game server has answered late
            Focus.Set(Main);
        }
    }

    /// <summary>What most players want now.</summary>
    UiObject Main => BringsTank ? Home : nextGameButton.IsSwitchedOn ? nextGameButton : Defeat.IsSwitchedOn ? Again : Home;

    static bool IsLost => NetGameController.instance is { StandAloneGameState: StandAloneState.GameOverDefeated };

    public static UiObject Build()
    {
        var next = BattleKeys.Make(Tone.Yellow, "next_level", "arrow", OnNextGameClick, "Enter");
        var again = BattleKeys.Make(Tone.Blue, "restart_level", "again", OnRestartButtonClick, Keyboard.LabelOf(Key.R));
        again.Add(new Shortcut { Key = Key.R });
        var home = BattleKeys.Make(Tone.Slate, "leave_battle", "home", OnQuitButtonClick, "Esc");
        var defeat = new UiObject("defeat", Anchor.Fill) { new Vignette(Color.Hex(0x0A0612, 0.9f)), Obituary.Build("Defeated") };
        var keys = BattleKeys.Bar(Delay, home, again, next);
        var view = new EndGameViewController { StartsHidden = true, nextGameButton = next, Again = again, Home = home, Keys = keys, Defeat = defeat };
        return new("end", Anchor.Fill)
        {
            new UiGroup(),
            new VCanvasGroup { duration = 0.2f },
            view,
            new Modal { Dismissed = OnQuitButtonClick, Submitted = () => view.Main.Get<Button>().Click() },
            new("sheet", Anchor.Fill) { new Box { Color = Color.Clear, IsSolid = true } },
            defeat,
            keys,
        };
    }

    public static void OnRestartButtonClick() => NetGameController.instance?.RestartStandAloneLevel();
    public static void OnQuitButtonClick() => NetGameController.instance?.QuitStandAlone();
    public static void OnNextGameClick() => NetGameController.instance?.StartNextStandAloneLevel();

    public override void PresentView(bool present)
    {
        if (present)
        {
            LabelKeys();
            Keys.Get<VUIPosY>().delay = IsLost ? Delay : VictoryDelay;
            if (IsLost)
                AudioController.PlayWinOrFailed(false);
        }
        base.PresentView(present);
        if (present)
            Focus.Set(Main);
    }

    void LabelKeys()
    {
        nextGameButton.SetActive(!IsLost && NetGameController.NextLevel != null && !AppController.HasNotSeenHome);
        Defeat.SetActive(IsLost);
        Call(nextGameButton, Tone.Blue, "");
        Call(Again, Tone.Blue, Keyboard.LabelOf(Key.R));
        Call(Home, Tone.Slate, "Esc");
        (Home.Get<Button>().Key, Home.Get<Button>().Icon) = SceneFacts.Here.IsTrial ? ("edit", "pencil") : BringsTank ? ("new_tank", "tank")
            : (AppController.HasNotSeenHome ? "continue" : "leave_battle", BattleKeys.SignOf(StandAloneGame.WayOut));
    }

    /// <summary>Lets a key shine if it is the main one.</summary>
    void Call(UiObject key, Tone tone, string mark) =>
        (key.Get<Button>().Tone, key.FindBelow<KeyMark>(inactive: true)!.Name) = key == Main ? (Tone.Yellow, "Enter") : (tone, mark);

    protected override void OnCreate()
    {
        base.OnCreate();
        instance = this;
    }
}
