/*
 * Shows the doll's house and, before it, the levels of a chapter as cards along a wavy way that
 * ends at the prize. The constructor builds the house and its camera place; Build then makes the
 * ChapterPages, hands it Chapter as the maker of a page, and lays a RoomKey over each room that
 * opens that room's chapter. A page takes the places of cards, prize and tracks from one function,
 * so they stay together when the way changes. What a card shows of the player's progress is set by
 * LevelButton and LevelCard whenever they are enabled.
 */
using Game.Garage.Home.House;
using Game.Presentation.Views;
using Game.Showcase;

namespace Game.Garage.Home;

/// <summary>A doll's house with a room for each chapter, and before it the levels of one, along the way to its prize, which is the next tank.</summary>
[HomeScreen(ShowsStand = true)]
sealed class LevelScreen : ScreenView
{
    /// <summary>How far apart the first level and the prize are, how far the way swings, and how far below the middle it lies.</summary>
    const float Length = 1030, Swing = 87, Below = 152;

    /// <summary>
    /// Stops are Length / count apart: five levels would stand 206 apart, which leaves 16 between
    /// cards of 190. Wider cards or more levels use that up, though neighbours also differ in
    /// height by twice Swing.
    /// </summary>
    static readonly Vector2 CardSize = new(190, 178), PrizeSize = new(168, 172);

    readonly SceneObject house;
    /// <summary>
    /// Null until Build has run, so the members that use it before then answer with null or do
    /// nothing.
    /// </summary>
    ChapterPages? pages;

    public LevelScreen() : base("adventure") => (camTransform, house) = DollsHouse.Build();

    public override UiObject? MainKey => pages?.NextLevel;

    /// <summary>
    /// The field is read when the player turns, not when this is asked for, so a handler fetched
    /// before Build works afterwards too.
    /// </summary>
    public override Action<int> Turned => way => pages?.Turn(way);

    public override IEnumerable<SceneObject> Places => [.. base.Places, house];

    public override UiObject[] Build()
    {
        // It has to exist before the keys of the rooms, since each of them takes its Open as what
        // a click does.
        pages = new() { Make = Chapter, House = house.Get<DollsHouse>(), Title = Heading };
        return [new("chapters", Anchor.Fill) { pages, pages.House.All.Select(room => RoomKey.Build(room, pages.Open)) }];
    }

    static UiObject Chapter(TankType chapter)
    {
        var count = Campaign.LevelsIn(chapter);
        // Whole stops are levels, from 0, and the stop at count is the prize; fractions lie on the
        // way between. The cosine puts even stops at 87 - 152 = -65 and odd ones at -87 - 152 =
        // -239. With four levels, stop 1 is at x = (0.25 - 0.5) * 1030 = -257.5.
        Vector2 PlaceOf(float stop) => new((stop / count - 0.5f) * Length, MathF.Cos(stop * MathF.PI) * Swing - Below);
        // The number of victories is asked for inside the sketch's drawing, so a new drawing shows
        // the progress of that moment, while the number of levels is fixed with the page.
        return new($"{chapter}", Anchor.Fill)
        {
            new("way", Anchor.Fill) { new Sketch((brush, area) => DrawWay(brush, PlaceOf, count, Campaign.WonIn(chapter))) },
            Enumerable.Range(0, count).Select(level => Level(chapter, level, PlaceOf(level))),
            Prize(chapter, PlaceOf(count)),
        };
    }

    /// <summary>
    /// LevelButton needs the Button on the same object, whose click it takes over. LevelCard
    /// follows LevelButton because it reads, on being enabled, the state that LevelButton finds on
    /// being enabled; a card that came first would colour itself by the state of before, which is
    /// Locked at the start.
    /// </summary>
    static UiObject Level(TankType chapter, int level, Vector2 at) => new($"{level}", at: at, size: CardSize)
    {
        new Button { Radius = 18, Height = 7 },
        Photo.Build(Campaign.SceneOf(chapter, level), new(0, -9), new(CardSize.X - 18, 106), out var picture),
        new("number", Anchor.TopLeft, at: new(-8, 10), size: new(64, 34))
        {
            new Box(Looks.Toast, 17),
            new Label("", TextStyles.Name) { Size = 17, Align = Anchor.Centre }.As(out var number),
        },
        new("name", Anchor.Bottom, at: new(0, 31), size: new(CardSize.X - 20, 28))
        {
            new Label { Key = Campaign.KeyOf(chapter, level), Style = TextStyles.Caption, Size = 20, Shrinks = true },
        },
        new("rewards", Anchor.Bottom, at: new(0, 7), size: new(CardSize.X - 20, 24))
        {
            new Row { Align = 0.5f, Gap = 4 },
            Reward("coin", Written("Level_FirstPass_Coin"), out var coins),
            Reward("cube", Written("Level_Cube"), out var hidden),
        },
        new("lock", out var locked, at: new(0, 28), size: new(60, 60)) { new Icon("lock") },
        new("won", out var won, Anchor.TopRight, at: new(10, 12), size: new(48, 48))
        {
            new Box(Tone.Green.Chip, 24),
            new("tick", size: new(32, 32)) { new Icon("check") },
        },
        new("cube", out var cube, Anchor.TopRight, at: new(-38, 12), size: new(50, 50)) { new Icon("cube") },
        new("next", out var next, Anchor.Top, at: new(0, 30), size: new(44, 44)) { new Icon("down"), new Hopping() },
        new LevelButton
        {
            tankType = chapter,
            levelIndex = level,
            indexText = number,
            bg = picture,
            lockIcon = locked,
            levelPassedIcon = won,
            gotCubeIcon = cube,
            nextMark = next,
        },
        new LevelCard { Coins = coins, Cube = hidden },
    };

    /// <param name="key">Where the designers have written how much it is.</param>
    static string Written(string key) => TableReader.TryGetIntKV(key, out var number) ? $"+{number}" : "";

    static UiObject Reward(string icon, string count, out UiObject reward)
    {
        // Width allowed for each character, as the text itself is not measured: "+50" makes 27 + 3
        // * 12.5 = 64.5, of which 27 are the icon and its gap.
        const float Digit = 12.5f;
        return new(icon, out reward, size: new(27 + count.Length * Digit, 24))
        {
            new("icon", Anchor.Left, size: new(24, 24)) { new Icon(icon) },
            new("count", Anchor.Left, at: new(27, 0), size: new(count.Length * Digit, 24)) { new Label(count, TextStyles.Caption) { Size = 16, Align = Anchor.Left } },
        };
    }

    /// <summary>Whoever wins the last level gets the next tank, or his coins back if he has bought it before.</summary>
    static UiObject Prize(TankType chapter, Vector2 at)
    {
        var tank = Campaign.PrizeOf(chapter);
        // Name and coins have the same place and size, and PrizeCard is given both along with the
        // tank.
        return new("prize", at: at, size: PrizeSize)
        {
            new Box(Looks.Toast, 40),
            new("picture", at: new(0, 16), size: new(160, 120)) { new PictureView { Picture = Photographer.Of(tank) } },
            new("name", out var name, Anchor.Bottom, at: new(0, 14), size: new(150, 30)) { new Label { Key = $"{tank}", Style = TextStyles.Caption, Shrinks = true } },
            new("coins", out var coins, Anchor.Bottom, at: new(0, 14), size: new(150, 30))
            {
                new Row { Align = 0.5f },
                Reward("coin", $"+{Campaign.PriceBack(tank)}", out _),
            },
            new("trophy", Anchor.Top, at: new(0, 34), size: new(64, 64)) { new Icon("trophy") },
            new PrizeCard { Tank = tank, Name = name, Coins = coins },
        };
    }

    /// <summary>Tracks of a tank, as far as the player has come, and a faint line from there.</summary>
    static void DrawWay(Brush brush, Func<float, Vector2> placeOf, int count, int won)
    {
        // Marks from one stop to the next. The last one is drawn a step before the prize.
        const int Steps = 26;
        const float Gauge = 11;
        for (var i = 0; i < count * Steps; i++)
        {
            // The cast keeps the division from dropping the fraction, without which all marks of a
            // stretch would fall on its first stop.
            var (from, to) = (placeOf((float)i / Steps), placeOf((i + 1f) / Steps));
            // At right angles to the way, and of length 1, so that the tracks stay equally far
            // apart where the curve is steep and its steps are longer.
            var across = Vector2.Normalize(new(to.Y - from.Y, from.X - to.X));
            // With two levels won, the first 52 marks are gold and end at the third card, the next
            // to play. The rest are the same marks, only fainter.
            var color = i < won * Steps ? Palette.Gold : Palette.Soft.Fade(0.35f);
            foreach (var side in new[] { -1, 1 })
                brush.Line(from + across * side * (Gauge - 4), from + across * side * (Gauge + 4), 3.5f, color);
        }
    }
}
