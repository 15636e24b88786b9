namespace Game.Account.Channels;

/// <summary>For builds that no store has a say in: one press, and the player is in.</summary>
public sealed class DesktopChannelController : ChannelController
{
    public override bool AllowFastLogin => true;
    public override bool allowGetUDID => true;
    public override bool NeedAntiCheck => false;
    public override bool isHardCoreChannel => false;
}
