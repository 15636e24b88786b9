/*
 * Gives the payment tests messages that change one account or two, and one that fails on demand
 * after everything is done, so that they can see whether it is all undone.
 */
using GameServer;

namespace Tests.GameServer;

/// <summary>Lets players pay, and pay each other. No such desk exists in the game.</summary>
sealed class PaymentDesk : Desk
{
    public const ushort Spend = 60001, Send = 60002, Word = 60003;

    public override void Init()
    {
        Answer<int>(Spend, static (player, coins) => player.Take("currency", "coin", coins) ? ErrorCode.Success : ErrorCode.Failed);
        Answer<int, int, string, bool>(Send, (player, friend, coins, word, fails) =>
        {
            // Told before the coins are taken, so a failure further down must hold back this
            // message as well.
            Accounts.Tell(Accounts.With(friend)!, Word, word);
            if (!player.Take("currency", "coin", coins))
                return ErrorCode.Failed;
            Accounts.With(friend)!.Give("currency", "coin", coins);
            player.Notes["sent"]++;
            return fails ? throw new InvalidDataException("at the last moment") : ErrorCode.Success;
        });
        Accounts.Left += player => Accounts.With(player.Id)!.MainData!.nickname = $"{player.MainData!.nickname} was here";
    }
}
