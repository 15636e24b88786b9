namespace GameServer.Desks;

/// <summary>Draws from a loot box for a player, as he is now. He gets nothing by that.</summary>
sealed class GiftBoxDraw(IPlayerData player, GiftBoxType box)
{
    readonly (GiftBoxRateTableData Prize, float Percent)[] chances = [.. CommonTool.ChancesIn(box)];

    /// <param name="blanks">How many such boxes have held no tank since the last one that did.</param>
    public GiftBoxPrize Draw(int blanks)
    {
        var promised = chances.FirstOrDefault(chance => chance.Prize.protect_count > 0 && blanks + 1 >= chance.Prize.protect_count).Prize;
        return (promised == null ? null : Make(promised)) ?? Make(Pick()) ?? Make(Default())!.Value;
    }

    GiftBoxRateTableData Default() => chances.First(static chance => chance.Prize.is_default).Prize;

    GiftBoxRateTableData Pick()
    {
        var left = Chance.Next() * chances.Sum(static chance => chance.Percent);
        foreach (var (prize, percent) in chances)
            if ((left -= percent) < 0)
                return prize;
        return Default();
    }

    /// <summary>Null if the player could not use it.</summary>
    GiftBoxPrize? Make(GiftBoxRateTableData prize) => prize.content_name switch
    {
        S.tank => Choose(S.tank, 1, CommonTool.TanksOf(prize).Where(tank => !player.IfHasTank(tank)), IsDesired),
        S.tank_component => Choose(S.tank_component, prize.count, player.GetAllTankData().Keys.Select(static tank => (TankType)tank),
            tank => player.GetTankPropertyLevel(tank, TankProperty.TankLevel) < Config.MaxTankLevel),
        S.diamond => new(S.currency, S.diamond, prize.count),
        _ => Choose(S.shell, prize.count, ShellsOf(prize.content_name!), shell => !player.TryGetOneShellData((int)shell, out var known) || known.shell_level < Config_Common.MAX_SHELL_LEVEL),
    };

    bool IsDesired(TankType tank) => box == GiftBoxType.royal_gift_box && player.GetExtraData?.royal_gift_box_desired_tank == (int)tank;

    /// <summary>Those of a rarity that he can fire. Some are only for who has them already.</summary>
    IEnumerable<ExplosionObjectType> ShellsOf(string pieces) =>
        from shell in CommonTool.ShellsFor(player)
        where pieces.EndsWith($"_{TableReader.ShellPropertiesTable[(int)shell].rarity}", StringComparison.OrdinalIgnoreCase) && CommonTool.IsInGame(shell)
            && (player.IfHasShell(shell) || !CommonTool.GetShellWhichGiftBoxNeedUnlock().Contains(shell))
        select shell;

    /// <summary>One of those that he wants most or, if there is none, one of all.</summary>
    static GiftBoxPrize? Choose<T>(string kind, int count, IEnumerable<T> all, Func<T, bool> isWanted)
    {
        var choices = all.ToLookup(isWanted);
        return choices.Count == 0 ? null : new(kind, $"{Chance.Of(choices[choices.Contains(true)].ToArray())}", count);
    }
}
