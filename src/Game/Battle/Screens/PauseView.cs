/*
 * Builds the pause menu and carries out what its keys say. Build wires the keys to static
 * handlers, which look up the running game when they are pressed and do nothing without one.
 * PresentView brings the switches and the texts up to date before the view appears. Restarting and
 * quitting both go through Leave, which decides whether the battle ends as a victory, asks first,
 * or ends at once.
 */
using Game.Battle.Hud;
using Game.Battle.Levels;
using Game.Battle.Modes;
using Game.Data.Scenes;
using Game.Presentation.Audio;
using Game.Presentation.Views;

namespace Game.Battle.Screens;

/// <summary>The battle waits for the player. He sees where he is: all that it says stands at the side.</summary>
public sealed class PauseView : AdvanceView
{
    /// <summary>
    /// Inner width of the column, and the space around it: the panel is 360 wide.
    /// </summary>
    const float Width = 300, Margin = 30;

    static readonly Color Shade = Color.Hex(0x070B1F, 0.82f);

    /// <summary>
    /// Per thread, and set in OnCreate, so it is null where no pause view has been created.
    /// </summary>
    [field: ThreadStatic] public static PauseView? instance { get => field.Alive(); private set; }

    /// <summary>Says which level it is.</summary>
    public required Label Place { get; init; }

    /// <summary>Says how it can be won.</summary>
    public required Label Hint { get; init; }

    /// <summary>Leaves.</summary>
    public required UiObject Exit { get; init; }

    /// <summary>
    /// Both switches act on the music controller directly; PresentView reads the state back, as it
    /// may have been changed elsewhere.
    /// </summary>
    Toggle Sound { get; } = new() { Switched = static isOn => BGMusicController.SoundIsPlaying = isOn };
    Toggle Music { get; } = new() { Switched = static isOn => BGMusicController.BGMusicIsPlaying = isOn };

    public static UiObject Build()
    {
        // The keys are made before the tree, because the modal needs resume as its first choice
        // and the view keeps exit to change its icon later.
        var resume = BattleKeys.Make(Tone.Yellow, "resume_battle", "arrow", OnResumeButtonClick, "Esc", Width);
        var exit = BattleKeys.Make(Tone.Slate, "leave_battle", "home", OnQuitButtonClick, width: Width);
        return new("pause", Anchor.Fill)
        {
            new UiGroup(),
            new VCanvasGroup { duration = 0.15f },
            new PauseView
            {
                StartsHidden = true, Place = new("", TextStyles.Caption) { Align = Anchor.Left, Shrinks = true, IsPlain = true },
                Hint = new("", TextStyles.Detail) { Size = 20, Align = Anchor.TopLeft, Wraps = true, IsPlain = true }, Exit = exit,
            }.As(out var view),
            new Modal { Dismissed = OnResumeButtonClick, Submitted = OnResumeButtonClick, First = resume },
            new("shade", Anchor.AlongLeft, size: new(760, 0)) { new Sketch(DrawShade) },
            new("column", Anchor.Left, at: new(54, 0), size: new(Width + 2 * Margin, 0))
            {
                new VUIPosX { xFrom = -Width - 2 * Margin, xTo = 54, duration = 0.25f, animationCurve = Ease.Out },
                new Panel(Looks.Dialog, 26),
                new Column { Hugs = true, Margin = Margin, Gap = 16 },
                new("title", size: new(Width, 42))
                {
                    new Label { Key = "battle_paused", Style = TextStyles.Call, Size = 38, Align = Anchor.Left, Shrinks = true },
                },
                new("place", size: new(Width, 26)) { view.Place },
                new("hint", size: new(Width, 0)) { view.Hint },
                resume,
                Again(),
                exit,
                new("sounds", size: new(Width, 56))
                {
                    new Row { Gap = 16 },
                    Switch("sound", view.Sound), Switch("music", view.Music),
                },
            },
        };
    }

    /// <summary>
    /// Does not hide the view itself; that is left to the game, as with the other two.
    /// </summary>
    public static void OnResumeButtonClick() => NetGameController.instance?.ResumeStandAlone();
    public static void OnRestartButtonClick() => Leave("restart_level", static game => game.RestartStandAloneLevel());
    public static void OnQuitButtonClick() => Leave("leave_battle", static game => game.QuitStandAlone());

    public override void PresentView(bool present)
    {
        (Sound.IsOn, Music.IsOn) = (BGMusicController.SoundIsPlaying, BGMusicController.BGMusicIsPlaying);
        // Only on the way in, and before the base call, so that the texts are right when the view
        // appears.
        if (present)
            ShowPlace();
        base.PresentView(present);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        instance = this;
    }

    /// <summary>A place without a name takes no line, and one without a trick none for that.</summary>
    void ShowPlace()
    {
        Place.Text = SceneFacts.Here.Title();
        Place.Object.SetActive(Place.Text != "");
        // A built scene has no hint, so its line disappears below.
        Hint.Text = SceneFacts.Here.IsBuilt ? "" : Clue.Text;
        Hint.Object.SetActive(Hint.Text != "");
        // Has to come after the text is set: the label wraps, and its height depends on what it
        // says.
        Hint.Rect.Height = Hint.PreferredSize.Y;
        // Done at each showing, since the way out is not known when the key is built.
        Exit.Get<Button>().Icon = BattleKeys.SignOf(StandAloneGame.WayOut);
    }

    /// <summary>
    /// Who has beaten the last enemy does not lose the victory by leaving before it is called. Who would lose something else is asked first, and who has earned something
    /// reads what.
    /// </summary>
    /// <param name="name">What the key says that he has pressed.</param>
    static void Leave([TextKey] string name, Action<NetGameController> way)
    {
        // Held in a local that the functions below capture, so a later answer concerns this game
        // and not one started since.
        if (NetGameController.instance is not { } game)
            return;
        // Null in a mode of another kind: then there is no loss to ask about, and End goes
        // straight on.
        var rules = game.CurrentPlayMode as BaseSAPlayMode;
        // Here the pressed way is not taken at all, so even a restart leads to the victory. Built
        // scenes are left out and go on to the questions below.
        if (GameOverDetector.Instance is { IsWon: true } && !SceneFacts.Here.IsBuilt)
            game.GameOverStandAlone(win: true, CubeBonus.gotCubeBonus);
        else if (rules?.LossOfEnding is { } loss)
            AlertView.ShowQueryView(loss, AlertView.IfYes(End, OnResumeButtonClick), yes: name, no: "resume_battle", isCostly: true, mayBeLeft: true);
        else
            End();

        // The rules get the way on as a callback, so they decide when Go runs, and it may be later
        // than this call.
        void End()
        {
            if (rules != null)
                rules.OnEndedEarly(Go);
            else
                Go();
        }

        void Go()
        {
            // Time may have passed over the question or in the rules, so the game is checked again
            // before it is used.
            if (game.Alive() != null) // he has not left meanwhile
                way(game);
        }
    }

    static UiObject Again()
    {
        // The label only shows the key; the shortcut added below makes it work. Both name R and
        // have to change together.
        var again = BattleKeys.Make(Tone.Blue, "restart_level", "again", OnRestartButtonClick, Keyboard.LabelOf(Key.R), Width);
        again.Add(new Shortcut { Key = Key.R });
        return again;
    }

    /// <summary>
    /// Two of these are 142 wide each, and with the gap of 16 they fill the 300 of the column.
    /// </summary>
    static UiObject Switch(string icon, Toggle toggle) => new(icon, size: new((Width - 16) / 2, 52))
    {
        new("icon", Anchor.Left, size: new(42)) { new Icon(icon) },
        new("switch", Anchor.Right, size: new(80, 40)) { toggle },
    };

    /// <summary>
    /// The first two corners are the left edge and take the full shade, the other two the right
    /// edge, where it has faded to nothing, so the battle stays visible there.
    /// </summary>
    static void DrawShade(Brush brush, Area area) =>
        brush.Quad(area.Min, new(area.Min.X, area.Max.Y), area.Max, new(area.Max.X, area.Min.Y), Shade, Shade.Fade(0));
}
