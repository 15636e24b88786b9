using Game.Combat;
using Game.Data.Scenes;
using Game.Framework.Sounds;

namespace Game.Battle.Hud;

/// <summary>The clock, the scores and the words of a battle.</summary>
public sealed class GameInfoText : VComponent
{
    /// <summary>Seconds that the task stays to be read.</summary>
    public const float TaskTime = 6;

    /// <summary>Seconds that the call to begin stays.</summary>
    const float CallTime = 0.7f;

    /// <summary>How much larger a word is at the beginning of each second.</summary>
    const float Punch = 0.35f;

    const string Start = "GMIT_WillStart";

    /// <summary>How high a word stands above the middle. Before a battle nothing else is at the upper edge, and there it covers no face.</summary>
    const float WordY = 150, StartY = 240;

    /// <summary>How far the mark of the own team lies from the middle.</summary>
    const float TeamLineX = 134;

    double clockEnd, popEnd;
    bool startLastTime, checkClosePop, isStart;

    /// <summary>Then there are no points: the red number says how many tanks the computer has left.</summary>
    bool isAgainstGuards;

    string cachePopUpText = "";
    double taskEnd = double.MaxValue;
    int shownSeconds = -1, poppedSeconds;

    [field: ThreadStatic] public static GameInfoText? Instance { get => field.Alive(); private set; }

    public required SceneObject countDownRoot { get; init; }
    public required SceneObject scoreRoot { get; init; }
    public required SceneObject infoTextRoot { get; init; }

    /// <summary>The clock and the scores. They come when the task has been read.</summary>
    public required SceneObject Standings { get; init; }

    public required Label countDownText { get; init; }
    public required Label scoreA { get; init; }
    public required Label scoreB { get; init; }
    public required Label infoText { get; init; }

    /// <summary>The mark under the score of the player's own team.</summary>
    public required UiObject teamLineRect { get; init; }

    /// <summary>A word in the middle of the screen.</summary>
    public required BaseView popUpView { get; init; }

    public required Label popUpViewText { get; init; }

    public void SetInfoText(string content)
    {
        ShowTask(content != "");
        if (content == "")
            return;
        var room = NetGameController.instance is { state: GameState.InGame } game ? CaptionOf(game.clientOnlineGameRoomType) : "";
        infoText.Text = room + content;
        DLog.L(() => infoText.Text);
        taskEnd = Time.Now + TaskTime;
    }

    public void SetScoreA(int score) => SetScore(scoreA, score);
    public void SetScoreB(int score) => SetScore(scoreB, score);

    /// <param name="t">Seconds that are left. A battle without an end has no clock.</param>
    public void SetLastTime(float t)
    {
        (clockEnd, startLastTime) = (Clock + t, IsOnline && float.IsFinite(t));
        countDownRoot.SetActive(startLastTime);
        if (startLastTime)
            ShowTime();
    }

    /// <summary>Shows a word for some seconds, and counts them down in it.</summary>
    public void SetPopUpTextLastTime(string key, float t)
    {
        (popEnd, checkClosePop, cachePopUpText, isStart, poppedSeconds) = (Clock + t, true, Localization.Get(key), key == Start, 0);
        popUpViewText.Rect.At = new(0, isStart ? StartY : WordY);
        if (isStart)
            countDownRoot.SetActive(false); // the word counts already
        ShowPopTime(t);
        popUpView.PresentView(true);
    }

    protected override void OnCreate()
    {
        Instance = this;
        ShowTask(false);
        countDownRoot.SetActive(false);
        if (!IsOnline)
        {
            scoreRoot.SetActive(false);
            return;
        }
        var rules = Scene.Find<Modes.BaseTeamPlayMode>();
        if (rules == null)
            scoreRoot.SetActive(false);
        if (isAgainstGuards = rules is Modes.PVEMode)
            foreach (var own in new[] { scoreA.Object.Parent!, teamLineRect })
                own.SetActive(false);
        BaseCampObject.onSetLocalTeamID += MarkTeam;
    }

    protected override void OnDestroy() => BaseCampObject.onSetLocalTeamID -= MarkTeam;

    protected override void OnUpdate()
    {
        if (startLastTime)
        {
            startLastTime = clockEnd >= Clock;
            ShowTime();
            if (!startLastTime)
                countDownRoot.SetActive(false);
        }
        if (isAgainstGuards)
            SetScoreB(Modes.PVEMode.EnemiesLeft);
        if (Time.Now > taskEnd)
            ShowTask(false);
        if (checkClosePop)
            CountPopDown();
    }

    void ShowTask(bool isThere)
    {
        infoTextRoot.SetActive(isThere);
        Standings.SetActive(!isThere);
    }

    void CountPopDown()
    {
        var left = (float)(popEnd - Clock);
        if (left <= 0 && isStart)
        {
            (isStart, popEnd, poppedSeconds, popUpViewText.Text) = (false, popEnd + CallTime, 1, Localization.Get("battle_go"));
            left += CallTime;
            if (left > 0)
                InterfaceSounds.Go.Play();
        }
        if (left <= 0)
        {
            checkClosePop = false;
            popUpView.PresentView(false);
            return;
        }
        ShowPopTime(left);
        popUpViewText.Object.LocalScale = new(1 + Punch * MathF.Pow(left - (int)left, 6));
    }

    static bool IsOnline => SceneFacts.Here.IsOnline;

    /// <summary>
    /// In seconds. It goes on while the player has a menu open, which hides all this. And a server elsewhere does not wait for a machine that is slow.
    /// </summary>
    static double Clock => Network.IsServer ? Time.Now : Time.RealNow;

    static string CaptionOf(FightServerRoomType room) => room switch
    {
        FightServerRoomType.FightWithBots => Localization.Get("battle_against_computer"),
        FightServerRoomType.CasualMode => Localization.Get("casual_mode"),
        FightServerRoomType.IsolatedMode => Localization.Get("isolated_room"),
        _ => "",
    };

    static void SetScore(Label label, int score)
    {
        if (BaseCampObject.localTeamID > 0)
            label.Text = Numerals.Of(score);
    }

    /// <summary>The player's tank stands. If he has come late, there are scores already.</summary>
    void MarkTeam(int team)
    {
        teamLineRect.At = teamLineRect.At with { X = team == 1 ? -TeamLineX : TeamLineX };
        Paint(scoreA, isFriend: team == 1);
        Paint(scoreB, isFriend: team != 1);
        SetScoreA(NetGameController.instance?.teamAScore ?? 0);
        SetScoreB(NetGameController.instance?.teamBScore ?? 0);
    }

    /// <summary>Friends are blue to everybody, as their tanks are.</summary>
    static void Paint(Label score, bool isFriend) => score.Object.Parent!.Get<Box>().Look = (isFriend ? Tone.Blue : Tone.Red).Chip;

    void ShowTime()
    {
        var seconds = Math.Max(0, (int)(float)(clockEnd - Clock));
        if (shownSeconds == seconds)
            return;
        shownSeconds = seconds;
        countDownText.Text = $"{seconds / 60}:{seconds % 60:00}";
    }

    void ShowPopTime(float left)
    {
        var seconds = (int)MathF.Ceiling(left);
        if (seconds == poppedSeconds)
            return;
        poppedSeconds = seconds;
        popUpViewText.Text = cachePopUpText.Replace("{0}", Numerals.Of(seconds));
        InterfaceSounds.Tick.Play();
    }
}
