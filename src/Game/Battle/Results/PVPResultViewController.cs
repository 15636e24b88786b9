/*
 * Shows how an online battle has ended. Build makes the hidden screen with six cells in two
 * blocks; Init fills in the player's own result and then the table, with or without teams;
 * PresentView shows or closes it and brings the key to go on after a time for reading. That key,
 * like Enter and Escape, leads to OnContinueButtonClick, which goes on to the bonus view or
 * straight home. isTeamMode is shared with the cells, which read it while they are being filled.
 */
using Game.Battle.Modes;
using Game.Battle.Screens;
using Game.Combat;
using Game.Presentation.Audio;

namespace Game.Battle.Results;

/// <summary>An online battle is over: how the player has done, and all others. Then comes what it brings him, if it does: <see cref="GameBonusViewController"/>.</summary>
public sealed class PVPResultViewController : BaseView
{
    /// <summary>
    /// As many cells as are built, so players beyond them are not listed. GameResultUICell holds
    /// the border between the blocks as numbers of its own (2 and 3), so a change here needs one
    /// there too.
    /// </summary>
    const int Lines = 6;

    /// <summary>Lines of a team.</summary>
    const int TeamLines = Lines / 2;

    /// <summary>Seconds of real time that he has to read before he can go on.</summary>
    const float ReadingTime = 4;

    /// <summary>Units from line to line, and how far the second team stands apart.</summary>
    const float Step = 58, TeamGap = 74;

    /// <summary>The middle of the first line, above that of the screen.</summary>
    const float First = 148;

    static readonly TextStyle Points = TextStyles.Title with { Size = 32 };

    /// <summary>
    /// Each thread has its own, set in OnCreate. It can be null, so callers have to ask.
    /// </summary>
    [field: ThreadStatic] public static PVPResultViewController? instance { get => field.Alive(); private set; }

    /// <summary>Whether the last result that was shown is one of teams.</summary>
    [field: ThreadStatic] public static bool isTeamMode { get; private set; }

    public required Label playerNameText { get; init; }
    public required Label winFailedText { get; init; }

    /// <summary>Why somebody who was not the first has won, or why he has not; why kills are missing in the points of a brawl; and how much a lost mission has lacked.</summary>
    public required Label Place { get; init; }

    public required Label teamAScoreTxt { get; init; }
    public required Label teamBScoreTxt { get; init; }

    /// <summary>The second block of lines.</summary>
    public required UiObject bRoot { get; init; }

    /// <summary>The names of the teams, and their scores.</summary>
    public required BaseView abTeamTextView { get; init; }

    /// <summary>In their order.</summary>
    public required GameResultUICell[] cells { get; init; }

    /// <summary>
    /// Hidden until the reading time is over. TryGoOn also takes its being active as the sign that
    /// he may go on.
    /// </summary>
    public required VController continueButton { get; init; }

    internal UiObject Feast { get; init; } = null!;

    public static UiObject Build()
    {
        var (name, title) = (new Label("", TextStyles.Caption) { Size = 22, Shrinks = true }, new Label("", TextStyles.Call) { Size = 72, Shrinks = true });
        var place = new Label("", TextStyles.Name) { Size = 20, Shrinks = true };
        var (first, second) = (new UiObject("first team"), new UiObject("second team"));
        var cells = new GameResultUICell[Lines];
        // The lines lie at 148, 90 and 32, and those of the second block at -26, -84 and -142, so
        // without teams the two blocks make one even table. For teams the whole second block is
        // moved down.
        for (var i = 0; i < Lines; i++)
            (i < TeamLines ? first : second).Add(GameResultUICell.Build(i, new(0, First - i * Step), out cells[i]));
        var captions = Captions(out var captionView, out var pointsA, out var pointsB);
        var feast = new UiObject("feast", Anchor.Fill)
        {
            new("rays", at: new(0, 250), size: new(1200)) { new Rays() },
            new("paper", Anchor.Fill) { new PaperRain() },
        };
        // Goes by way of instance, as the view itself is made only further down.
        var go = BattleKeys.Make(Tone.Yellow, "continue", "arrow", () => instance?.OnContinueButtonClick(), "Enter");
        go.Add(new VScale { from = new(0.4f), duration = 0.25f, animationCurve = Ease.Spring });
        var goOn = go.Add(new VController { StartsHidden = true });
        return new("online result", Anchor.Fill)
        {
            new UiGroup(),
            new VCanvasGroup { duration = 0.25f },
            new PVPResultViewController
            {
                StartsHidden = true, playerNameText = name, winFailedText = title, Place = place, teamAScoreTxt = pointsA, teamBScoreTxt = pointsB,
                bRoot = second, abTeamTextView = captionView, cells = cells, continueButton = goOn, Feast = feast,
            }.As(out var view),
            new Modal { Dismissed = view.TryGoOn, Submitted = view.TryGoOn },
            new("sheet", Anchor.Fill) { new Box(Looks.Sheet) { IsSolid = true } },
            feast,
            new("title", at: new(0, 308), size: new(900, 84)) { new VScale { from = new(2), duration = 0.3f, animationCurve = Ease.Spring }, title },
            new("name", at: new(0, 240), size: new(600, 28)) { name },
            new("place", at: new(0, 206), size: new(800, 28)) { place },
            captions, first, second,
            new("keys", Anchor.Bottom, at: new(0, 22), size: new(300, BattleKeys.Height)) { go },
        };
    }

    /// <summary>Fills in what has come of a battle.</summary>
    public void Init(GamePlayModeType gameMode, int teamAScore, int teamBScore, UnetSimplePVPReport[] resultArr)
    {
        // Put out first, because ShowOwn lights it only for a victory and is not called at all if
        // the player is not in the list.
        Feast.SetActive(false);
        // FindIndex gives -1 if no line bears the player's name; his name, title and reasons are
        // then left alone. The index also serves as his rank, so the lines have to come with the
        // best first.
        if (Array.FindIndex(resultArr, static line => line.nickname == BaseCampObject.localNickName) is >= 0 and var place)
            ShowOwn(gameMode, resultArr, place);
        if (gameMode is GamePlayModeType.TeamFight or GamePlayModeType.Occupied)
            TeamModeResult(gameMode, teamAScore, teamBScore, resultArr);
        else
            NoTeamModeResult(resultArr);
    }

    public override void PresentView(bool present)
    {
        base.PresentView(present);
        if (present)
        {
            // With nothing to be won, the key leads out of the game and not to the bonus view, so
            // it has to say so.
            if (GameBonusViewController.instance is { HasPrizes: false })
                GameBonusViewController.NameWayOut(continueButton.Object.Get<Button>());
            // Counts real time, so a slowed or halted game clock does not make him wait longer.
            AfterReal(ReadingTime, () => continueButton.Play(true));
            return;
        }
        // With fewer than six players some cells have never been started, and those are passed
        // over.
        foreach (var cell in cells)
            if (cell.IsActive)
                cell.Close();
        // The captions were presented for teams only, so only then is there something to take
        // back.
        if (isTeamMode)
            abTeamTextView.PresentView(false);
        continueButton.Play(false);
    }

    /// <summary>Where nothing can be earned, it is home at once.</summary>
    public void OnContinueButtonClick()
    {
        // Without prizes the bonus view would be empty, so it is left out. Otherwise that view
        // takes the place of this one.
        if (GameBonusViewController.instance is { HasPrizes: false })
            GameBonusViewController.QuitGame();
        else if (NetGameController.instance?.ViewControlCenter is { } views && GameBonusViewController.instance is { } bonus)
            views.ShowTargetView(bonus, closeCurrent: true);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        instance = this;
    }

    static UiObject Captions(out BaseView view, out Label pointsA, out Label pointsB)
    {
        // The captions have a view of their own, so that they can stay hidden in a battle without
        // teams while the rest is shown.
        view = new() { StartsHidden = true };
        // Each caption lies 50 above the first line of its team: 198 over 148, and -50 over -100.
        // The second takes TeamGap off by itself, as it is not a part of the block that is moved.
        return new("teams")
        {
            new UiGroup(),
            new VCanvasGroup { duration = 0.25f },
            view,
            Caption("first", First + Step - 8, out pointsA),
            Caption("second", First - TeamLines * Step - TeamGap + Step - 8, out pointsB),
        };
    }

    /// <summary>
    /// Name finds the parts of a caption by "team" and "note", and the caption itself as the parent
    /// of "points", so these names and this nesting have to stay.
    /// </summary>
    static UiObject Caption(string name, float y, out Label points) => new(name, at: new(0, y), size: new(GameResultUICell.Width, 40))
    {
        new Box(Tone.Blue.Chip, 14),
        new("team", Anchor.Left, at: new(20, 0), size: new(500, 28)) { new Label("", TextStyles.Caption) { Align = Anchor.Left, Shrinks = true } },
        new("note", Anchor.Right, at: new(-136, 0), size: new(480, 24)) { new Label("", TextStyles.Detail with { Color = Color.White }) { Align = Anchor.Right, Shrinks = true } },
        new("points", Anchor.Right, at: new(-24, 0), size: new(100, 36)) { new Label("", Points) { Size = 27, Align = Anchor.Right }.As(out points) },
    };

    /// <summary>Friends are blue to everybody, as their tanks are.</summary>
    /// <param name="note">Why it has not as many points as its players seem to have won.</param>
    static void Name(Label points, bool isFriend, string note)
    {
        // The label sits in "points", whose parent is the whole caption.
        var caption = (UiObject)points.Object.Parent!;
        caption.Get<Box>().Look = (isFriend ? Tone.Blue : Tone.Red).Chip;
        caption.Find("team")!.Get<Label>().Key = isFriend ? "team_first" : "team_second";
        caption.Find("note")!.Get<Label>().Text = note;
    }

    void ShowOwn(GamePlayModeType gameMode, UnetSimplePVPReport[] lines, int place)
    {
        var own = lines[place];
        playerNameText.Text = own.nickname ?? "";
        // Only the sign of the result counts: above 0 is a victory, below 0 a defeat, and 0 a
        // draw.
        winFailedText.Text = Localization.Get(own.result > 0 ? "Victory" : own.result < 0 ? "Defeated" : "Draw");
        // More than one reason may hold, and they then stand in one line; with none the text is
        // empty.
        Place.Text = string.Join(" · ", Reasons());
        Feast.SetActive(own.result > 0);
        AudioController.PlayWinOrFailed(own.result > 0);
        GameBonusViewController.instance?.Init(own);

        IEnumerable<string> Reasons()
        {
            var isBrawl = gameMode == GamePlayModeType.ChaosFight;
            // The first needs no explanation, nor does anybody when there are no more players than
            // can win. The index counts from 0, so index 2 among eight lines is told as 3 of 8.
            if (isBrawl && place > 0 && lines.Length > ChaosFightMode.Winners)
                yield return Localization.Get("brawl_place", place + 1, lines.Length);
            // One such line is enough, be it the player's or another's: 5 kills with a score of 4,
            // for example.
            if (isBrawl && Array.Exists(lines, static line => line.score < line.kill_count))
                yield return Localization.Get("accidents_cost");
            if (gameMode == GamePlayModeType.PVE && own.result < 0)
                yield return Localization.Get("mission_time_up", Math.Max(1, PVEMode.EnemiesLeft)); // the last may have been hit since
        }
    }

    void TeamModeResult(GamePlayModeType gameMode, int teamAScore, int teamBScore, UnetSimplePVPReport[] resultArr)
    {
        // Has to come before the cells are filled, as InitAndStart reads it to find their places
        // and delays.
        isTeamMode = true;
        (teamAScoreTxt.Text, teamBScoreTxt.Text) = (Numerals.Of(teamAScore), Numerals.Of(teamBScore));
        // Just one of the two is blue. Somebody who is in neither team sees the first as friends.
        Name(teamAScoreTxt, isFriend: BaseCampObject.localTeamID != 2, note: NoteOn(1, teamAScore));
        Name(teamBScoreTxt, isFriend: BaseCampObject.localTeamID == 2, note: NoteOn(2, teamBScore));
        abTeamTextView.PresentView(true);
        // Makes room for the second caption; NoTeamModeResult takes it back.
        bRoot.At = new(0, -TeamGap);
        // Each block has its own counter, from 0 and from 3. Lines of teams 1, 2, 1 go to cells 0,
        // 3 and 1. Whoever is not in team 1 counts to the second block, and a fourth player of a
        // team is left out.
        var (first, second) = (0, TeamLines);
        foreach (var line in resultArr)
            if (line.team_id == 1 ? first < TeamLines : second < Lines)
                cells[line.team_id == 1 ? first++ : second++].InitAndStart(line);

        // In a team fight a note appears only if the kills add up to more than the points, such as
        // 7 kills for 5 points. In the other mode there is always one: about the shared mat if a
        // single player's points are more than one above the team's, else the general one. With 10
        // points for the team, a player needs more than 11.
        string NoteOn(int team, int points)
        {
            var lines = resultArr.Where(line => line.team_id == team).ToArray();
            return gameMode == GamePlayModeType.TeamFight ? lines.Sum(static line => line.kill_count) > points ? Localization.Get("robots_not_counted") : ""
                : Array.Exists(lines, line => OccupiedMode.PointsOf(line.score) > points + 1) ? Localization.Get("shared_mat_not_counted") : Localization.Get("mat_minute");
        }
    }

    void NoTeamModeResult(UnetSimplePVPReport[] resultArr)
    {
        isTeamMode = false;
        // Moves the second block back up, in case teams were shown before, so that the six lines
        // are evenly spaced.
        bRoot.At = default;
        for (var i = 0; i < Math.Min(resultArr.Length, Lines); i++)
            cells[i].InitAndStart(resultArr[i]);
    }

    /// <summary>
    /// For Enter and Escape, which work at any time; without this check they would skip the reading
    /// time.
    /// </summary>
    void TryGoOn()
    {
        if (continueButton.Object.IsActive)
            OnContinueButtonClick();
    }
}
