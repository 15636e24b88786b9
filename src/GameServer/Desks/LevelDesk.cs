using Game.Account;

namespace GameServer.Desks;

/// <summary>Lets players into levels, and rewards their victories. A chapter is about a tank: whoever wins its last level gets the next one.</summary>
sealed class LevelDesk : Desk
{
    public override void Init()
    {
        Answer<TankType, int>(Msg.PLAYER_PLAY_LEVEL, static (player, chapter, level) => Enter(player, chapter, level));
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

    static PlayerLevelsErrorCode Enter(Player player, TankType chapter, int level)
    {
        var answer = Check(player, chapter, level);
        if (answer == PlayerLevelsErrorCode.Success)
            new LevelWatch(player).LetIn();
        return answer;
    }

    /// <summary>His game claims a victory. Whether that can be, and what it is worth, follows from what the server has seen itself.</summary>
    static Reply Finish(Player player, TankType chapter, int level, int sign)
    {
        if (Check(player, chapter, level) is not PlayerLevelsErrorCode.Success and var refusal)
            return new(refusal, new FinishLevelCallBack());
        var before = player.GetTankLevels(chapter)[level];
        var (isFirst, watch) = (before < LevelSign.Won, new LevelWatch(player));
        if (sign is not (LevelSign.Won or LevelSign.WonWithCube) || isFirst && watch.Seconds < VictoryPay.ShortestLevel)
            return new(PlayerLevelsErrorCode.LevelNotUnlocked, new FinishLevelCallBack());
        Mark(player, chapter, level, (char)Math.Max(before, sign));

        var reward = Pay(player, isFirst ? (VictoryPay.FirstCoins, VictoryPay.FirstExp) : watch.WorthOfReplay());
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

    static FinishLevelCallBack Pay(Player player, (int Coins, int Exp) worth)
    {
        if (worth.Coins == 0)
            return new();
        new LevelWatch(player).Pay();
        player.Give(S.currency, S.coin, worth.Coins);
        player.Give(S.currency, S.exp, worth.Exp);
        var (diamonds, parts) = DailySpoils.GiveTo(player);
        return new(worth.Coins, diamondBonus: diamonds, partBonus: parts);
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
        var price = Campaign.PriceBack(next);
        if (!isFirst || price == 0)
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
