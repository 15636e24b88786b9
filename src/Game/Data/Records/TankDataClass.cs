namespace Game.Data.Records;

/// <summary>A tank that the player has, and how far it is upgraded.</summary>
public sealed class TankDataClass : SubDataFlager
{
    /// <summary>A <see cref="TankType"/>.</summary>
    public int tank_id { get; set => Keep(ref field, value); }
    public int tank_level { get; set => Keep(ref field, value); }
    public int health { get; set => Keep(ref field, value); }
    public int armor { get; set => Keep(ref field, value); }
    public int damage { get; set => Keep(ref field, value); }
    public int inner_defence { get; set => Keep(ref field, value); }
    public int skill1 { get; set => Keep(ref field, value); }
    public int skill2 { get; set => Keep(ref field, value); }

    /// <summary>Done with it in online battles today.</summary>
    public int daily_damage { get; set => Keep(ref field, value); }
    public int daily_kill { get; set => Keep(ref field, value); }
    public int daily_win { get; set => Keep(ref field, value); }

    /// <summary>What it has done since Monday.</summary>
    public int weekly_damage { get; set => Keep(ref field, value); }
    public int weekly_kill { get; set => Keep(ref field, value); }
    public int weekly_win { get; set => Keep(ref field, value); }

    /// <summary>The column that counts how far a property is improved; empty if there is no such property.</summary>
    public static string ColumnOf(TankProperty property) => property switch
    {
        TankProperty.TankLevel => nameof(tank_level),
        TankProperty.Health => nameof(health),
        TankProperty.Armor => nameof(armor),
        TankProperty.Damage => nameof(damage),
        TankProperty.InnerDefence => nameof(inner_defence),
        TankProperty.Skill1 => nameof(skill1),
        TankProperty.Skill2 => nameof(skill2),
        _ => "",
    };
}
