/*
 * Shows one friend as a row and acts on the two keys in it. Build gives the pattern from which
 * lists make their rows; Init then fills a row with a friend and may do so again with another, so
 * it sets the number, state, name, light and tone together. The clicks use the number and state
 * kept by the last Init and pass the request to NetFriendsModule or NetMatchTeamModule.
 */
using Game.Account.Friends;
using Game.Battle;

namespace Game.Social.Friends;

/// <summary>A friend in a list: whether he is there, a key that asks him into the player's team, and one that ends the friendship.</summary>
public sealed class FriendCell : UiComponent
{
    const float Height = 64;

    /// <summary>By the <see cref="ClientState"/>.</summary>
    static readonly Color[] Lights = [Palette.Good, Palette.Gold, Color.Hex(0x5A6694), Color.Hex(0xE5482F)];

    /// <summary>The player has asked a friend into his team.</summary>
    [field: ThreadStatic] public static event Action? onInvited;

    public required Label friendName { get; init; }
    public required UILocalize stateLocalize { get; init; }
    public required Image Light { get; init; }
    public required Button Invite { get; init; }

    public int fid { get; private set; }
    public ClientState friendState { get; private set; }

    /// <summary>Lists repeat it for each friend.</summary>
    public static SceneObject Build(float width) => SceneObject.From(() =>
    {
        // Declared ahead because the click handlers capture the variable, not its value. The cell
        // itself can only be made after the labels and the key it requires, and it is there before
        // anybody can click.
        FriendCell cell = null!;
        // Name and state begin at 50 and end at width - 250. The invite key reaches from width -
        // 230 to width - 70, and the bin from width - 60 to width - 10.
        var row = new UiObject("friend", size: new(width, Height))
        {
            new Box(Looks.Well, 14),
            new("light", Anchor.Left, at: new(18, 0), size: new(16)) { new Box(Looks.Knob, 8).As(out var light) },
            new("name", Anchor.Left, at: new(50, 10), size: new(width - 300, 28))
            {
                new Label("", TextStyles.Name) { Size = 21, Align = Anchor.Left, Shrinks = true, IsPlain = true }.As(out var name),
            },
            new("state", Anchor.Left, at: new(50, -15), size: new(width - 300, 20)) { new Label("", TextStyles.Detail) { Align = Anchor.Left, Shrinks = true }, new UILocalize().As(out var state) },
            new("invite", Anchor.Right, at: new(-70, 1), size: new(160, 46)) { new Button(Tone.Blue) { Icon = "flag", Key = "friend_invite", Clicked = () => cell.InviteFriend() }.As(out var invite) },
            new("remove", Anchor.Right, at: new(-10, 1), size: new(50, 46)) { new Button { Icon = "bin", Clicked = () => cell.RemoveFriend() } },
        };
        cell = row.Add(new FriendCell { friendName = name, stateLocalize = state, Light = light, Invite = invite });
        return row;
    });

    /// <summary>
    /// The name of the state serves as the key for its translated text, so renaming a ClientState
    /// member also changes which text is looked up.
    /// </summary>
    public void Init(FriendEachDataClass friend)
    {
        (fid, friendState, friendName.Text, stateLocalize.Key) = (friend.fid, (ClientState)friend.clientState, friend.friendName, $"{(ClientState)friend.clientState}");
        // A number outside the table takes the nearest light instead of throwing: 7 gives the
        // fourth colour and -1 the first.
        Light.Color = Lights[Math.Clamp(friend.clientState, 0, Lights.Length - 1)];
        // Slate is only a look. The key can still be clicked, and InviteFriend then says why it
        // won't work.
        Invite.Tone = friendState == ClientState.OnLine ? Tone.Blue : Tone.Slate;
    }

    /// <summary>
    /// Nothing is sent before the player says yes, and the row is not taken away here:
    /// FriendsController redraws the list when the friends are synced.
    /// </summary>
    public void RemoveFriend() => AlertView.ShowQueryView(Localization.Get("confirm_remove_friend", friendName.Text), AlertView.IfYes(() => NetFriendsModule.Singleton?.RequestRemoveFriend(fid)));

    public void InviteFriend()
    {
        // Only OnLine goes through. InBattle has its own words, and all other states are reported
        // as offline.
        if (friendState != ClientState.OnLine)
        {
            AlertView.ShowAlertViewByLocalizeKey(friendState == ClientState.InBattle ? "friend_fights" : AltKey.Alt_FriendOffLine, null);
            return;
        }
        NetMatchTeamModule.Singleton?.InviteButtonRequestInvite(fid);
        // Told as soon as the request is made, not when the friend has answered.
        onInvited.Tell();
    }
}
