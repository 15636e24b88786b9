using Game.Account.Buttons;

namespace Game.Account;

/// <summary>Says who plays as a guest. It is called as if the player's data had it.</summary>
public static class Guests
{
    extension(PlayerData player)
    {
        /// <summary>
        /// Whether he could log in with an account that he has elsewhere, and has not: some things are only for those whose account can't be lost with their
        /// device. Where there is no such way in, nobody is a guest.
        /// </summary>
        public bool IsGuest => LoginButtonManager.HasAlternative && player.playerData is { social_type: (int)SocialType.None };
    }
}
