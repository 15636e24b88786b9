using Game.Data.Battles;

namespace GameServer.Matches;

/// <summary>What an online battle brings a player, and what is counted of it. Designers have the numbers in content/Tables.</summary>
static class BattlePay
{
    /// <summary>So many defeats in a row are enough: then the computer is easier.</summary>
    const int TooManyDefeats = 4;

    /// <summary>By so many kills more than anybody else a player spoils the others' fun.</summary>
    const int TooManyKills = 4;

    /// <summary>Notes of a player: his defeats in a row; whether he was far better than all others; and what the supply card does for his last battle.</summary>
    const string Defeats = "battle_defeats", IsTooGood = "battle_too_good", Card = "battle_card_open";

    /// <summary>The card has still to pay, or has paid; 0 if the battle brought nothing.</summary>
    const int Owes = 1, HasPaid = 2;

    /// <summary>Whether he had better meet the computer next time.</summary>
    /// <param name="isTired">Whether he wants that after a row of defeats.</param>
    public static bool NeedsRest(Player player, bool isTired) => player.Notes[IsTooGood] > 0 || isTired && player.Notes[Defeats] >= TooManyDefeats;

    /// <summary>Pays somebody for a battle that is over. Who has only sat there gets no more than who has left. Who has been cut off and is not back by then
    /// has no line in the report: he has lost.</summary>
    /// <param name="isInTeam">Whether he has come with friends.</param>
    /// <param name="hasMetPeople">Whether somebody was against him, and not only the computer.</param>
    public static PVPSettle Give(Player player, PVPBattleReport battle, FightServerRoomType kind, bool isInTeam, bool hasMetPeople)
    {
        var lines = PVPBattleReport.BestFirst(battle.playerReports);
        var own = Array.Find(lines, line => line.id == player.Id);
        var hasComeLate = own is { hasComeLate: true };
        if (battle.idlers.Contains(player.Id))
            return new(player.Id, 0, 0, Forfeit(player, kind, hasMetPeople, hasComeLate));
        var (coins, exp) = WorthOf(own, lines, kind, player.MainData!.today_pvp_times);
        var isWhole = battle.seconds >= VictoryPay.ShortestBattle;
        (coins, exp) = (VictoryPay.PartOf(coins, battle.seconds), VictoryPay.PartOf(exp, battle.seconds));
        player.Give(S.currency, S.coin, coins);
        player.Give(S.currency, S.exp, exp);
        player.Notes[Card] = coins > 0 && isWhole ? Owes : 0;
        if (own is { result: > 0 } && isWhole)
            DailySpoils.GiveTo(player);
        if (own != null && kind != FightServerRoomType.Customize)
            CountDeeds(player, own);
        player.Notes[IsTooGood] = own != null && kind == FightServerRoomType.Normal && (isInTeam || battle.mode == GamePlayModeType.ChaosFight) && IsFarBetter(own, lines) ? 1 : 0;
        return new(player.Id, coins, exp, Count(player, own?.result ?? -1, kind, own is { mvp: true }, hasMetPeople, hasComeLate, battle.seconds));
    }

    /// <summary>Somebody has left a battle: he has lost it, and gets nothing.</summary>
    /// <returns>How his honour has changed.</returns>
    public static int Forfeit(Player player, FightServerRoomType kind, bool hasMetPeople, bool hasComeLate = false) =>
        Count(player, -1, kind, isBest: false, hasMetPeople, hasComeLate);

    /// <summary>
    /// Once for each battle that has paid, the supply card or an advert does, too. Whoever asks again, as his answer was late, hears the same.
    /// </summary>
    public static Reply PayCard(Player player)
    {
        if (!player.EarnsMore(hasSeenAdvert: true) || player.Notes[Card] == 0)
            return new(ErrorCode.Failed, 0);
        if (player.Notes[Card] == Owes)
            player.Give(S.currency, S.coin, TableReader.DefaultConfig.pvp_ad_coin_bonus);
        player.Notes[Card] = HasPaid;
        return new(ErrorCode.Success, TableReader.DefaultConfig.pvp_ad_coin_bonus);
    }

    /// <summary>Coins by result and place, and experience by the result. After many battles on one day they are worth less, and then nothing.</summary>
    /// <param name="lines">Of all, the best first.</param>
    /// <param name="today">His battles of this day before this one.</param>
    static (int Coins, int Exp) WorthOf(PVPPlayerBattleReport? own, PVPPlayerBattleReport[] lines, FightServerRoomType kind, int today)
    {
        var config = TableReader.DefaultConfig;
        if (today >= config.pvp_none_bonus_limit)
            return default;
        var isBestLoser = own != null && own == Array.Find(lines, static line => line.result < 0); // who gets what the winners get
        var (coins, exp) = (own?.result ?? -1) switch
        {
            > 0 => (kind == FightServerRoomType.PVE ? config.pve_win_bonus_coin : config.win_bonus_coin, config.win_exp),
            0 => (config.draw_bonus_coin, config.draw_exp),
            _ => (isBestLoser ? config.win_bonus_coin : config.defeated_bonus_coin, config.defeated_exp),
        };
        if (own != null)
            coins += config.individual_bonus_coin?.ElementAtOrDefault(Array.IndexOf(lines, own)) ?? 0;
        if (kind == FightServerRoomType.Customize)
            (coins, exp) = (coins / 2, exp / 2);
        return (today >= config.pvp_half_bonus_limit ? coins / 2 : coins, exp);
    }

    /// <returns>How his honour has changed.</returns>
    static int Count(Player player, int result, FightServerRoomType kind, bool isBest, bool hasMetPeople, bool hasComeLate, int seconds = int.MaxValue)
    {
        var record = player.MainData!;
        record.total_pvp_times++;
        record.today_pvp_times++;
        if (result > 0)
            record.win_times++;
        else if (result < 0)
            record.defeat_times++;
        player.Notes[Defeats] = result < 0 ? player.Notes[Defeats] + 1 : 0;

        if (kind is FightServerRoomType.Customize or FightServerRoomType.CasualMode)
            return 0;
        var (before, change) = (record.honor, VictoryPay.HonorOf(result, isBest, hasMetPeople));
        record.honor = Math.Max(0, before + (change > 0 ? VictoryPay.PartOf(change, seconds) : hasComeLate ? 0 : change));
        return record.honor - before;
    }

    /// <summary>What he has done on this day and in this week, with this tank and this shell: tasks ask for it.</summary>
    static void CountDeeds(Player player, PVPPlayerBattleReport own)
    {
        var (deeds, victory, kills) = (own.battleStatics, own.result > 0 ? 1 : 0, KillsOf(own));
        foreach (var period in Enum.GetValues<TaskType>())
        {
            var count = player.FindOrAdd<Task_recordDataClass>((int)period);
            count.win_pvp += victory;
            count.get_magic_cube += deeds.get_magic_cube_count;
            count.get_hp_cube += deeds.get_hp_cube_count;
        }
        if (player.TryGetOneTankData((int)own.tank_type, out var tank))
        {
            (tank.daily_damage, tank.daily_kill, tank.daily_win) = (tank.daily_damage + deeds.cause_damage, tank.daily_kill + kills, tank.daily_win + victory);
            (tank.weekly_damage, tank.weekly_kill, tank.weekly_win) = (tank.weekly_damage + deeds.cause_damage, tank.weekly_kill + kills, tank.weekly_win + victory);
        }
        if (player.TryGetOneShellData((int)own.shell_type, out var shell))
        {
            (shell.daily_damage, shell.daily_kill, shell.daily_win) = (shell.daily_damage + deeds.cause_damage, shell.daily_kill + kills, shell.daily_win + victory);
            (shell.weekly_damage, shell.weekly_kill, shell.weekly_win) = (shell.weekly_damage + deeds.cause_damage, shell.weekly_kill + kills, shell.weekly_win + victory);
        }
    }

    static bool IsFarBetter(PVPPlayerBattleReport own, PVPPlayerBattleReport[] lines) =>
        KillsOf(own) > lines.Where(line => line != own).Select(KillsOf).DefaultIfEmpty().Max() + TooManyKills;

    static int KillsOf(PVPPlayerBattleReport line) => line.battleStatics.destroy_player_count + line.battleStatics.destroy_ai_count;
}
