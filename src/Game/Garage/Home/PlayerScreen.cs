/*
 * Builds a screen of three columns, the player's own and those of the game and battle settings,
 * with the version beneath them. Player fills the first from small row builders: Value and
 * HalfValue for something to read, Half for a key, Pair for two halves in one row. A row that
 * tells something makes a label and hands it to the component that goes with it, so no value is
 * read here. The row of Elsewhere is there only if Plugins offers a platform, and ValueHeight then
 * falls from 50 to 42.
 */
using Game.Account;
using Game.Account.Buttons;
using Game.Account.Names;
using Game.Account.Platforms;
using Game.Garage.Settings;
using Game.Net;
using Game.Presentation.Views;
using Game.Showcase.Labels;
using Game.Social.Codes;
using Game.Social.Labels;
using Game.Social.Servers;
using static Game.Garage.Settings.SettingRows;

namespace Game.Garage.Home;

/// <summary>Who the player is, and how he likes his game: names, sounds, pictures and languages, and the ways out.</summary>
[HomeScreen]
sealed class PlayerScreen() : ScreenView("player_and_settings")
{
    const float Gap = 18;

    /// <summary>Of a row that tells something. Another platform needs a row, too.</summary>
    static float ValueHeight => Plugins.Offered.Any() ? 42 : 50;

    /// <summary>
    /// The version label has to stand before VersionAndChannelLabel, which gets it through the
    /// variable that As fills.
    /// </summary>
    public override UiObject[] Build() =>
    [
        new("columns", at: new(0, -26), size: new(3 * Width + 2 * Gap, Height)) { new Row { Gap = Gap, Across = 0 }, Player(), GameSettings.Build(), BattleSettings.Build() },
        new("version", Anchor.Bottom, at: new(0, 10), size: new(400, 22)) { new Label("", TextStyles.Detail).As(out var version), new VersionAndChannelLabel { versionText = version } },
    ];

    static UiObject Player()
    {
        // Field and controller are made ahead of the tree because it needs them in several places:
        // the controller holds the field, the key calls the controller, and both must also be
        // placed in the row. Making a second one inside the tree would part the key from the text
        // that the player types.
        var name = new TextField { MaxLength = TableReader.DefaultConfig.nickname_max_length };
        var rename = new RenameController { inputField = name };
        return Column("player", "you",
        [
            new("name", size: new(Inner, 56))
            {
                // The field leaves 164 to its right: 152 for the key and 12 between the two.
                new("field", Anchor.Left, size: new(Inner - 164, 52)) { name },
                new("rename", Anchor.Right, size: new(152, 52)) { new Button(Tone.Blue) { Icon = "pencil", Key = "rename", Clicked = rename.Rename } },
                rename,
            },
            Value("rename_cards", static text => new RenameCountText { text = text }),
            Pair(HalfValue("player_level", static text => new PlayerExprienceText { text = text }), HalfValue(S.honor, static text => new PlayerHororText { text = text })),
            Value("player_number", static text => new PlayerPublicID { text = text }),
            Power(),
            Pair(Half("gift", "enter_code", HomeScreens.Open<CodeScreen>), Half("network_cable", "game_server", HomeScreens.Open<ServerScreen>)),
            .. Plugins.Offered.Any() ? new[] { Elsewhere() } : [],
            Pair(Half("person", "logout", LogOutOrRegisterButton.AskToLogOut), Half("close", "quit_game", BaseAppController.AskToQuit)),
        ]);
    }

    /// <summary>Through which other platform he gets into his account, and the keys to choose one.</summary>
    static UiObject Elsewhere()
    {
        const float Key = 84, News = 52, Gap = 8;
        var tag = Color.Hex(0xF3E3C3); // the words on it are dark red
        SocialType[] platforms = [.. Plugins.Offered];
        // Each key counts with one gap, so two platforms take 2 * (84 + 8) = 184. The news key
        // takes another 52 + 8 = 60 if it is offered, and the words get what is left of Inner.
        // Each further platform therefore costs the words 92.
        var (room, aside) = (platforms.Length * (Key + Gap), TapTapMomentButton.IsOffered ? News + Gap : 0);
        var words = Inner - room - aside;
        return new("elsewhere", size: new(Inner, 48))
        {
            new("to choose", out var choice, Anchor.Left, size: new(Inner - aside, 48))
            {
                // The tag lies inside the part that BindSocialUI gets as bindButtonsRoot, but the
                // label with the state lies outside it. Whatever is done to that part as a whole
                // touches the tag and the keys and leaves the label alone.
                new("tag", Anchor.Left, size: new(words, 36)) { new Box { Color = tag, Radius = 10 } },
                new("keys", Anchor.Right, size: new(room - Gap, 48))
                {
                    new Row { Gap = Gap },
                    from platform in platforms
                    select new UiObject($"{platform}", size: new(Key, 48))
                    {
                        new SocialLoginButton(platform) { bind = true, Tone = Tone.Slate, Style = TextStyles.Caption },
                    },
                },
            },
            new("state", Anchor.Left, at: new(10, 0), size: new(words - 20, 30)) { new Label("", TextStyles.Name) { Align = Anchor.Left, Shrinks = true }.As(out var state) },
            new BindSocialUI { socialTypeText = state, bindButtonsRoot = choice },
            new("news", Anchor.Right, size: new(News, 48))
            {
                new("dot", out var dot, Anchor.TopRight, at: new(6, 6), size: new(26)) { new Dot() },
                new TapTapMomentButton { Tone = Tone.Slate, Icon = "megaphone", redDot = dot },
            },
        };
    }

    /// <summary>
    /// The height comes from the first half alone, so both should be equally high. Each is (Inner -
    /// 10) / 2 wide, which with the gap of 10 fills the row.
    /// </summary>
    static UiObject Pair(UiObject one, UiObject other) => new("pair", size: new(Inner, one.Height)) { new Row { Gap = 10 }, one, other };

    /// <summary>
    /// The key serves twice, as the name of the object and as the text on its button.
    /// </summary>
    static UiObject Half(string icon, [TextKey] string key, Action clicked) =>
        new(key, size: new((Inner - 10) / 2, 48)) { new Button { Icon = icon, Key = key, Clicked = clicked } };

    /// <summary>
    /// Of the width, 120 go to the value and 36 to the margins: 16 on either side and 4 between the
    /// two texts. The name of the value gets the rest and shrinks if it is too long.
    /// </summary>
    static UiObject Value([TextKey] string key, Func<Label, BasePlayerInfoText> show) => Value(key, show, Inner, 120);

    /// <summary>
    /// Half a row leaves the value only 62, enough for a short number; a longer one shrinks.
    /// </summary>
    static UiObject HalfValue([TextKey] string key, Func<Label, BasePlayerInfoText> show) => Value(key, show, (Inner - 10) / 2, 62);

    /// <param name="room">For the value.</param>
    static UiObject Value([TextKey] string key, Func<Label, BasePlayerInfoText> show, float width, float room) => new(key, size: new(width, ValueHeight))
    {
        new Box(Looks.Well, 12),
        new("what", Anchor.Left, at: new(16, 0), size: new(width - room - 36, 28))
        {
            new Label { Key = key, Style = TextStyles.Detail, Size = 17, Align = Anchor.Left, Shrinks = true },
        },
        new("value", Anchor.Right, at: new(-16, 0), size: new(room, 28))
        {
            new Label("", TextStyles.Name) { Size = 20, Color = Palette.Gold, Align = Anchor.Right, Shrinks = true }.As(out var text),
            show(text),
        },
    };

    /// <summary>How strong all that he has is together.</summary>
    static UiObject Power() => new("power", size: new(Inner, ValueHeight))
    {
        new Box(Looks.Well, 12),
        new("what", Anchor.Left, at: new(16, 0), size: new(92, 28)) { new Label { Key = "power", Style = TextStyles.Detail, Size = 17, Align = Anchor.Left, Shrinks = true } },
        Score("tank", -132, out var tanks),
        Score("shell", -16, out var shells),
        new TankAndShellPowerText { tankScoreText = tanks, shellScoreText = shells },
    };

    /// <summary>
    /// Here x is the distance of the right edge from that of the row. The two scores of Power, 106
    /// wide at -132 and -16, thus reach from 238 to 132 and from 122 to 16, with 10 between them.
    /// </summary>
    static UiObject Score(string icon, float x, out Label score) => new(icon, Anchor.Right, at: new(x, 0), size: new(106, 32))
    {
        new("icon", Anchor.Left, size: new(32)) { new Icon(icon) },
        new("score", Anchor.Right, size: new(70, 28)) { new Label("", TextStyles.Name) { Size = 20, Color = Palette.Gold, Align = Anchor.Right, Shrinks = true }.As(out score) },
    };
}
