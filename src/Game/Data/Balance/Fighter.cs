namespace Game.Data.Balance;

/// <summary>A tank as it stands in a duel: all its properties at one level, and one shell.</summary>
public sealed class Fighter
{
    readonly TankPropertiesTableData tank;
    readonly ShellPropertiesTableData shell;
    readonly int level, shellLevel;

    public Fighter(TankType type, int level = 0, ExplosionObjectType? shell = null, int shellLevel = 0)
    {
        Type = type;
        tank = TableReader.TankPropertiesTable[(int)type];
        this.shell = TableReader.ShellPropertiesTable[(int)(shell ?? CommonTool.OwnShell(type))];
        this.level = level;
        this.shellLevel = shellLevel;
    }

    public TankType Type { get; }
    public int HitPoints => (int)(Grown(tank.base_hp, tank.base_hp_d) * Type switch
    {
        TankType.T101 => 1 + TableReader.TankConfigTable[0].maus_small_hp_percent,
        TankType.T80 => 1 / 0.64f, // the share of the damage that gets through its hide, on average
        _ => 1,
    });
    public int Armour => Grown(tank.base_armor, tank.base_armor_d);
    public int Damage => Grown(tank.base_damage, tank.base_damage_d);

    /// <summary>Metres per second.</summary>
    public float Speed => tank.speed * 0.1f;

    int ArmourPiercing => At(shell.ap_arr);

    /// <summary>How many well-aimed shots it takes, with chance replaced by its average. Nobody fires more than 99.</summary>
    public int ShotsToKill(Fighter target)
    {
        float health = target.HitPoints, armour = target.Armour;
        var shots = 0;
        for (; health > 0 && shots < 99; shots++)
            for (var hits = tank.usual_hits; hits > 0; hits--)
            {
                var share = MathF.Min(hits, 1);
                health -= HitOn(target, armour, health) * share;
                armour = MathF.Max(0, armour - ArmourPiercing * share);
            }
        return shots;
    }

    /// <summary>The same in seconds, with the misses that a moving target causes: one shot in three for a slow tank, two in five for a quick one.</summary>
    public float SecondsToKill(Fighter target)
    {
        const float FirstShot = 0.5f, Misses = 0.05f, MissesPerSpeed = 0.08f;
        var seconds = SecondsBefore(ShotsToKill(target) - 1);
        return (FirstShot + seconds) / (1 - Misses - MissesPerSpeed * target.Speed);
    }

    /// <summary>Seconds that so many shots take until the next one.</summary>
    float SecondsBefore(int shots)
    {
        var seconds = shots * tank.cd;
        if (TableReader.TankComponentTable.GetValueOrDefault((int)Type * 1000) is not { extra_param_i1: > 1 and var magazine, extra_param_f1: > 0 and var reload })
            return seconds;
        return Type == TankType.E11
            ? MathF.Max(seconds, (shots + 1 - magazine) * reload) // a drum takes them back one by one, and begins at once
            : seconds + shots / magazine * MathF.Max(0, reload - tank.cd); // all together, after the last one
    }

    int Grown(int value, int step) => value + step * level;
    int At(int[]? levels) => levels?.ElementAtOrDefault(shellLevel) ?? 0;

    /// <summary>Hit points that one hit takes on average.</summary>
    float HitOn(Fighter target, float armour, float health)
    {
        var surplus = MathF.Max(0, ArmourPiercing - armour);
        var raw = (Damage + At(shell.extra_damage_arr) + (shell.is_heat ? 15 * surplus : 0)) * (1 + At(shell.extra_per_damage_arr) * 0.01f);
        raw *= 1 + (shell.is_hit_crit ? 1 : At(shell.crit_rate_arr) * 0.01f);
        var damage = raw * 100 / (100 + (shell.is_hesh ? MathF.Max(0, armour - ArmourPiercing) : armour));
        var danger = MathF.Max(0, surplus - target.Grown(target.tank.base_inner_defence, target.tank.base_inner_defence_d));
        damage = float.Lerp(damage, health, danger / (danger + 1000));
        return shell.is_area_damage || shell.is_capped ? damage : damage * (1 - target.tank.bouncing_rate * 0.01f);
    }
}
