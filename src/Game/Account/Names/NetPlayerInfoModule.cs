/*
 * Sends the player's wish for another name to the game server and tells him the outcome. Init has
 * to run before an answer can be shown: it registers the handler through which the answer arrives,
 * separately from the request, and sets Singleton for its own thread alone.
 */
using Game.Net;

namespace Game.Account.Names;

/// <summary>Asks the game server for what a player can change of himself.</summary>
public sealed class NetPlayerInfoModule : ClientMsgHandler
{
    [field: ThreadStatic] public static NetPlayerInfoModule? Singleton { get; private set; }

    public override void Init()
    {
        Singleton = this;
        RegisterHandler<RenameErrcode, string>(Msg.PLAYER_CHANGE_NICKNAME, OnReceivePlayerChangeNickName);
    }

    public void RequestChangeNickName(string nickName) => Send(Msg.PLAYER_CHANGE_NICKNAME, nickName);

    /// <param name="avoidCheck">The word that nobody may have in his name.</param>
    static void OnReceivePlayerChangeNickName(RenameErrcode code, string avoidCheck)
    {
        // A code not listed here gives an empty text, and then no alert opens. Only IllegalWord
        // makes use of avoidCheck.
        var text = code switch
        {
            RenameErrcode.Success => Localization.Get(AltKey.Alt_Succeeded),
            RenameErrcode.UnKnown or RenameErrcode.NoRenameCard => Localization.Get(AltKey.Alt_Failed),
            RenameErrcode.TooLong => Localization.Get(AltKey.Alt_NickNameTooLong),
            RenameErrcode.IllegalWord => Localization.Get(AltKey.Alt_NickNameSensitive, avoidCheck),
            RenameErrcode.NotSafeStr => Localization.Get(AltKey.Alt_NickNameLetterError),
            _ => "",
        };
        if (text.Length > 0)
            AlertView.ShowAlertView(text, null);
    }
}
