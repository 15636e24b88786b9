namespace GameServer.Matches;

/// <summary>Somebody in a <see cref="Match"/>.</summary>
sealed class Fighter(Player player, MatchMember member)
{
    readonly bool acceptsLess = player.MainData!.allow_match_low_room || player.MainData.match_level_limit > 0;

    /// <summary>His account.</summary>
    public int Id { get; } = player.Id;

    public MatchMember Member { get; } = member;

    /// <summary>Of the tank that he comes with, from 0.</summary>
    public int Level { get; } = Loadout.LevelOf(player, member.Loadout);

    /// <summary>The highest tank level that he wants to meet; 0 for any.</summary>
    public int LevelLimit { get; } = player.MainData.match_level_limit;

    /// <summary>How much he has fought already: 0 for a beginner, 3 for a veteran.</summary>
    public int Experience { get; } = ExperienceOf(player.MainData.total_pvp_times);

    /// <summary>His place, once the battle has begun to wait for him.</summary>
    public int? Seat { get; set; }

    /// <summary>Whether he has ever been in the battle.</summary>
    public bool HasCome { get; set; }

    /// <summary>Whether he is in it now.</summary>
    public bool IsThere { get; set; }

    /// <summary>Whether he has left it for good.</summary>
    public bool HasLeft { get; set; }

    /// <summary>Whether he can be where no tank counts for more than a level. His own may have to do without some of what it has.</summary>
    public bool Accepts(int limit) => Level == Loadout.Within(limit, Level) || acceptsLess;

    static int ExperienceOf(int battles)
    {
        var config = TableReader.DefaultConfig;
        int[] steps = [config.pvp_new_player_threshold, config.pvp_middle_player_threshold, config.pvp_high_player_threshold];
        return steps.Count(step => battles >= step);
    }
}
