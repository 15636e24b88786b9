using Game.Account;

namespace GameServer.Desks;

/// <summary>Lets players into levels, and rewards their victories. A chapter is about a tank: whoever wins its last level gets the next one.</summary>
sealed class LevelDesk : Desk
{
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
        var coins = Number(isFirst ? "Level_FirstPass_Coin" : "Level_Replay_Coin");
        var cubes = before < LevelSign.WonWithCube && sign == LevelSign.WonWithCube ? Number("Level_Cube") : 0;
        player.Give(S.currency, S.coin, coins);
        player.Give(S.currency, S.cube, cubes);
        player.Give(S.currency, S.exp, Number("Level_Exp"));
        return new(PlayerLevelsErrorCode.Success, OpenNext(player, chapter, level) is { } tank
            ? new FinishLevelCallBack(coins, cubes, true, tank) : new FinishLevelCallBack(coins, cubes));
    }

    /// <summary>Opens what comes after a level, and answers the tank that comes with it, if there is one.</summary>
    static TankType? OpenNext(Player player, TankType chapter, int level)
    {
        if (level + 1 < player.GetTankLevels(chapter).Length)
        {
            OpenLevel(player, chapter, level + 1);
            return null;
        }
        if (!NetPlayerInfoModule.GetNextTankType(chapter, out var next) || player.GetTankLevels(next) == "")
            return null;
        OpenLevel(player, next, 0);
        if (player.IfHasTank(next))
            return null;
        player.Give(S.tank, $"{next}");
        return next;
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

    /// <summary>What the designers have set it to.</summary>
    static int Number(string key) => TableReader.TryGetIntKV(key, out var value) ? value : 0;
}
