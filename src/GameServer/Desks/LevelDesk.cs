using Game.Account;

namespace GameServer.Desks;

/// <summary>Lets players into levels, and rewards their victories. A chapter is about a tank: whoever wins its last level gets the next one.</summary>
sealed class LevelDesk : Desk
{
    /// <summary>The note of when a player was last paid for a level, in seconds since 1970.</summary>
    const string PaidAt = "level_paid_at";

    public override void Init()
    {
        Answer<TankType, int>(Msg.PLAYER_PLAY_LEVEL, static (player, chapter, level) => Check(player, chapter, level));
        Answer<TankType, int, int>(Msg.PLAYER_FINISH_LEVEL, Finish);
    }

    static PlayerLevelsErrorCode Check(Player player, TankType chapter, int level) => player.GetTankLevels(chapter).ElementAtOrDefault(level) switch
    {
        default(char) => PlayerLevelsErrorCode.LevelIndexOutOfLength,
        _ when !player.IfHasTank(chapter) => PlayerLevelsErrorCode.DontHaveTank,
        LevelSign.Locked => PlayerLevelsErrorCode.LevelNotUnlocked,
        _ when !Campaign.IsBuilt(chapter, level) => PlayerLevelsErrorCode.LevelNotUnlocked, // whoever says that he has won it is lying
        _ => PlayerLevelsErrorCode.Success,
    };

    static Reply Finish(Player player, TankType chapter, int level, int sign)
    {
        if (Check(player, chapter, level) is not PlayerLevelsErrorCode.Success and var refusal)
            return new(refusal, new FinishLevelCallBack());
        if (sign is not (LevelSign.Won or LevelSign.WonWithCube))
            return new(PlayerLevelsErrorCode.LevelNotUnlocked, new FinishLevelCallBack());
        var before = player.GetTankLevels(chapter)[level];
        Mark(player, chapter, level, (char)Math.Max(before, sign));

        var isFirst = before < LevelSign.Won;
        var reward = Pay(player, isFirst);
        if (before < LevelSign.WonWithCube && sign == LevelSign.WonWithCube)
        {
            reward = reward with { levelCubeBonus = VictoryPay.Cubes };
            player.Give(S.currency, S.cube, reward.levelCubeBonus);
        }
        if (level + 1 < player.GetTankLevels(chapter).Length)
            OpenLevel(player, chapter, level + 1);
        else
            reward = EndChapter(player, chapter, isFirst, reward);
        return new(PlayerLevelsErrorCode.Success, reward);
    }

    /// <summary>Pays for the time that a victory has taken, whichever it is. One that comes too soon is none.</summary>
    static FinishLevelCallBack Pay(Player player, bool isFirst)
    {
        var (coins, exp) = isFirst ? (VictoryPay.FirstCoins, VictoryPay.FirstExp) : VictoryPay.OfReplay(STool.GetTimeStamp() - player.Notes[PaidAt]);
        if (coins == 0)
            return new();
        player.Notes[PaidAt] = STool.GetTimeStamp();
        player.Give(S.currency, S.coin, coins);
        player.Give(S.currency, S.exp, exp);
        var (diamonds, parts) = DailySpoils.GiveTo(player);
        return new(coins, diamondBonus: diamonds, partBonus: parts);
    }

    /// <summary>Opens the next chapter, and hands out its tank. Who has bought that before gets the price back: nobody regrets it.</summary>
    static FinishLevelCallBack EndChapter(Player player, TankType chapter, bool isFirst, FinishLevelCallBack reward)
    {
        if (isFirst)
        {
            reward = reward with { pointBonus = VictoryPay.ChapterPoints };
            player.Give(S.currency, S.point, reward.pointBonus);
        }
        if (!NetPlayerInfoModule.GetNextTankType(chapter, out var next))
            return reward;
        if (player.GetTankLevels(next) != "") // after the last chapter comes a tank all the same
            OpenLevel(player, next, 0);
        if (!player.IfHasTank(next))
        {
            player.Give(S.tank, $"{next}");
            return reward with { unlockTank = true, tankType = next };
        }
        if (!isFirst || TableReader.TankPropertiesTable[(int)next] is not { unlock_type: S.coin, unlock_amount: var price })
            return reward;
        player.Give(S.currency, S.coin, price);
        return reward with { tankType = next, priceBack = price };
    }

    static void OpenLevel(Player player, TankType chapter, int level)
    {
        if (player.GetTankLevels(chapter)[level] == LevelSign.Locked)
            Mark(player, chapter, level, LevelSign.Open);
    }

    static void Mark(Player player, TankType chapter, int level, char sign)
    {
        var signs = player.GetTankLevels(chapter).ToCharArray();
        signs[level] = sign;
        player.Set(LevelSign.ColumnOf(chapter), new string(signs));
    }
}
