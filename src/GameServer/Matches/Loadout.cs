using Game.Data.Battles;
using Game.Data.Matches;

namespace GameServer.Matches;

/// <summary>What a player really takes along into a battle: of all that he would like, what is his.</summary>
static class Loadout
{
    /// <param name="levelLimit">The highest tank level in this battle; 0 for any.</param>
    /// <param name="rank">His place on the board of honour, from 0, or -1.</param>
    public static PVPPlayerData Of(Player player, MatchPlayerSetting wish, int levelLimit, int rank = -1)
    {
        var type = TankOf(player, wish);
        var (tank, component) = (player.GetTankData(type), ComponentOf(player, type, wish.cpntID));
        var second = CommonTool.SecondWeapon(type, component) is { } weapon ? ShellOf(player, wish.shell_second, weapon.ToExplosionObjectType()) : default;
        return new()
        {
            id = player.Id,
            ppw = player.GetString(S.ppw),
            nickname = player.MainData!.nickname,
            honor = player.MainData.honor,
            today_pvp_times = player.MainData.today_pvp_times,
            tankOrigionLevel = Within(levelLimit, tank.tank_level),
            fullUpgraded = CommonTool.IfTankFullUpgraded(tank),
            rankIndex = rank,
            tankData = new((int)type, Within(levelLimit, tank.tank_level), Steps(tank.health), Steps(tank.armor), Steps(tank.damage), Steps(tank.inner_defence),
                tank.skill1, tank.skill2),
            shellData = ShellOf(player, wish.shell, CommonTool.OwnShell(type)),
            shellData_second = second,
            paintID = wish.paintID / 1000 == (int)type && CommonTool.IfPaintDataUnlocked(player, wish.paintID) ? wish.paintID : (int)type * 1000,
            cpntID = component,
        };

        int Steps(int step) => levelLimit > 0 ? Math.Min(step, levelLimit * Config_Common.MaxTankPropertyLevel) : step;
    }

    /// <summary>His wish, with a tank and a shell that are his: so others see it before the battle.</summary>
    public static MatchPlayerSetting Check(Player player, MatchPlayerSetting wish)
    {
        var tank = TankOf(player, wish);
        return wish with { tank = tank, shell = (ExplosionObjectType)ShellOf(player, wish.shell, CommonTool.OwnShell(tank)).shell_id };
    }

    /// <summary>The level of the tank that he comes with.</summary>
    public static int LevelOf(Player player, MatchPlayerSetting wish) => player.GetTankData(TankOf(player, wish)).tank_level;

    /// <summary>What counts of a tank's level, from 0. Players count levels from 1, and so does the limit that they set; 0 is none.</summary>
    public static int Within(int levelLimit, int level) => levelLimit > 0 ? Math.Min(level, levelLimit - 1) : level;

    static TankType TankOf(Player player, MatchPlayerSetting wish) => player.IfHasTank(wish.tank) && CommonTool.IsInGame(wish.tank) ? wish.tank : TankType.E1;

    /// <summary>What he wants to fire, if he has it and it fits into the gun; else what that came with.</summary>
    static ShellDataStruct ShellOf(Player player, ExplosionObjectType wish, ExplosionObjectType standard)
    {
        var shell = player.IfHasShell(wish) && wish.ToWeaponType() == standard.ToWeaponType() ? wish : standard;
        return new((int)shell, player.TryGetOneShellData((int)shell, out var record) ? record.shell_level : 0);
    }

    /// <summary>-1 for none.</summary>
    static int ComponentOf(Player player, TankType tank, int wish)
    {
        if (wish / 1000 == (int)tank && TableReader.TankComponentTable.ContainsKey(wish) && CommonTool.IfCpntDataUnlocked(player, wish))
            return wish;
        var first = (int)tank * 1000;
        return TableReader.TankComponentTable.ContainsKey(first) ? first : -1;
    }
}
