using Game.Net;

namespace Game.Social.Feedback;

/// <summary>Brings what the player writes to the makers of the game, and thanks him. It is made when somebody first writes.</summary>
public sealed class NetFeedBackModule : ClientMsgHandler
{
    [field: ThreadStatic] public static NetFeedBackModule? instance { get => field.Alive(); private set; }

    public static NetFeedBackModule Singleton => instance ??= Begin();

    /// <summary>He hears what has become of it, also if the connection breaks before the answer.</summary>
    public void SendSuggestion(string suggestion)
    {
        if (!string.IsNullOrWhiteSpace(suggestion))
            Ask<JsonValue>(Msg.FEEDBACK, [suggestion.Trim()], OnReceiveSuggestionCB, static () => AlertView.ShowAlertViewByLocalizeKey(AltKey.Alt_Failed, null));
    }

    public void OnReceiveSuggestionCB(JsonValue value) =>
        AlertView.ShowAlertViewByLocalizeKey(value[S.state]?.ToString() == S.failed ? AltKey.Alt_Failed : "FeedBack_Appreciate", null);

    /// <summary>The other modules have begun with the network.</summary>
    static NetFeedBackModule Begin()
    {
        var module = VNetworkManager.instance!.Object.Add(new NetFeedBackModule());
        module.InitComponent();
        return module;
    }
}
