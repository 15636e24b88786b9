/*
 * Works the level out from the stored player's total exp, not from the value handed in, and writes
 * it after the optional caption.
 */
using Game.Net;

namespace Game.Social.Labels;

/// <summary>The player's level, which his experience makes.</summary>
public sealed class PlayerExprienceText : CaptionedInfoText
{
    public override string PropertyName => S.exp;

    public override void OnPropertyChanged(JsonValue? value)
    {
        if (PlayerData.Singleton.playerData is { } player)
            Write(Numerals.Of(ValueAlgorithmCommon.Algorithm_PlayerLevelBy_Exp(player.exp)));
    }
}
