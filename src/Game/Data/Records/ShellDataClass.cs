namespace Game.Data.Records;

/// <summary>A shell that the player has.</summary>
public sealed class ShellDataClass : SubDataFlager
{
    /// <summary>An <see cref="ExplosionObjectType"/>.</summary>
    public int shell_id { get; set => Keep(ref field, value); }

    /// <summary>0 to <see cref="Config_Common.MAX_SHELL_LEVEL"/>.</summary>
    public int shell_level { get; set => Keep(ref field, value); }

    /// <summary>Fragments pay for its next level; what is left over can be sold.</summary>
    public int shell_frag_count { get; set => Keep(ref field, value); }

    /// <summary>Done with it in online battles today.</summary>
    public int daily_damage { get; set => Keep(ref field, value); }
    public int daily_kill { get; set => Keep(ref field, value); }
    public int daily_win { get; set => Keep(ref field, value); }

    /// <summary>What it has done since Monday.</summary>
    public int weekly_damage { get; set => Keep(ref field, value); }
    public int weekly_kill { get; set => Keep(ref field, value); }
    public int weekly_win { get; set => Keep(ref field, value); }
}
