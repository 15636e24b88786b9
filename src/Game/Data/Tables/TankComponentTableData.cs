namespace Game.Data.Tables;

/// <summary>A part that changes what one tank can do. Its number is the tank's times 1000, plus its place.</summary>
public sealed class TankComponentTableData
{
    public int id { get; init; }
    /// <summary>The oldest version of the game that has it, as a number.</summary>
    public int version_limit { get; init; }
    /// <summary>1 if it stands for having no part.</summary>
    public int empty_cpnt { get; init; }
    public int tank_level_limit { get; init; }
    public int cost_blueprint { get; init; }
    /// <summary>A <see cref="CurrencyType"/>, or "part" for parts of the tank.</summary>
    public string? cost_type { get; init; }
    /// <summary>Below 0 everybody has it.</summary>
    public int cost_count { get; init; }
    /// <summary>The standard shell of the second weapon that it gives its tank, or nothing.</summary>
    public string? second_weapon_type { get; init; }

    /// <summary>What the tank's own code makes of it, such as the shots of a magazine.</summary>
    public int extra_param_i1 { get; init; }
    /// <summary>And of this, such as the seconds of a reload.</summary>
    public float extra_param_f1 { get; init; }
}
