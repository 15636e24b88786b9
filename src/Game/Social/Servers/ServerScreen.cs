/*
 * Builds the screen on which the player moves between his home and a friend's server. Submitting
 * the field and pressing the join key both lead to one Knocker, which tries the server before it
 * goes there; the way home needs no such check. Build picks the rows by FriendServer.Current and
 * Invite as they are when it runs, while OnEnable writes the words for the place anew.
 */
using Game.Account;
using Game.Presentation.Views;

namespace Game.Social.Servers;

/// <summary>Where the player goes to a friend's game server, by the line that he has got from him, and back home.</summary>
[HomeScreen]
sealed class ServerScreen() : ScreenView("game_server")
{
    /// <summary>
    /// Inner is what the column's margin of 36 on either side leaves for a row: 728. Change the two
    /// together.
    /// </summary>
    const float Width = 800, Inner = Width - 72;

    readonly TextField line = new() { MaxLength = 400, Size = 19, PlaceholderKey = "server_paste" };
    readonly Label place = new("", TextStyles.Name) { Size = 24, Align = Anchor.Left, Shrinks = true };
    /// <summary>
    /// Null until Build sets it through the out argument, and so is MainKey.
    /// </summary>
    UiObject? key;

    public override UiObject? MainKey => key;

    public override UiObject[] Build()
    {
        // It also has to go into the tree below, since its OnDestroy hangs up a connection that is
        // still being tried.
        var knocker = new Knocker { Line = line };
        line.Submitted = knocker.Knock;
        return
        [
            new("server", at: new(0, -34), size: new(Width, 0))
            {
                // The height is given as 0 because the column hugs its rows, whose number varies.
                new Panel(Looks.Dialog, 24),
                new Column { Hugs = true, Margin = 36, Gap = 14 },
                FriendServer.Current != null ? [Place("friends"), Way()] : [Place("home")],
                new("entry", size: new(Inner, 72))
                {
                    new("field", Anchor.Left, size: new(Inner - 216, 68)) { line },
                    new("join", out key, Anchor.Right, size: new(200, 68)) { new Button(Tone.Yellow) { Icon = "friends", Key = "server_join", Clicked = knocker.Knock } },
                    knocker,
                },
                Hint("star", "server_progress"),
                FriendServer.Current == null && FriendServer.Invite != null ? [Invitation()] : [],
            },
        ];
    }

    /// <summary>Whoever comes here has a line to paste.</summary>
    public override void PresentView(bool present)
    {
        base.PresentView(present);
        if (present)
            Focus.Set(line.Rect);
    }

    /// <summary>The player may come from choosing another language.</summary>
    protected override void OnEnable() => place.Text = FriendServer.Current is { } server ? Localization.Get("server_of", server.Host) : Localization.Get("server_home");

    /// <summary>Where he plays now.</summary>
    UiObject Place(string icon) => new("place", size: new(Inner, 46))
    {
        new("icon", Anchor.Left, size: new(42)) { new Icon(icon) },
        new("words", Anchor.Left, at: new(56, 0), size: new(Inner - 56, 36)) { place },
    };

    /// <summary>
    /// Null in place of an invitation means home. Build adds this row only while Current is set.
    /// </summary>
    static UiObject Way() => new("home", size: new(Inner, 64)) { new Button(Tone.Green) { Icon = "home", Key = "play_at_home", Clicked = static () => FriendServer.GoTo(null) } };

    static UiObject Invitation()
    {
        // Must be in the tree with its button: the click only starts the task, and the update
        // picks up the result.
        var doorkeeper = new Doorkeeper();
        return new("invite", size: new(Inner, 64)) { doorkeeper, new Button(Tone.Blue) { Icon = "megaphone", Key = "server_invite", Clicked = doorkeeper.Invite } };
    }

    /// <summary>
    /// The text key serves as the object's name too.
    /// </summary>
    static UiObject Hint(string icon, [TextKey] string words) => new(words, size: new(Inner, 76))
    {
        new Box(Looks.Well, 14),
        new("icon", Anchor.Left, at: new(14, 0), size: new(42, 42)) { new Icon(icon) },
        new("words", Anchor.Left, at: new(72, 0), size: new(Inner - 88, 66))
        {
            new Label { Key = words, Style = TextStyles.Name, Color = Palette.Soft, Align = Anchor.Left, Wraps = true, Shrinks = true },
        },
    };
}
