using Game.Account.Minors;

namespace Game.Account.Channels;

/// <summary>Brings the controller of this build's store, and those of its platforms, once for all scenes.</summary>
public sealed class ChannelControllerCreator : VComponent
{
    protected override void OnCreate()
    {
        if (ChannelController.instance.Alive() != null)
            return;
        var controller = Template.Make($"System/ChannelController/ChannelController_{MarketChannel.CurrentChannel}");
        controller.Name = "ChannelController"; // the store's part on the phone knows it by this name
        Scene.Keep(controller);
        Scene.Keep(Template.Make("System/Platforms"));
        if (ChannelController.instance is { NeedAntiCheck: true })
            Scene.Keep(Scene.Active.Add(AntiAddictionDialogs.Build()));
    }
}
