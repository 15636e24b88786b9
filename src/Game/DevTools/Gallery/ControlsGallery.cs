/*
 * Fills one canvas with sample panels that use the controls of the interface. Build calls one
 * method for each panel, and small helpers make the parts that repeat, such as a line of settings
 * or a purse entry. Nearly everything is fixed text; what acts here is the battle button, which
 * opens the promotion dialog, and the ranking, which fills its rows as they are needed. Sizes in
 * neighbouring panels depend on each other, so widening one may call for moving the next.
 */
namespace Game.DevTools.Gallery;

/// <summary>Every control of the interface, and text in all its languages, on one screen.</summary>
[Resource("Gallery/Controls")]
public sealed class ControlsGallery : Template
{
    /// <summary>
    /// Used twice: the languages fill the dropdown in the settings, and each entry makes a card in
    /// the middle panel. A new entry appears in both.
    /// </summary>
    static readonly (string Language, string Icon, Tone Tone, string Text)[] Greetings =
    [
        ("English", "tank", Tone.Blue, "Wind up your tank: the next battle begins in <color=yellow>five minutes</color>."),
        ("简体中文", "gift", Tone.Red, "给你的坦克上好发条，下一场战斗将在<color=yellow>五分钟</color>后开始。"),
        ("繁體中文", "medal", Tone.Green, "給你的坦克上好發條，下一場戰鬥將在<color=yellow>五分鐘</color>後開始。"),
        ("日本語", "trophy", Tone.Slate, "戦車のゼンマイを巻こう。次のバトルは<color=yellow>五分後</color>に始まります。"),
        ("한국어", "shield", Tone.Blue, "전차의 태엽을 감으세요. 다음 전투는 <color=yellow>5분 뒤</color>에 시작합니다."),
        ("Tiếng Việt", "star", Tone.Red, "Hãy lên dây cót cho xe tăng: trận tiếp theo bắt đầu sau <color=yellow>năm phút</color>."),
    ];

    /// <summary>
    /// Various scripts and one very long name, to try the fonts and the shrinking of the ranking's
    /// labels.
    /// </summary>
    static readonly string[] Names = ["Nova", "小虎队长", "Otto_88", "민준", "さくら", "Đại úy Rhea", "Brick", "Ваня", "鐵甲小寶", "Captain Philippa Featherstonehaugh"];

    /// <summary>
    /// Navigation must come before Promotion, as it sets the button that Promotion is given.
    /// </summary>
    protected override SceneObject Build(string name) => new(name)
    {
        new UiObject("canvas")
        {
            new Canvas(),
            new("ground", Anchor.Fill) { new Backdrop() },
            Player(),
            Purse(),
            Settings(),
            Languages(),
            Ranking(),
            Navigation(out var battle),
            Promotion(battle),
        },
    };

    static UiObject Promotion(Button opener)
    {
        // The click handlers inside use sheet, which the constructor sets, because dialog has no
        // value until the whole expression is done. The dialog starts inactive and is hidden, not
        // destroyed, so it can be opened again.
        var dialog = new UiObject("promotion", out var sheet, Anchor.Fill, active: false)
        {
            new Panel(Looks.Sheet, 0),
            new("window", size: new(540, 340))
            {
                new Panel(Looks.Dialog, 26),
                new("head", Anchor.Top, at: new(0, 30), size: new(340, 64))
                {
                    new Box(Tone.Blue.KeyFace, 18),
                    new("title") { new Label("Promotion!", TextStyles.Title) },
                },
                new("close", Anchor.TopRight, at: new(14, 14), size: new(46, 44))
                {
                    new Button(Tone.Red) { Icon = "close", Clicked = () => sheet.SetActive(false) },
                },
                new("text", Anchor.Top, at: new(0, -50), size: new(440, 56))
                {
                    new Label("You have reached <color=yellow>Captain II</color>. Your crew has earned a reward.") { Wraps = true, Align = Anchor.Centre },
                },
                new("rewards", at: new(0, -12), size: new(420, 114))
                {
                    new Row { Gap = 16, Align = 0.5f },
                    Reward("coin", "5 000"),
                    Reward("gem", "60"),
                    Reward("blast-shell", "×12"),
                },
                new("collect", Anchor.Bottom, at: new(0, 28), size: new(220, 58))
                {
                    new Button(Tone.Yellow) { Text = "Collect", Clicked = () => sheet.SetActive(false) },
                },
            },
        };
        // Assigned from outside, since the button was made in another panel. This replaces any
        // handler it had.
        opener.Clicked = () => dialog.SetActive(true);
        return dialog;
    }

    static UiObject Reward(string icon, string amount) => new(icon, size: new(122, 114))
    {
        new Box(Looks.Well, 16),
        new("icon", at: new(0, 13), size: new(72, 72)) { new Icon(icon) },
        new("amount", Anchor.Bottom, at: new(0, 8), size: new(110, 26)) { new Label(amount, TextStyles.Caption) { Color = Palette.Good } },
    };

    static UiObject Player() => new("player", Anchor.TopLeft, at: new(20, -16), size: new(330, 70))
    {
        new Panel(),
        new("face", Anchor.Left, at: new(8, 0), size: new(56, 56)) { new Box(Tone.Blue.Chip, 13), new("icon", size: new(46, 46)) { new Icon("shield") } },
        new("name", Anchor.TopLeft, at: new(78, -10), size: new(170, 24)) { new Label("Captain Rhea") },
        new("level", Anchor.BottomLeft, at: new(78, 13), size: new(170, 14)) { new ProgressBar { Value = 0.78f, Tone = Tone.Blue } },
        new("points", Anchor.Right, at: new(-14, -14), size: new(60, 20)) { new Label("2 340", TextStyles.Detail) },
        new("rank", Anchor.TopRight, at: new(-14, -10), size: new(40, 24)) { new Label("27") { Color = Palette.Gold } },
    };

    /// <summary>
    /// The entries take 3 × 158 + 2 × 52 + 4 × 14 = 634 of the 800, and Align = 1 keeps them at the
    /// right end.
    /// </summary>
    static UiObject Purse() => new("purse", Anchor.TopRight, at: new(-20, -22), size: new(800, 54))
    {
        new Row { Align = 1, Gap = 14 },
        Money("coin", "128 450"),
        Money("gem", "1 260"),
        Money("fuel", "84/100"),
        new("mail", size: new(52, 50)) { new Button { Icon = "mail" }, new("news", Anchor.TopRight, at: new(7, 7), size: new(23, 23)) { new Dot("3") } },
        new("settings", size: new(52, 50)) { new Button { Icon = "gear" } },
    };

    /// <summary>
    /// The widths add up exactly: the icon sticks out by 10 and ends at 38, the amount takes the
    /// next 82, and 38 remain for the plus button. A longer amount therefore has to shrink.
    /// </summary>
    static UiObject Money(string icon, string amount) => new(icon, size: new(158, 38))
    {
        new Box(Looks.Pill, 19),
        new("icon", Anchor.Left, at: new(-10, 0), size: new(48, 48)) { new Icon(icon) },
        new("amount", Anchor.Right, at: new(-38, 0), size: new(82, 28)) { new Label(amount, TextStyles.Name) { Align = Anchor.Right, Shrinks = true } },
        new("more", Anchor.Right, at: new(-5, 1), size: new(28, 26)) { new Button(Tone.Green) { Icon = "plus" } },
    };

    /// <summary>
    /// A negative size is measured against the parent: 258 less than its height. The lines need 290
    /// and their seven gaps 63, so with the 60 taken off inside, the canvas must be at least 671
    /// high.
    /// </summary>
    static UiObject Settings() => new("settings", Anchor.AlongLeft, at: new(20, 23), size: new(330, -258))
    {
        new Panel { Title = "Settings" },
        new("rows", Anchor.Fill, at: new(0, -20), size: new(-32, -60))
        {
            new Column { Gap = 9 },
            Line("Name", new TextField { Placeholder = "Your name", MaxLength = 16 }, 40),
            Line("Language", new Dropdown { Options = [.. Greetings.Select(greeting => greeting.Language)] }, 40),
            Line("Music", new Slider { Value = 0.7f }, 28),
            Line("Effects", new Slider { Value = 4, Max = 5, Step = 1, Tone = Tone.Green }, 28),
            Line("Vibration", new Toggle(true), 34, 68),
            Line("Show damage", new Toggle(false), 34, 68),
            Line("Fixed stick", new Toggle(true) { IsTick = true }, 34, 34),
            new("keys", size: new(298, 52))
            {
                new Row(),
                new("cancel", size: new(110, 46)) { new Button { Text = "Cancel" } },
                new("save", size: new(176, 46)) { new Button(Tone.Green) { Text = "Save", Icon = "check" } },
            },
        },
    };

    /// <summary>
    /// Text and control take 116 + 176 of the 298, which leaves 6 between them. Toggles pass a
    /// smaller width of their own.
    /// </summary>
    static UiObject Line(string text, Graphic control, float height, float width = 176) => new(text, size: new(298, height))
    {
        new("text", Anchor.Left, size: new(116, height)) { new Label(text, TextStyles.Name) { Size = 16, Shrinks = true } },
        new("control", Anchor.Right, size: new(width, height)) { control },
    };

    /// <summary>
    /// The 740 left out are the side panels with their margins (350 and 366) and a gap of 12 on
    /// each side. As the right one is wider, the middle moves by 8 to the left. Change these
    /// numbers along with the widths of Settings or Ranking.
    /// </summary>
    static UiObject Languages() => new("languages", Anchor.Fill, at: new(-8, 23), size: new(-740, -258))
    {
        new Panel { Title = "Crews of the world" },
        new("cards", Anchor.Fill, at: new(0, -20), size: new(-24, -64))
        {
            new Grid { Cell = new(252, 124) },
            Greetings.Select(greeting => new UiObject(greeting.Language)
            {
                new Box(Looks.Well, 14),
                new("chip", Anchor.TopLeft, at: new(10, -10), size: new(42, 42))
                {
                    new Box(greeting.Tone.Chip, 10),
                    new("icon", size: new(36, 36)) { new Icon(greeting.Icon) },
                },
                new("name", Anchor.TopLeft, at: new(62, -18), size: new(180, 26)) { new Label(greeting.Language, TextStyles.Caption) },
                new("text", Anchor.Bottom, at: new(0, 8), size: new(232, 60))
                {
                    new Label(greeting.Text, TextStyles.Detail) { Wraps = true, Shrinks = true, Align = Anchor.Left },
                },
            }),
        },
    };

    /// <summary>
    /// The list is given a way to make a row and a way to fill it, so 10000 entries don't need as
    /// many rows.
    /// </summary>
    static UiObject Ranking() => new("ranking", Anchor.AlongRight, at: new(-20, 23), size: new(346, -258))
    {
        new Panel { Title = "Ranking" },
        new("list", Anchor.Fill, at: new(0, -20), size: new(-20, -60))
        {
            new ScrollView(),
            new RecycledList { Row = MakeRank, Show = ShowRank, Count = 10000, Gap = 6 },
        },
    };

    /// <summary>
    /// Makes an empty row; ShowRank finds the parts by these names, so rename them in both. Medal
    /// and place lie on the same spot, and ShowRank leaves one of them empty.
    /// </summary>
    static UiObject MakeRank() => new("rank", size: new(322, 50))
    {
        new Box(Looks.Header, 12),
        new("medal", Anchor.Left, at: new(8, 0), size: new(38, 38)) { new Icon() },
        new("place", Anchor.Left, at: new(8, 0), size: new(38, 30)) { new Label { Align = Anchor.Centre, Shrinks = true } },
        new("name", Anchor.Left, at: new(56, 0), size: new(176, 30)) { new Label { IsPlain = true, Shrinks = true } },
        new("points", Anchor.Right, at: new(-12, 0), size: new(70, 30)) { new Label("", TextStyles.Detail) },
    };

    /// <summary>
    /// A row may have shown another entry before, so each part is set every time, even if only to
    /// nothing. Leaving out a case would let the old medal or colour stay.
    /// </summary>
    static void ShowRank(UiObject row, int index)
    {
        // Index 0 to 2 get an icon and no number; index 3 gets no icon and the number 4.
        row.Find("medal")!.Get<Icon>().Name = index switch { 0 => "crown", 1 => "trophy", 2 => "medal", _ => "" };
        row.Find("place")!.Get<Label>().Text = index > 2 ? $"{index + 1}" : "";
        // The ten names repeat: index 10 is the first one again.
        row.Find("name")!.Get<Label>().Text = Names[index % Names.Length];
        // Falls by 9 with each place and stays above zero to the end: the last, index 9999, has
        // 98000 - 89991 = 8009.
        row.Find("points")!.Get<Label>().Text = $"{98000 - index * 9}";
        // The sixth place stands out from the others.
        row.Get<Box>().Look = index == 5 ? Tone.Blue.Chip : Looks.Header;
    }

    /// <summary>
    /// Hands out the battle button so that Build can pass it on. Its two groups are 880 and 330
    /// wide inside a margin of 40, so they meet if the canvas is narrower than 1250.
    /// </summary>
    static UiObject Navigation(out Button battle) => new("navigation", Anchor.AlongBottom, at: new(0, 22), size: new(-40, 112))
    {
        new("places", Anchor.BottomLeft, size: new(880, 108))
        {
            // Six keys of 132 take 792 of the 880, which leaves 88 for the five gaps.
            new Row(),
            Place("tank", "Garage", Tone.Blue),
            Place("shop", "Shop", Tone.Slate, "!"),
            Place("shield", "Clan", Tone.Slate),
            Place("trophy", "Ranking", Tone.Slate),
            Place("list", "Missions", Tone.Slate, "2"),
            new("locked", size: new(132, 104)) { new Button { Icon = "map", Text = "Workshop", IsUsable = false } },
        },
        new("battle", Anchor.BottomRight, size: new(330, 112))
        {
            new Button(Tone.Yellow) { Icon = "target", Text = "BATTLE", Style = TextStyles.Call }.As(out battle),
        },
    };

    /// <summary>
    /// The dot is made even without news, but stays inactive while the text is empty.
    /// </summary>
    static UiObject Place(string icon, string text, Tone tone, string news = "") => new(text, size: new(132, 104))
    {
        new Button(tone) { Icon = icon, Text = text },
        new("news", Anchor.TopRight, at: new(6, 6), size: new(23, 23), active: news != "") { new Dot(news) },
    };
}
