using System.Diagnostics.CodeAnalysis;

namespace Game.Data;

/// <summary>What is asked of a player's data. Before his first login, he has nothing.</summary>
public static partial class PlayerQueries
{
    extension(IPlayerData player)
    {
        /// <summary>What only some players may do; null for the others.</summary>
        public Player_extraDataClass? GetExtraData => player.GetAll<Player_extraDataClass>().GetValueOrDefault(0);

        /// <summary>Whether he may review the workshop maps of others.</summary>
        public bool HasReviewPermission => player.GetExtraData is { cmap_review_weight: > 0 };

        /// <summary>Whether he may have rooms for six: for some days, or for ever.</summary>
        public bool HasCustomTeamPermission => player.MainData?.custom_team_mode_date > Time.Date.UtcDateTime || player.GetExtraData is { custom_team_mode_permanent: true };

        public bool TryGetExtraData([NotNullWhen(true)] out Player_extraDataClass? data) => (data = player.GetExtraData) != null;

        public int GetCurrencyCount(CurrencyType currency)
        {
            if (Enum.IsDefined(currency))
                return player.MainData?.GetInt($"{currency}") ?? 0;
            DLogError.L(() => $"获得货币数量，但未处理货币类型{currency}");
            return 0;
        }

        /// <summary>How far he is in the chapter of a tank: a <see cref="LevelSign"/> for each level. Empty if it has none.</summary>
        public string GetTankLevels(TankType tank) => tank is >= TankType.E1 and <= TankType.E8 ? player.MainData?.GetString(LevelSign.ColumnOf(tank)) ?? "" : "";

        public bool IfHasTank(TankType tank) => player.IfTankContainsData((int)tank);
        public TankDataClass GetTankData(TankType tank) => player.GetOneTankData((int)tank);
        public bool IfHasShell(ExplosionObjectType shell) => player.IfShellContainsData((int)shell);
        public ShellDataClass GetShellData(ExplosionObjectType shell) => player.GetOneShellData((int)shell);

        /// <summary>How many parts he has for a tank.</summary>
        public int GetTankComponents(TankType tank) => player.TryGetOneTank_extraData((int)tank, out var extra) ? extra.part : 0;

        /// <summary>How far he has improved a tank; 0 if he does not have it.</summary>
        public int GetTankPropertyLevel(TankType tank, TankProperty property) =>
            player.TryGetOneTankData((int)tank, out var data) ? LevelOf(data, property) : 0;

        /// <summary>What a tank that he has is worth in battle. For its skills, and for the tank as a whole, that is just the level.</summary>
        /// <param name="roomLevelLimit">The tank level up to which improvements count, or 0 if all do.</param>
        public int GetTankPropertyValue(TankType tank, TankProperty property, int roomLevelLimit)
        {
            var level = LevelOf(player.GetTankData(tank), property);
            if (property is TankProperty.TankLevel or TankProperty.Skill1 or TankProperty.Skill2)
                return level;
            if (roomLevelLimit > 0)
                level = Math.Min(level, Config.MaxTankPropertyLevel * roomLevelLimit);
            var (atFirst, step) = TableReader.TankPropertiesTable[(int)tank].GrowthOf(property);
            return atFirst + step * level;
        }

        /// <summary>What no improvement changes.</summary>
        public float GetTankFixedPropertyValue(TankType tank, TankFixedProperty property)
        {
            var row = TableReader.TankPropertiesTable[(int)tank];
            return property switch
            {
                TankFixedProperty.Speed => row.speed,
                TankFixedProperty.CD => row.cd,
                TankFixedProperty.BouncingRate => row.bouncing_rate,
                _ => 0,
            };
        }
    }

    static int LevelOf(TankDataClass tank, TankProperty property) => tank.GetInt(TankDataClass.ColumnOf(property));
}
