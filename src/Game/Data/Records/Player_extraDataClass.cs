namespace Game.Data.Records;

/// <summary>What only some players may do. There is one such record, number 0.</summary>
public sealed class Player_extraDataClass : SubDataFlager
{
    public int kid { get; set => Keep(ref field, value); }

    /// <summary>Above 0 if he may review the maps of others: how much his word counts.</summary>
    public int cmap_review_weight { get; set => Keep(ref field, value); }
    public int cmap_review_count { get; set => Keep(ref field, value); }

    /// <summary>How many more maps he may have than others: for a single player, for friends against the machine, and for battles.</summary>
    public int cmap_extra_sa { get; set => Keep(ref field, value); }
    public int cmap_extra_pve { get; set => Keep(ref field, value); }
    public int cmap_extra_pvp { get; set => Keep(ref field, value); }
    public bool cmap_build_pve_permission { get; set => Keep(ref field, value); }
    public bool cmap_build_pvp_permission { get; set => Keep(ref field, value); }

    /// <summary>The tank that he hopes to find in a royal loot box.</summary>
    public int royal_gift_box_desired_tank { get; set => Keep(ref field, value); }

    /// <summary>Above 0 while he plays apart from others, because he played against the rules. Odd if he did not really play; 1 if he may appeal.</summary>
    public int forced_into_peace_mode { get; set => Keep(ref field, value); }

    /// <summary>He may set up team battles of his own, for ever.</summary>
    public bool custom_team_mode_permanent { get; set => Keep(ref field, value); }
}
