namespace Game.Account.Channels;

/// <summary>
/// The part of a store, or of another platform, that works on the player's device beside the game. The game calls it by names, and it answers through
/// <see cref="PhoneStoreController.OnNativeCall"/> or <see cref="Platforms.BasePluginController.OnNativeCall"/>, some frames later.
/// </summary>
public interface INativeSide
{
    void Call(string fnName, params object[] args);

    /// <summary>Lets the player sign in at a platform that is no store. Gives his id there, or null if he did not.</summary>
    Task<string?> SignIn(SocialType platform);

    /// <summary>Whether players can sign in there from this device.</summary>
    bool Has(SocialType platform);

    /// <summary>Whether somebody who has signed in before is still known there, and has not taken it back.</summary>
    Task<bool> Knows(SocialType platform, string person);
}
