namespace Game.Data.Identifiers;

/// <summary>What is sold for points: the number is the row in the store, the name is what the game server is asked for.</summary>
public enum PointProductID
{
    p_package1 = 2001,
    p_package2 = 2002,
    p_package3 = 2003,
    p_package4 = 2004,
    p_package5 = 2005,
    p_package6 = 2006,
    p_package7 = 2007,
    p_package8 = 2008,
    p_package9 = 2009,
    p_vampire_shell = 2100,
    p_shell_pack1 = 2101,
    p_shell_pack2 = 2102,
    p_shell_pack3 = 2103,
    p_cmap_extra_sa = 2200,
    p_cmap_extra_pve = 2201,
    p_cmap_extra_pvp = 2202,
    p_cmap_build_pve_permission = 2250,
    p_cmap_build_pvp_permission = 2251,
    p_no_ads_nc = 3002,
    p_rename_card = 3003,
    p_fs_bullet_text_card = 3004,
    p_custom_team_mode = 3005,
    p_custom_team_mode_permanent = 3006,
    p_cmap_pack1 = 4001,
}
