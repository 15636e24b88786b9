namespace Game.Account;

/// <summary>The store through which the game has come to the player.</summary>
public abstract class ChannelController : VComponent
{
    /// <summary>Null where the game comes from no store.</summary>
    [field: ThreadStatic] public static ChannelController? instance { get; private set; }

    /// <summary>Whether the store itself asks the player if he wants to leave.</summary>
    public virtual bool ControlAndroidEscape => false;

    /// <summary>The player wants to leave, and the store is to ask him.</summary>
    public abstract void OnAndroidEscape();

    protected override void OnCreate() => instance = this;
}
