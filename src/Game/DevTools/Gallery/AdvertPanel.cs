using Game.Account.Adverts;
using Game.Account.Channels;

namespace Game.DevTools.Gallery;

/// <summary>Asks the store for adverts, if this build is for one that brings any: <c>clatterfield play Gallery/Adverts</c>. The answers are in the log.</summary>
[Resource("Gallery/Adverts")]
sealed class AdvertPanel : Template
{
    static readonly (string Text, Action Clicked)[] Keys =
    [
        ("Is there one with a reward?", ADController.TestIfRewardAdLoaded), ("Show it", ADController.TestRewardAD),
        ("Is there one without?", ADController.TestIfInterstitialAdLoaded), ("Show that", ADController.TestInterstitialAD),
    ];

    protected override SceneObject Build(string name) => new(name)
    {
        new BaseSceneController(),
        new ChannelControllerCreator(),
        new UiObject("canvas")
        {
            new Canvas(),
            new("ground", Anchor.Fill) { new Backdrop() },
            new("keys", size: new(340, 256)) { new Column { Gap = 16 }, Keys.Select(static key => new UiObject(key.Text, size: new(340, 52)) { new Button { Text = key.Text, Clicked = key.Clicked } }) },
        },
    };
}
