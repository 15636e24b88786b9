using Game.Net;

namespace Game.Social.Feedback;

/// <summary>Lets the key on its object show a red dot until the player has seen the last answer.</summary>
public sealed class GoToFeedBackViewButton : BasePlayerInfoListener
{
    /// <summary>Where this device remembers the last answer that was seen.</summary>
    const string Seen = "FeedBackMD5";

    bool changed;
    string newMD5 = "";

    public required SceneObject redDot { get; init; }

    /// <summary>Counts the answers.</summary>
    public override string PropertyName => "feedback";

    /// <summary>Another player on this device has answers of his own.</summary>
    public override void OnPropertyChanged(JsonValue? value)
    {
        var count = value?.To<int>() ?? 0;
        newMD5 = STool.GetMD5($"{PlayerData.Singleton.GetInt(S.id)} {count}");
        changed = count > 0 && LocalDBCtrl.GetString(Seen) != newMD5;
        redDot.SetActive(changed);
    }

    public void OnClick()
    {
        if (!changed)
            return;
        redDot.SetActive(false);
        LocalDBCtrl.SetString(Seen, newMD5);
    }

    protected override void OnCreate() => Object.Get<Button>().Clicked += OnClick;
}
