using Game.Net;

namespace Game.Social.Comments;

/// <summary>How many comments the player can let fill the screen.</summary>
public sealed class ScanBulletTextCount : BasePlayerInfoText
{
    public override string PropertyName => S.bullet_fs_text_count;

    public override void OnPropertyChanged(JsonValue? value)
    {
        if (value != null)
            text.Text = $"x{value}";
    }
}
