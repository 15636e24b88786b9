using System.Security.Cryptography;
using System.Text;
using Game.Data.Battles;

namespace Game.Battle.Peers;

/// <summary>How a player shows a battle of the game server who he is: battles are not encrypted, so his password is not what he sends.</summary>
static class PlayerProof
{
    /// <summary>The word for one battle. For any other it is worth nothing, and so it may be overheard.</summary>
    /// <param name="battle">Its <see cref="MatchedBattle.Number"/>. Servers that draw none tell their battles apart by their ports alone.</param>
    public static string Make(int id, string password, int port, int battle) => Convert.ToHexStringLower(
        HMACSHA256.HashData(Encoding.UTF8.GetBytes(password), Encoding.UTF8.GetBytes(battle == 0 ? $"{id}:{port}" : $"{id}:{port}:{battle}")));

    /// <summary>Whether somebody is the player whom the game server has named. Older games say the password itself.</summary>
    public static bool IsOf(PVPPlayerData player, AddTankMessage wish, int port, int battle) =>
        player.id == wish.id && player.ppw is { Length: > 0 } password && wish.ppw is { Length: > 0 } word
            && (AreEqual(word, Make(player.id, password, port, battle)) | AreEqual(word, password));

    /// <summary>Takes as long for a good guess as for a bad one.</summary>
    static bool AreEqual(string one, string other) => CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(one), Encoding.UTF8.GetBytes(other));
}
