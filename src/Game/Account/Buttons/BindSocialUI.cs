/*
 * Turns the number stored under S.social_type into a caption and, once a platform is joined, takes
 * the joining keys away.
 */
using Game.Net;

namespace Game.Account.Buttons;

/// <summary>Shows with which platform the account is joined, or the keys to join it with one.</summary>
public sealed class BindSocialUI : BasePlayerInfoListener
{
    static readonly Color Unbound = new(0.5f, 0, 0);

    public required Label socialTypeText { get; init; }

    public required SceneObject bindButtonsRoot { get; init; }

    public override string PropertyName => S.social_type;

    public override void OnPropertyChanged(JsonValue? value)
    {
        // A missing value is read as 0 before the cast.
        var platform = (SocialType)(value?.To<int>() ?? 0);
        socialTypeText.Color = platform == SocialType.None ? Unbound : Color.White;
        // These two set Key, a word to be translated; the other platforms set Text to their enum
        // name.
        if (platform is SocialType.None or SocialType.Oppo)
            socialTypeText.Key = platform == SocialType.None ? "unbound" : "bound";
        else
            socialTypeText.Text = $"{platform}";
        if (platform != SocialType.None)
            bindButtonsRoot.SetActive(false);
    }

    protected override void OnEnable() => Refresh();
}
