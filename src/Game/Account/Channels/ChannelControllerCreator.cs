namespace Game.Account.Channels;

/// <summary>Brings the controller of this build's store, once for all scenes.</summary>
public sealed class ChannelControllerCreator : VComponent
{
    protected override void OnCreate()
    {
        if (ChannelController.instance.Alive() == null)
            Scene.Keep(Template.Make($"System/ChannelController/ChannelController_{MarketChannel.CurrentChannel}"));
    }
}
