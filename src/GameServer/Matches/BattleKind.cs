namespace GameServer.Matches;

/// <summary>Which battles are for whom. One meets only those who want the same.</summary>
/// <param name="Type">How the battle counts.</param>
/// <param name="IsExclusive">Whether nobody gets in but those for whom it was begun.</param>
readonly record struct BattleKind(FightServerRoomType Type, bool IsExclusive)
{
    /// <param name="player">The first of them.</param>
    /// <param name="isAtHome">Whether nobody comes from other machines: then people meet in the battles against the computer, too.</param>
    public static BattleKind For(MatchParty party, Player player, bool isAtHome)
    {
        if (party.Type == MatchTeamType.Customize)
            return new(FightServerRoomType.Customize, true);
        if (party.Setting.pveMode)
            return new(FightServerRoomType.PVE, true);
        var usual = new BattleKind(isAtHome ? FightServerRoomType.FightWithBots : FightServerRoomType.Normal, false);
        if (party.Members is not [{ Loadout: var wish }])
            return usual;
        if (player.GetExtraData is { forced_into_peace_mode: > 0 })
            return new(FightServerRoomType.IsolatedMode, false);
        if (wish.spvpCasualMode)
            return new(FightServerRoomType.CasualMode, false);
        return BattlePay.NeedsRest(player, wish.failSafeMode) && !isAtHome ? new(FightServerRoomType.FightWithBots, true) : usual;
    }
}
