/*
 * Init binds three requests to two methods, and selling a single fragment is a sale with a count
 * of 1. Upgrade and Sell first ask CommonTool whether the step is allowed and hand its refusal
 * back unchanged. Then they take the price, and change the player's record only once Take has
 * succeeded.
 */
namespace GameServer.Desks;

/// <summary>Raises the levels of players' shells, and buys the fragments that are left over then.</summary>
sealed class ShellDesk : Desk
{
    /// <summary>How many fragments change hands at one go.</summary>
    const int Most = 100;

    public override void Init()
    {
        Answer<ExplosionObjectType>(Msg.SHELLS_UPGRADE, static (player, shell) => Upgrade(player, shell));
        Answer<ExplosionObjectType>(Msg.SHELLS_SELL, static (player, shell) => Sell(player, shell, 1));
        Answer<ExplosionObjectType, int>(Msg.SHELLS_SELL_AMOUNT, static (player, shell, count) => Sell(player, shell, count));
    }

    static ShellErrorCode Upgrade(Player player, ExplosionObjectType shell)
    {
        if (CommonTool.CheckCanUpgradeShell(player, shell) is not ShellErrorCode.Success and var refusal)
            return refusal;
        var record = player.GetShellData(shell);
        // Both costs follow from the level before the raise, so this has to come ahead of the
        // increment. One Take covers coins and fragments together, with one answer for both.
        if (!player.Take((S.currency, S.coin, ValueAlgorithmCommon.UpgradeShellCostCoinCount((int)shell, record.shell_level)),
            (S.shell, $"{shell}", ValueAlgorithmCommon.UpgradeShellCostFragCount((int)shell, record.shell_level))))
            return ShellErrorCode.Error;
        record.shell_level++;
        return ShellErrorCode.Success;
    }

    static ShellErrorCode Sell(Player player, ExplosionObjectType shell, int count)
    {
        if (count is < 1 or > Most)
            return ShellErrorCode.Error;
        if (CommonTool.CheckCanSellShell(player, shell, count) is not ShellErrorCode.Success and var refusal)
            return refusal;
        if (!player.Take(S.shell, $"{shell}", count))
            return ShellErrorCode.ShellHasNoLeftFrags;
        // The shell's rarity picks the price row: 30 fragments at a sell_count of 5 bring 150 of
        // sell_type.
        var price = TableReader.ShellRarityCostTable[TableReader.ShellPropertiesTable[(int)shell].rarity_int];
        player.Give(S.currency, price.sell_type, count * price.sell_count);
        return ShellErrorCode.Success;
    }
}
