/*
 * Lays out the window for friends: the player's own number, a field for somebody else's, and the
 * list. Build only makes the parts and connects them; a FriendsController added at the end fills
 * the rows, the count and the words for an empty list, and follows later changes. The add key and
 * the field's Submitted run the same request.
 */
using Game.Presentation.Views;
using Game.Social.Labels;
using Game.Social.Servers;

namespace Game.Social.Friends;

/// <summary>Where the player finds his friends, and new ones: he enters a friend's number, or tells him his own.</summary>
[HomeScreen(key: 1, IsSmall = true)]
sealed class FriendsScreen() : ScreenView("friends", "friends")
{
    /// <summary>
    /// Inner is 780 - 56 = 724: the field takes 504 and the add key 206, with 14 between them. The
    /// list is 566 - 136 - 22 = 408 high, and with rows of 64 and gaps of 8 it shows five whole
    /// friends and part of a sixth, which hints that it scrolls.
    /// </summary>
    const float Width = 780, Height = 566, Inner = Width - 56, Top = 136;

    /// <summary>
    /// Filled by Build, and null until then.
    /// </summary>
    UiObject? key;

    public override UiObject? MainKey => key;

    public override UiObject[] Build()
    {
        // The 16 units less match the rows object below, which is also 16 narrower than the list
        // and so leaves room for the scroll mark.
        var cell = FriendCell.Build(Inner - 16);
        var window = new UiObject("friends", at: new(0, -38), size: new(Width, Height))
        {
            new Panel(Looks.Dialog, 24),
            new("number", Anchor.TopLeft, at: new(34, -20), size: new(390, 26))
            {
                new Label("", TextStyles.Name) { Color = Palette.Soft, Align = Anchor.Left, Shrinks = true }.As(out var number),
                new PlayerPublicID { text = number, localizeKey = "player_number" },
            },
            new("server", Anchor.TopRight, at: new(-116, -10), size: new(230, 42)) { new Button { Icon = "network_cable", Key = "game_server", Clicked = HomeScreens.Open<ServerScreen> } },
            new("count", Anchor.TopRight, at: new(-34, -20), size: new(100, 26)) { new Label("", TextStyles.Name) { Color = Palette.Gold, Align = Anchor.Right }.As(out var count) },
            new("entry", Anchor.Top, at: new(0, -56), size: new(Inner, 66))
            {
                new("field", Anchor.Left, size: new(Inner - 220, 60)) { new TextField { IsNumber = true, MaxLength = 10, Size = 24, PlaceholderKey = "friend_number" }.As(out var field) },
                new("add", out key, Anchor.Right, size: new(206, 60)) { new Button(Tone.Yellow) { Icon = "plus", Key = "friend_add" }.As(out var add) },
            },
            new("list", Anchor.Top, at: new(0, -Top), size: new(Inner, Height - Top - 22))
            {
                new ScrollView().As(out var view),
                new("rows", Anchor.AlongTop, size: new(-16, 0)) { new Column { Hugs = true, Gap = 8 }, cell },
                new("mark", Anchor.AlongRight, size: new(5, 0)) { new ScrollMark { View = view } },
            },
            new("nobody", out var nobody, Anchor.Top, at: new(0, -Top - 40), size: new(Inner - 40, 260))
            {
                new("icon", Anchor.Top, size: new(130)) { new Icon("friends") },
                new("words", Anchor.Bottom, size: new(Inner - 40, 110))
                {
                    new Label { Key = "friends_none", Style = TextStyles.Name, Color = Palette.Soft, Align = Anchor.Top, Wraps = true, Shrinks = true },
                },
            },
        };
        // Added last, because it needs the field, the count, the words for nobody and the first
        // cell. That single cell is the pattern the controller repeats, so the list must start
        // with exactly this one. Being given a field also makes the controller ask again about
        // open requests whenever it is enabled.
        var friends = window.Add(new FriendsController { friendIDInputFiled = field, cellsList = [cell.Get<FriendCell>()], friendsCountText = count, Nobody = nobody });
        // Connected only now, since the controller did not exist when the key and the field were
        // made.
        add.Clicked = friends.OnRequestAddPlayerButtonClick;
        field.Submitted = friends.OnRequestAddPlayerButtonClick;
        return [window];
    }
}
