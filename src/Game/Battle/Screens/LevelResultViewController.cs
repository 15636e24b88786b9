/*
 * Builds the screen that follows a won level and fills it with what was achieved. Build makes the
 * tree of objects and hands the controller the labels, spoils and star marks that it writes to
 * later. InitByCallBack then combines the given rewards with static state of the battle and the
 * player, so it has to run while that state still describes the level just won. It shows the stars
 * first, lets the numbers roll one after another, and ends with ShowSpoils, which can also be
 * called alone.
 */
using Game.Account;
using Game.Battle.Levels;
using Game.Combat;
using Game.Data.Scenes;
using Game.Framework.Sounds;
using Game.Net;
using Game.Presentation.Audio;
using Game.Presentation.Views;

namespace Game.Battle.Screens;

/// <summary>A level is won: a feast for the player, with what he has done there and what it brings him.</summary>
public sealed class LevelResultViewController : AdvanceView
{
    /// <summary>
    /// The score is the number of tanks times this: 7 tanks roll up to 70.
    /// </summary>
    const int PointsOfTank = 10;

    /// <summary>Of his hit points, for a star.</summary>
    const int GoodHealth = 50;

    /// <summary>Stands for nothing.</summary>
    const string Nothing = "-";

    /// <summary>
    /// The name, the rows and the shelf share this width, so their edges line up; the card around
    /// them is 48 wider.
    /// </summary>
    const float Width = 560, RowHeight = 38, ShelfHeight = 84;

    /// <summary>Seconds between two kinds of things that fall onto the shelf.</summary>
    const float SpoilStep = 0.3f;

    /// <summary>
    /// Kept per thread and set in OnCreate: a thread that has created no such view reads null.
    /// </summary>
    [field: ThreadStatic] public static LevelResultViewController? instance { get => field.Alive(); private set; }

    public required Label playerNameText { get; init; }
    public required Label passLevelText { get; init; }
    public required Label killTankCountText { get; init; }
    public required Label healthPercentText { get; init; }
    public required Label gotCubeText { get; init; }
    public required Label totalScoreText { get; init; }
    public Label coinBunus => Coins.Count;

    /// <summary>
    /// Not marked as required, unlike the labels above, so the compiler does not complain if an
    /// initializer forgets it; Build sets it.
    /// </summary>
    internal Spoil Coins { get; init; } = null!;

    /// <summary>What some victories bring besides coins.</summary>
    internal Spoil[] Extras { get; init; } = [];

    /// <summary>How many victories of this day have brought diamonds.</summary>
    internal Label Today { get; init; } = null!;

    /// <summary>One for the victory, one for good health to who has lost no tank on the way, and one for the hidden cube.</summary>
    internal StarRow Stars { get; init; } = null!;

    /// <summary>Beside what each of them is for.</summary>
    internal Icon[] StarMarks { get; init; } = [];

    internal CubeMissed Cube { get; init; } = null!;

    public static UiObject Build()
    {
        // The first three rows stand in the order of the stars: victory, health, cube.
        // InitByCallBack colours the marks by the same index, so moving a row here means changing
        // the order there, too.
        UiObject[] rows =
        [
            Row("LRV_Tanks", "tank", out var tanks, "LRV_ForVictory"), Row("LRV_Health", "heart", out var health, "LRV_ForHealth"), Row("LRV_Cube", "cube", out var cube, "LRV_ForCube"),
            Row("LRV_Score", "medal", out var score),
        ];
        var shelf = Shelf(out var coins, out var extras, out var today);
        var marks = new Icon[] { new("star"), new("star"), new("star") };
        // Runs over the marks, not the rows, so the score in the fourth row gets no star.
        for (var i = 0; i < marks.Length; i++)
            rows[i].Add(new UiObject("star", Anchor.Right, at: new(-12, 0), size: new(26)) { marks[i] });
        var (name, title) = (new Label("", TextStyles.Caption) { Size = 20, Shrinks = true }, new Label("", TextStyles.Call) { Size = 92, Shrinks = true });
        var stars = StarRow.Build(new(0, 176), out var row);
        var missed = CubeMissed.Build(new(474, -34));
        return new("result", Anchor.Fill)
        {
            new UiGroup(),
            new VCanvasGroup { duration = 0.25f },
            new Box(Looks.Sheet) { IsSolid = true },
            new LevelResultViewController
            {
                StartsHidden = true, playerNameText = name, passLevelText = title, killTankCountText = tanks, healthPercentText = health, gotCubeText = cube,
                totalScoreText = score, Coins = coins, Extras = extras, Today = today, Stars = row, StarMarks = marks, Cube = missed.Get<CubeMissed>(),
            },
            new("rays", at: new(0, 200), size: new(1300)) { new Rays() },
            new("paper", Anchor.Fill) { new PaperRain() },
            new("title", at: new(0, 296), size: new(1000, 110)) { new VScale { from = new(2.4f), duration = 0.3f, animationCurve = Ease.Spring }, title },
            stars,
            new("card", at: new(0, -51), size: new(Width + 48, 0))
            {
                new VScale { from = new(0.7f), delay = 0.15f, duration = 0.3f, animationCurve = Ease.Spring },
                new Panel(Looks.Dialog, 26),
                new Column { Hugs = true, Margin = 18, Gap = 4 },
                new("name", size: new(Width, 28)) { name },
                rows,
                shelf,
            },
            missed,
        };
    }

    /// <summary>
    /// Needs the objects that Build has wired up. All delays count from this call, since each
    /// number notes its starting time when it is told to roll.
    /// </summary>
    public void InitByCallBack(FinishLevelCallBack cb)
    {
        // Is null without player data; the line below then names the level alone, as it does for
        // an empty nickname.
        var player = PlayerData.Singleton.playerData?.nickname;
        var (chapter, number) = (TankBaseSceneController.GetStandAloneSceneTankType(), TankBaseSceneController.GetCurrentStandAloneSceneIndex());
        var level = Campaign.NameOf(chapter, number);
        playerNameText.Text = string.IsNullOrEmpty(player) ? level : $"{player}  ·  {level}";
        passLevelText.Text = Localization.Get("LRV_LevelPassed");
        var tanks = GameOverDetector.enemyTanksCount;
        // The pattern also keeps out a missing tank and a maxHp of zero, which would otherwise be
        // divided by; both give 0. The cast cuts off the fraction: 149 of 300 points is 49, just
        // short of the star.
        var health = BaseCampObject.localCampObject is BaseLifeObject { maxHp: > 0 } tank ? (int)(100f * tank.hp / tank.maxHp) : 0;
        var hasFallen = GameOverDetector.Instance is { HasPlayerFallen: true };
        // In the order of the rows. The victory star is certain here. The cube counts if it was
        // found now, was won before, or is reported in the rewards.
        bool[] earned = [true, health >= GoodHealth && !hasFallen, CubeBonus.gotCubeBonus || CubeBonus.WasWonBefore || cb.levelCubeBonus >= 1];
        Stars.Show(earned);
        Cube.Show(isMissed: !earned[2], Campaign.CubeOf(chapter, number));
        for (var i = 0; i < earned.Length; i++)
            StarMarks[i].Color = earned[i] ? Color.White : StarRow.Missing;
        // Has to follow the loop, which has just given this mark the colour of a missing star:
        // whoever has fallen never earns the second one.
        if (hasFallen)
            (StarMarks[1].Name, StarMarks[1].Color) = ("skull", Color.White); // that is why

        // The rows wait until the stars have had their time, then start a quarter of a second
        // apart: tanks at once, health at 0.25, score at 0.5, spoils at 0.75. The cube's text is
        // no number and stands there from the beginning.
        var time = StarRow.Duration;
        Roll(killTankCountText, tanks, time);
        Roll(healthPercentText, health, time + 0.25f, "%");
        Show(gotCubeText, earned[2] ? Localization.Get("LRV_GotCube") : null);
        Roll(totalScoreText, tanks * PointsOfTank, time + 0.5f);
        ShowSpoils(cb, time + 0.75f);
    }

    /// <param name="delay">Seconds until they begin to fall.</param>
    public void ShowSpoils(FinishLevelCallBack reward, float delay = 0)
    {
        // Coins keep their place on the shelf even when there are none, and show a dash; the
        // extras below vanish instead.
        if (reward.coinBonus >= 1)
            Coins.Show(reward.coinBonus, delay);
        else
            Coins.ShowNothing(Nothing);
        // Same order as Extras, which Shelf fills with diamonds, parts and points; the two are
        // matched by index alone.
        int[] counts = [reward.diamondBonus, reward.partBonus, reward.pointBonus];
        for (var i = 0; i < counts.Length; i++)
        {
            Extras[i].Object.SetActive(counts[i] > 0);
            // The delay grows only for kinds that are there, so a missing one leaves no pause.
            // With a delay of 1, no diamonds, 2 parts and 5 points, the parts begin at 1.3 and the
            // points at 1.6.
            if (counts[i] > 0)
                Extras[i].Show(counts[i], delay += SpoilStep);
        }
        var (won, all) = (PlayerData.Singleton.GetInt(S.today_diamond_times), VictoryPay.VictoriesADay);
        // With diamonds it tells the day's count. With coins only, it points to tomorrow once the
        // count has reached the daily number. In all other cases the line stays empty.
        Today.Text = reward.diamondBonus > 0 ? Localization.Get("LRV_Today", won, all) : reward.coinBonus > 0 && won >= all ? Localization.Get("LRV_Tomorrow") : "";
    }

    public override void PresentView(bool present)
    {
        base.PresentView(present);
        // The pattern also holds when there is no detector, so the fanfare plays then, too.
        if (present && GameOverDetector.Instance is not { HasEpilogue: true }) // a fanfare would spoil how that has ended
            AudioController.PlayWinOrFailed(true);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        instance = this;
    }

    static UiObject Shelf(out Spoil coins, out Spoil[] extras, out Label today)
    {
        // The four widths are 146, 104, 104 and 118; with three gaps of 8 they take 496 of the 560
        // there are.
        const float Room = 126;
        var row = new UiObject("row", Anchor.Top, at: new(0, -4), size: new(Width, 62))
        {
            new Row { Align = 0.5f, Gap = 8 },
            Spoil.Build("coin", Room + 20, InterfaceSounds.Coins, out coins),
            Spoil.Build("diamond", Room - 22, InterfaceSounds.Star, out var diamonds),
            Spoil.Build("part", Room - 22, InterfaceSounds.Tick, out var parts),
            Spoil.Build("point", Room - 8, InterfaceSounds.Star, out var points),
        };
        // ShowSpoils relies on this order.
        extras = [diamonds, parts, points];
        return new("spoils", size: new(Width, ShelfHeight))
        {
            new Box(Looks.Well, 13),
            row,
            new("today", Anchor.Bottom, at: new(0, 5), size: new(Width - 30, 20)) { new Label("", TextStyles.Detail) { Shrinks = true }.As(out today) },
        };
    }

    /// <param name="wish">What its star is for, if it has one.</param>
    static UiObject Row([TextKey] string key, string icon, out Label value, [TextKey] string? wish = null)
    {
        // A row with a wish is 11 higher, 49 instead of 38, and its title moves up by 10 to leave
        // room for the second line.
        var (height, at) = wish == null ? (RowHeight, 0) : (RowHeight + 11, 10);
        return new(key, size: new(Width, height))
        {
            new Box(Looks.Well, 13),
            new("icon", Anchor.Left, at: new(12, 0), size: new(32)) { new Icon(icon) },
            new("what", Anchor.Left, at: new(58, at), size: new(300, 26)) { Words(key, TextStyles.Name) },
            wish == null ? [] : [new UiObject("wish", Anchor.Left, at: new(58, -11), size: new(316, 20)) { Words(wish, TextStyles.Detail) }],
            new("value", Anchor.To(1, 0.5f) with { Pivot = new(0.5f) }, at: new(-116, 0), size: new(140, 36))
            {
                // Shares its object with the RollingNumber below, which finds its label there, as
                // Roll finds the RollingNumber through the label.
                new Label("", TextStyles.Caption) { Size = 26, Shrinks = true }.As(out value),
                new RollingNumber(),
            },
        };
    }

    static Label Words([TextKey] string key, TextStyle style) => new() { Key = key, Style = style, Align = Anchor.Left, Shrinks = true };

    /// <summary>
    /// Works only for labels from Row, whose object carries a RollingNumber. Until the delay is
    /// over the label reads 0 with its unit.
    /// </summary>
    static void Roll(Label label, int to, float delay, string unit = "")
    {
        label.Color = Palette.Gold;
        label.Object.Get<RollingNumber>().Roll(to, delay, unit);
    }

    /// <summary>
    /// Null means that there is nothing to show: a dash in the soft colour instead of gold.
    /// </summary>
    static void Show(Label label, string? text) => (label.Text, label.Color) = text == null ? (Nothing, Palette.Soft) : (text, Palette.Gold);
}
