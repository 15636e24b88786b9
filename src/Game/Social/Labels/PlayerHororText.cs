using Game.Net;

namespace Game.Social.Labels;

/// <summary>The honour that the player has won in online battles.</summary>
public sealed class PlayerHororText : BasePlayerInfoText
{
    public override string PropertyName => S.honor;
}
