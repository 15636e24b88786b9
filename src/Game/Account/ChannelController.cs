using Game.Account.Channels;

namespace Game.Account;

/// <summary>The store through which the game has come to the player, and what it asks of the game. There is one, for the whole run.</summary>
public abstract class ChannelController : VComponent
{
    /// <summary>Null where the game comes from no store.</summary>
    [field: ThreadStatic] public static ChannelController? instance { get; private set; }

    public static bool IsHardCoreChannel => instance.Alive()?.isHardCoreChannel ?? false;
    public static bool IsAllowFastLogin => instance.Alive()?.AllowFastLogin ?? true;
    public static bool AllowGetUDID => instance.Alive()?.allowGetUDID ?? true;

    /// <summary>Whether the player may go on with the account of this device, or has to log in at the store each time.</summary>
    public abstract bool AllowFastLogin { get; }

    /// <summary>Whether the game server may know this device again.</summary>
    public abstract bool allowGetUDID { get; }

    /// <summary>Whether the game has to look after the hours that minors play.</summary>
    public abstract bool NeedAntiCheck { get; }

    /// <summary>Whether the store wants nothing offered that is not its own.</summary>
    public abstract bool isHardCoreChannel { get; }

    /// <summary>Whether the store itself asks the player if he wants to leave.</summary>
    public virtual bool ControlAndroidEscape => false;

    /// <summary>0 unless the store knows better.</summary>
    public static int GetCurrentRegionCode() => instance.Alive()?.GetCurrentRegionCodeImpl() ?? 0;

    /// <summary>The player wants to leave, and the store is to ask him.</summary>
    public virtual void OnAndroidEscape() => CallJava.Call("U2J_ExitGame");

    protected virtual int GetCurrentRegionCodeImpl() => 0;

    protected override void OnCreate() => instance = this;
}
