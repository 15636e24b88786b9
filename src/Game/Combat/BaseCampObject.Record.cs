using Game.Combat.Damages;
using Game.Data.Battles;

namespace Game.Combat;

// What the server knows of the player, and counts for him.
public abstract partial class BaseCampObject
{
    /// <summary>By how many levels the computer's tanks are improved for each level of its own.</summary>
    const int LevelsPerAILevel = 5;

    /// <summary>Some score has changed. Told where players look on.</summary>
    [field: ThreadStatic] public static event Action<BaseLifeObject?>? onScoreChange;

    /// <summary>Server: the player whose it is.</summary>
    public PVPPlayerData? serPVPPlayerData { get; set; }

    /// <summary>Server: how that player has fought, with this tank and those before. The computer has one where it plays as a player.</summary>
    public PVPPlayerBattleReport? serReport { get; set; }

    /// <summary>Server: whether its player has driven, aimed or fired since somebody has last set this to false.</summary>
    public bool SerHasActed { get; set; }

    /// <summary>The player's account; 0 if there is none.</summary>
    public int ID => serPVPPlayerData?.id ?? 0;

    public int Score
    {
        get => score;
        set
        {
            score = value;
            if (serReport is { } report)
                report.score = value;
        }
    }

    /// <summary>Seconds for which it has held control points.</summary>
    public float OccupiedTime
    {
        get;
        set
        {
            field = value;
            if (NetGameControllerBase.CurrentScoreType == ScoreType.OccupiedTime && (int)value != score)
                Score = (int)value;
        }
    }

    /// <summary>Server, before it is spawned: fits it as its player has chosen.</summary>
    public void InitPVPBattleData()
    {
        if (serPVPPlayerData is { } player)
            tankBattleData = new(player.tankData.skill1, player.tankData.skill2, player.tankOrigionLevel, player.fullUpgraded, player.rankIndex,
                (ExplosionObjectType)player.shellData.shell_id, (ExplosionObjectType)player.shellData_second.shell_id, player.trackID, player.paintID,
                player.cpntID);
    }

    /// <summary>Says what somebody fights with, in a battle against the computer alone.</summary>
    public void InitSABattleData(TankBattleData d) => tankBattleData = d;

    /// <summary>What a property of a tank is worth online, as improved by its player or by the level of the computer.</summary>
    public int GetTankPropertyValue_OL(TankType t, TankProperty p)
    {
        var (row, levels) = (TableReader.TankPropertiesTable[(int)t], serPVPPlayerData?.tankData ?? default);
        var (atFirst, step, level) = p switch
        {
            TankProperty.Health => (row.base_hp, row.base_hp_d, levels.health),
            TankProperty.Armor => (row.base_armor, row.base_armor_d, levels.armor),
            TankProperty.Damage => (row.base_damage, row.base_damage_d, levels.damage),
            TankProperty.InnerDefence => (row.base_inner_defence, row.base_inner_defence_d, levels.inner_defence),
            _ => default,
        };
        return ValueAlgorithm.Algorithm_ValueBy_Base_D_Level(atFirst, step, controledByPlayer ? level : aiLevel * LevelsPerAILevel);
    }

    /// <summary>The same for the player at this device, in battles against the computer.</summary>
    /// <param name="levelLimit">The tank level up to which improvements count, or 0 if all do.</param>
    public int GetTankPropertyValue_SA(TankType t, TankProperty p, int levelLimit) => PlayerData.Singleton.GetTankPropertyValue(t, p, levelLimit);

    partial void OnscoreChanged(int old, int now) => onScoreChange.Tell(this as BaseLifeObject);
}
