using Game.Net;

namespace Game.Account.Names;

/// <summary>Shows how many rename cards the player has.</summary>
public sealed class RenameCountText : BasePlayerInfoText
{
    public override string PropertyName => S.rename_card;
}
