/*
 * Builds and fills one line of the results table. Build lays the parts out and returns the line
 * hidden; InitAndStart later puts a report in, decides which marks and keys are to be seen, and
 * starts the tweens, which Close plays back. The handlers of the two keys work on the report that
 * was put in last. The delay of a line hangs on PVPResultViewController.isTeamMode, so that has to
 * be set before InitAndStart is called.
 */
using Game.Account.Friends;
using Game.Battle.Reports;
using Game.Combat;
using Game.Showcase;

namespace Game.Battle.Results;

/// <summary>A player's line in the table of results. The lines slide in one after the other.</summary>
public sealed class GameResultUICell : VController
{
    public const float Width = 860, Height = 52;

    /// <summary>From how far to the right it comes, in units.</summary>
    const float Way = 500;

    /// <summary>
    /// Seen on every other line only, while Shade lies on all of them, which makes the stripes of
    /// the table.
    /// </summary>
    static readonly BoxLook Ground = new() { Top = Color.Hex(0x26346F, 0.92f), BorderWidth = 1.5f, Border = Color.Hex(0x7C90D8, 0.38f) };
    static readonly BoxLook Shade = new() { Top = Color.Hex(0x0C1230, 0.72f) };
    static readonly BoxLook Own = new() { Top = Color.Hex(0x2F63C8, 0.9f), BorderWidth = 2.5f, Border = Palette.Gold };

    /// <summary>
    /// The tweens below the line, whose delays are set anew at each showing. Empty means that they
    /// have not been looked for yet.
    /// </summary>
    VBase[] vbases = [];

    /// <summary>The place in the table, from 0.</summary>
    public required int cellIndex { get; init; }

    public required Image bg { get; init; }

    /// <summary>Marks the player's own line.</summary>
    public required Image selfLine { get; init; }

    public required Label nickName { get; init; }
    public required Label tankType { get; init; }
    public required Label kdText { get; init; }
    public required Label score { get; init; }

    /// <summary>The best of all.</summary>
    public required UiObject mvpSymbol { get; init; }

    /// <summary>Asks somebody to be the player's friend.</summary>
    public required UiObject addFriendButton { get; init; }

    /// <summary>Lets the player tell of somebody who does not play fair.</summary>
    public required UiObject Report { get; init; }

    public required PictureView Portrait { get; init; }
    public required VUIPosition vuiPosition { get; init; }

    /// <summary>Seconds between two lines.</summary>
    public float delayInterval { get; init; } = 0.2f;

    /// <summary>
    /// Set by InitAndStart. The keys take name and id from it, so they mean nothing before that.
    /// </summary>
    public UnetSimplePVPReport report { get; private set; }

    public bool isLocalPlayer { get; private set; }

    public static UiObject Build(int index, Vector2 at, out GameResultUICell cell)
    {
        // The slide gets only its end here; InitAndStart works out the start from it.
        var (ground, own, slide, portrait) = (new Box(Ground, 16), new Box(Own, 16), new VUIPosition { to = at, duration = 0.3f, animationCurve = Ease.Out },
            new PictureView());
        var mvp = new UiObject("mvp", Anchor.Left, at: new(8, 0), size: new(44)) { new Icon("crown") };
        var (name, tank, kills, points) = (Text(TextStyles.Caption, 22, Anchor.Left), Text(TextStyles.Detail, 17, Anchor.Left),
            Text(TextStyles.Name, 19, Anchor.Centre), Text(TextStyles.Caption, 27, Anchor.Right));
        var (report, friend) = (Key("report", "whistle", 52, out var reportKey), Key("add friend", "friends", 104, out var friendKey));
        cell = new()
        {
            StartsHidden = true, cellIndex = index, bg = ground, selfLine = own, nickName = name, tankType = tank, kdText = kills, score = points,
            mvpSymbol = mvp, addFriendButton = friend, Report = report,
            Portrait = portrait, vuiPosition = slide,
        };
        (reportKey.Clicked, friendKey.Clicked) = (cell.OnReportButtonClick, cell.OnAddFriendButtonClick);
        return new("line", at: at, size: new(Width, Height))
        {
            new UiGroup(),
            new VCanvasGroup { duration = 0.2f },
            slide,
            cell,
            new("shade", Anchor.Fill) { new Box(Shade, 16) },
            new("ground", Anchor.Fill) { ground },
            new("own", Anchor.Fill) { own },
            mvp,
            new("tank", Anchor.Left, at: new(58, 0), size: new(68, 50)) { portrait },
            new("name", Anchor.Left, at: new(140, 0), size: new(270, 32)) { name },
            new("type", Anchor.Left, at: new(424, 0), size: new(150, 28)) { tank },
            new("kills", Anchor.Left, at: new(590, 0), size: new(130, 28)) { kills },
            new("score", Anchor.Right, at: new(-24, 0), size: new(90, 36)) { points },
            report, friend,
        };
    }

    /// <summary>Shows a line, and lets it slide in when those above it have come.</summary>
    public void InitAndStart(UnetSimplePVPReport line)
    {
        report = line;
        // With teams, cells 3 to 5 are the second block and count from 0 again, so that both
        // blocks slide in at the same time and begin with the same stripe. Cell 4 has place 1 with
        // teams and waits 0.2 seconds; without teams it has place 4 and waits 0.8.
        var isSecondBlock = PVPResultViewController.isTeamMode && cellIndex > 2;
        var place = isSecondBlock ? cellIndex - 3 : cellIndex;
        bg.Object.SetActive(place % 2 == 0);
        nickName.Text = line.ShownName;
        tankType.Text = Localization.Get($"{(TankType)line.tank_type}");
        kdText.Text = Localization.Get("kills_and_losses", line.kill_count, line.death_count);
        // The running game may write points in its own way. Where there is no game, or it has no
        // text for them, the plain number stands.
        score.Text = NetGameController.instance?.TextOf(line.score) ?? Numerals.Of(line.score);
        isLocalPlayer = line.nickname == BaseCampObject.localNickName;
        selfLine.Object.SetActive(isLocalPlayer);
        mvpSymbol.SetActive(line.mvp);
        // Ids of the computer's players are below 0, and nobody can befriend or report them. The
        // player himself and those who are his friends already get no keys either.
        var isStranger = line.id > 0 && !isLocalPlayer && !NetFriendsModule.HasFriend(line.id);
        Report.SetActive(isStranger);
        addFriendButton.SetActive(isStranger);
        // Only team ids above 0 count. Without that check, players who all have team 0 would be
        // taken for friends of each other.
        Portrait.Picture = PictureOf((TankType)line.tank_type, isFriend: isLocalPlayer || line.team_id > 0 && line.team_id == BaseCampObject.localTeamID);
        // Starts 500 units to the right of where the line will rest, at the same height.
        vuiPosition.from = vuiPosition.to + new Vector2(Way, 0);
        Object.SetActive(true);
        // Looked for once; a line that is filled again uses the same tweens.
        if (vbases.Length == 0)
            vbases = [.. Object.FindAllBelow<VBase>()];
        foreach (var tween in vbases)
            tween.delay = delayInterval * place;
        SetPercent(0);
        Play(true);
    }

    public void Close() => Play(false);

    /// <summary>
    /// Nothing is sent before he has said yes. The key then goes, so that he does not ask twice,
    /// until InitAndStart decides on it again.
    /// </summary>
    public void OnAddFriendButtonClick() => AlertView.ShowQueryView(Localization.Get("request_add_friend", report.ShownName), AlertView.IfYes(() =>
    {
        NetFriendsModule.Singleton?.RequestAddFriend(report.id);
        addFriendButton.SetActive(false);
    }), isPlain: true);

    /// <summary>
    /// The key goes only when the view answers that the report is done; if he has given up, it
    /// stays for another try.
    /// </summary>
    public void OnReportButtonClick() =>
        GameReportViewController.instance?.PresentViewWithPlayerID(report.ShownName, report.id, isDone => Report.SetActive(!isDone));

    /// <summary>
    /// Gives null for a tank that has no template, before any picture is asked for, and the line
    /// then has no portrait.
    /// </summary>
    static Picture? PictureOf(TankType tank, bool isFriend) =>
        !Template.Has(ResourcePath.TankRoot + tank) ? null : isFriend ? Photographer.Of(tank) : Photographer.OfEnemy(tank);

    /// <summary>Beside the line, at its end.</summary>
    static UiObject Key(string name, string icon, float x, out Button key) => new(name, Anchor.Right, at: new(x, 0), size: new(44)) { new Button { Icon = icon }.As(out key) };

    static Label Text(TextStyle style, float size, Anchor align) => new("", style) { Size = size, Align = align, Shrinks = true };
}
