/*
 * Names the nickname property; inherited code writes it into the label.
 */
using Game.Net;

namespace Game.Social.Labels;

/// <summary>The player's name.</summary>
public sealed class NickNameText : BasePlayerInfoText
{
    public override string PropertyName => S.nickname;
}
