/*
 * Puts together the screens of a battle scene as trees of objects. Build joins the battle with the
 * views that can follow it, which differ between online and offline play, and gives them to one
 * control centre that starts with the battle. BuildForShow makes a small variant with only a game
 * view and a key to close it. Menu is the common frame for menus over the battle, and takes its
 * view and rows from the caller.
 */
using Game.Battle.Hud;
using Game.Battle.Reports;
using Game.Battle.Results;
using Game.Combat.Strips;
using Game.Presentation.Expert;

namespace Game.Battle.Screens;

/// <summary>The screens of a battle scene, one at a time: the battle itself, and what interrupts and ends it.</summary>
static class BattleScreens
{
    /// <summary>
    /// For the title of a menu only; the window is measured by its rows.
    /// </summary>
    const float Width = 460;

    /// <summary>
    /// Battle has to come before the control centre, because it hands out the view with which that
    /// begins. A menu of null adds nothing.
    /// </summary>
    public static UiObject Build(bool isOnline, UiObject? menu) => new("screens")
    {
        new Canvas { Order = 1 },
        Battle(isOnline, out var first),
        new BaseViewControlCenter { currentView = first },
        isOnline ? [PVPResultViewController.Build(), GameBonusViewController.Build(), GameReportViewController.Build()]
            : [PauseView.Build(), ReviveView.Build(), LevelResultViewController.Build(), EndGameViewController.Build()],
        menu == null ? [] : [menu],
    };

    /// <summary>Nobody plays: there is only a way out.</summary>
    public static UiObject BuildForShow() => new("screens")
    {
        new Canvas { Order = 1 },
        new UiObject("show", Anchor.Fill) { new UiGroup(), new VCanvasGroup { duration = 0.2f }, new GameViewController().As(out var view), PauseButton.Build("close") },
        new BaseViewControlCenter { currentView = view },
    };

    /// <summary>
    /// Parts within GoneFrom depend on how expert the player is; the crosshair and the tips stand
    /// outside it and do not. Edge marks and the enemy count are for offline play, the line watch,
    /// ranks and connection for online play.
    /// </summary>
    static UiObject Battle(bool isOnline, out GameViewController view) => new("battle", Anchor.Fill)
    {
        new UiGroup(),
        new VCanvasGroup { duration = 0.2f },
        new GameViewController().As(out view),
        isOnline ? [] : [EdgeMarks.Build()],
        Crosshair.Build(),
        new("displays", Anchor.Fill)
        {
            new KeepsStripsOff(),
            isOnline ? [LineWatch.Build()] : [],
            GameTipsPool.Build(),
            GoneFrom(ExpertModeLevel.Expert, InfoBar.Build(), PauseButton.Build(), SkillKeys.Build()),
            GoneFrom(ExpertModeLevel.Simple, isOnline ? [InGameRankUI.Build(), NetConnectionUI.Build()] : [EnemyCount.Build()]),
            GoneFrom(ExpertModeLevel.Simple, KeyHints.Build()),
        },
    };

    /// <summary>What those do without who know their way.</summary>
    static UiObject GoneFrom(ExpertModeLevel level, params UiObject[] parts) =>
        new($"for others than {level}", Anchor.Fill) { new ExpertPlayerObjSetter { objExpertModeLevel = level }, parts };

    /// <summary>A menu over the battle, with a tank on its upper edge.</summary>
    /// <param name="dismissed">Closes it: for Escape, and for clicks beside it.</param>
    public static UiObject Menu(BaseView view, Action dismissed, [TextKey] string? title, params UiObject[] rows) =>
        new("menu", Anchor.Fill)
        {
            new UiGroup(),
            new VCanvasGroup { duration = 0.18f },
            new Box(Looks.Sheet) { IsSolid = true },
            view,
            new Modal { Dismissed = dismissed },
            new("window", size: new(rows.Max(static row => row.Width) + 80, 0))
            {
                // The window is 80 wider than its widest row, so a row of 460 gives 540. At least
                // one row is needed, since Max throws on an empty list. The height is given as 0
                // and left to the column, which hugs what it holds.
                new VScale { from = new(0.8f), duration = 0.28f, animationCurve = Ease.Spring },
                new Panel(Looks.Dialog, 26),
                new Column { Hugs = true, Margin = 36, Gap = 14 },
                new("room for the picture", size: new(0, 14)),
                title == null ? [] : [new UiObject("title", size: new(Width, 44)) { new Label { Key = title, Style = TextStyles.Title, Shrinks = true } }],
                rows,
                new("edge", Anchor.Fill) { DialogFrame.Emblem("tank", out _) },
            },
        };
}
