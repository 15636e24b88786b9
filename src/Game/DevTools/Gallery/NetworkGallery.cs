/*
 * Brings up one of the network views over a plain backdrop. Each row is an action, which Build
 * does not call but passes to Opening, so that it runs in OnStart, when the views it needs are
 * already in the scene.
 */
using Game.Net;
using Game.Net.Waiting;

namespace Game.DevTools.Gallery;

/// <summary>What a player sees when the game server is slow, or gone: <c>Gallery/Network/Waiting</c>.</summary>
[Resource("Gallery/Network")]
sealed class NetworkGallery : TemplateTable<Action>
{
    /// <summary>
    /// "Lost" looks for its view in the running scene and throws if there is none.
    /// </summary>
    protected override IReadOnlyDictionary<string, Action> Rows => new Dictionary<string, Action>
    {
        ["Waiting"] = static () => NetRequestWaitingView.RequestMsgCommand(Msg.TASK_FINISH_TASK),
        ["Lost"] = static () => Scene.Find<ReConnectServerView>()!.PresentView(true),
    };

    protected override SceneObject Build(string name, Action row) => new(name)
    {
        new BaseSceneController(),
        new UiObject("canvas") { new Canvas(), new("ground", Anchor.Fill) { new Backdrop() } },
        Template.Draft("System/NetworkViews"),
        new Opening { Open = row },
    };

    sealed class Opening : Component
    {
        public required Action Open { get; init; }

        protected override void OnStart() => Open();
    }
}
