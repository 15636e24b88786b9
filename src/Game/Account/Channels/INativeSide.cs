namespace Game.Account.Channels;

/// <summary>
/// The part of a store, or of another platform, that works on the player's device beside the game. The game calls it by names, and it answers through
/// <see cref="PhoneStoreController.OnNativeCall"/>, some frames later.
/// </summary>
public interface INativeSide
{
    void Call(string fnName, params object[] args);

    /// <summary>Lets the player sign in at a platform that is no store. Gives his id there, or null if he did not.</summary>
    Task<string?> SignIn(SocialType platform);
}
