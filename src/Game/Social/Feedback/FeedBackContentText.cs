using Game.Net;

namespace Game.Social.Feedback;

/// <summary>What the makers have answered last.</summary>
public sealed class FeedBackContentText : BasePlayerInfoText
{
    /// <summary>Seen as long as there is no answer.</summary>
    public required SceneObject Nothing { get; init; }

    public override string PropertyName => S.feed_back_reply;

    public override void OnPropertyChanged(JsonValue? value)
    {
        base.OnPropertyChanged(value);
        Nothing.SetActive(text.Text.Length == 0);
    }
}
