using Game.Battle.Hud;

namespace Game.Battle.Screens;

/// <summary>The screens of a battle scene, one at a time: the battle itself, and what interrupts and ends it.</summary>
static class BattleScreens
{
    const float Width = 460;

    public static UiObject Build(UiObject? menu)
    {
        var battle = Battle(out var first);
        return new("screens")
        {
            new Canvas { Order = 1 },
            new BaseViewControlCenter { currentView = first },
            battle, Pause(), Revive(), End(), Result(),
            menu == null ? [] : [menu],
        };
    }

    static UiObject Battle(out GameViewController view) => new("battle", Anchor.Fill)
    {
        new UiGroup(),
        new VCanvasGroup { duration = 0.2f },
        new GameViewController().As(out view),
        InfoBar.Build(),
        PauseButton.Build(),
        InGameRankUI.Build(),
        GameTipsPool.Build(),
        KeyHints.Build(),
    };

    static UiObject Pause() => Frame("pause", new PauseView { StartsHidden = true }, "pause", "battle_paused",
        Key(Tone.Yellow, "resume_battle", PauseView.OnResumeButtonClick),
        Key(Tone.Blue, "restart_level", PauseView.OnRestartButtonClick),
        Key(Tone.Slate, "leave_battle", PauseView.OnQuitButtonClick));

    static UiObject Revive()
    {
        var view = new ReviveView { StartsHidden = true };
        return Frame("revive", view, "heart", "tank_lost",
            Key(Tone.Yellow, "come_back", view.OnReviveButtonClick),
            Key(Tone.Slate, "give_up", view.OnCancelButtonClick));
    }

    static UiObject End()
    {
        var next = Key(Tone.Yellow, "next_level", EndGameViewController.OnNextGameClick);
        return Frame("end", new EndGameViewController { StartsHidden = true, nextGameButton = next }, "flag", "level_over",
            next,
            Key(Tone.Blue, "restart_level", EndGameViewController.OnRestartButtonClick),
            Key(Tone.Slate, "leave_battle", EndGameViewController.OnQuitButtonClick));
    }

    static UiObject Result()
    {
        UiObject[] rows =
        [
            Row("LRV_Tanks", out var tanks), Row("LRV_Health", out var health), Row("LRV_Cube", out var cube), Row("LRV_Score", out var score), Row("LRV_Coins", out var coins),
        ];
        var (name, title) = (new Label("", TextStyles.Name), new Label("", TextStyles.Call) { Size = 50 });
        var view = new LevelResultViewController
        {
            StartsHidden = true, playerNameText = name, passLevelText = title, killTankCountText = tanks, healthPercentText = health, gotCubeText = cube,
            totalScoreText = score, coinBunus = coins,
        };
        return Frame("result", view, "trophy", null,
        [
            new("title", size: new(Width, 58)) { title }, new("player", size: new(Width, 24)) { name }, .. rows,
            Key(Tone.Yellow, "continue", () => NetGameController.instance?.ShowEnd()),
        ]);
    }

    static UiObject Row([TextKey] string key, out Label value) => new(key, size: new(Width, 38))
    {
        new Box(Looks.Well, 10),
        new("what", Anchor.Left, at: new(16, 0), size: new(250, 26)) { new Label { Key = key, Style = TextStyles.Detail, Size = 17, Align = Anchor.Left } },
        new("value", Anchor.Right, at: new(-16, 0), size: new(170, 30)) { new Label("", TextStyles.Name) { Size = 22, Color = Palette.Gold, Align = Anchor.Right }.As(out value) },
    };

    public static UiObject Key(Tone tone, [TextKey] string key, Action clicked) => new(key, size: new(Width, 66)) { new Button(tone) { Key = key, Clicked = clicked } };

    /// <summary>A window over the battle, with a picture on its upper edge.</summary>
    public static UiObject Frame(string name, BaseView view, string icon, [TextKey] string? title, params UiObject[] rows) => new(name, Anchor.Fill)
    {
        new UiGroup(),
        new VCanvasGroup { duration = 0.18f },
        new Box(Looks.Sheet) { IsSolid = true },
        view,
        new("window", size: new(rows.Max(static row => row.Width) + 80, 0))
        {
            new VScale { from = new(0.8f), duration = 0.28f, animationCurve = Ease.Spring },
            new Panel(Looks.Dialog, 26),
            new Column { Hugs = true, Margin = 36, Gap = 14 },
            new("room for the picture", size: new(0, 14)),
            title == null ? [] : [new UiObject("title", size: new(Width, 44)) { new Label { Key = title, Style = TextStyles.Title, Shrinks = true } }],
            rows,
            new("edge", Anchor.Fill) { DialogFrame.Emblem(icon, out _) },
        },
    };
}
