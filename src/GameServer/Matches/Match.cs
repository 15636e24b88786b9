using System.Security.Cryptography;
using Game.Data.Battles;
using Game.Data.Matches;
using Game.Data.Scenes;

namespace GameServer.Matches;

/// <summary>A battle, from the moment when somebody looks for it until it has closed: who is in it, and who may still come.</summary>
/// <param name="since">When it was begun, in seconds of real time.</param>
sealed class Match(BattleKind kind, double since)
{
    /// <summary>Seconds that must be left of a battle for those who come to it.</summary>
    const float LeastRest = 60;

    double openedAt;

    public BattleKind Kind => kind;

    public double Since => since;

    /// <inheritdoc cref="MatchedBattle.Number"/>
    public int Number { get; } = RandomNumberGenerator.GetInt32(1, int.MaxValue);

    public List<Company> Companies { get; } = [];

    /// <summary>All who have a place, or will get one.</summary>
    public IEnumerable<Fighter> Fighters => All.Where(static fighter => !fighter.HasLeft);

    /// <summary>All who have a place, will get one, or have left.</summary>
    public IEnumerable<Fighter> All => Companies.SelectMany(static company => company.Fighters);

    /// <summary>Its scene, as soon as it is drawn.</summary>
    public string? Map { get; set; }

    /// <summary>Null until it is ordered.</summary>
    public IBattleRoom? Room { get; set; }

    /// <summary>Where it listens; 0 until it does.</summary>
    public int Port { get; private set; }

    public bool IsOpen => Port > 0;

    /// <summary>Whether all have been paid, or nobody ever will be.</summary>
    public bool IsOver { get; set; }

    /// <summary>The highest level that a tank has here; 0 for any.</summary>
    public int LevelLimit => Company.LowestOf(Companies.Select(static company => company.LevelLimit));

    public void Open(int port) => (Port, openedAt) = (port, Time.RealNow);

    /// <summary>Whether there is a place that waits for somebody's return.</summary>
    public bool Keeps(int player) => IsOpen && !IsOver && Fighters.Any(fighter => fighter.Id == player && fighter.Seat != null);

    /// <summary>What each of its <see cref="Fighters"/> does now.</summary>
    public IEnumerable<(int Player, BattleState State)> States =>
        from company in IsOver ? [] : Companies
        from fighter in company.Fighters
        where !fighter.HasLeft
        select (fighter.Id, !company.IsAnswered ? BattleState.Searching : fighter is { HasCome: true, IsThere: false } ? BattleState.CutOff : BattleState.Fighting);

    public bool Takes(Company company)
    {
        if (kind.IsExclusive || IsOver || kind != company.Kind || company.IsTeam && Map != null && !ArenaNames.IsForTeams(Map))
            return false;
        if (IsOpen && (Time.RealNow - openedAt > Config.teamFightGameTime - LeastRest || !Fighters.Any()))
            return false; // nearly over, or all have left
        if (All.Any(fighter => fighter.HasLeft && company.Fighters.Any(other => other.Id == fighter.Id)))
            return false; // he has had enough of it
        return FitsLevels(company) && PlanWith(company) != null;
    }

    /// <summary>How little they are what one is looking for; less is better.</summary>
    public double DistanceTo(Company company) =>
        Math.Abs(Companies.Average(static other => other.Experience) - company.Experience) + (company.IsTeam && !Companies.Exists(static other => other.IsTeam) ? 10 : 0);

    /// <summary>Gives those their places who have none yet.</summary>
    public void Seat()
    {
        var plan = PlanWith(null)!;
        foreach (var fighter in Fighters)
            fighter.Seat ??= plan[fighter.Member];
    }

    /// <summary>Whether somebody has come who is against a player, and not the computer alone.</summary>
    public bool HasPeopleAgainst(Fighter fighter) => All.Any(other => other.HasCome && other != fighter
        && (!ArenaNames.IsForTeams(Map!) || SeatPlan.TeamOf(other.Seat!.Value) != SeatPlan.TeamOf(fighter.Seat!.Value)));

    /// <summary>Whoever fights already keeps what his tank has.</summary>
    bool FitsLevels(Company company)
    {
        var limit = Company.LowestOf([LevelLimit, company.LevelLimit]);
        return company.Fighters.All(fighter => fighter.Accepts(limit))
            && (limit == LevelLimit || Fighters.All(fighter => IsOpen ? fighter.Level == Loadout.Within(limit, fighter.Level) : fighter.Accepts(limit)));
    }

    IReadOnlyDictionary<MatchMember, int>? PlanWith(Company? newcomer)
    {
        var taken = Fighters.Select(static fighter => fighter.Seat).OfType<int>();
        var waiting = Companies.Where(static company => !company.IsAnswered);
        return SeatPlan.Make((newcomer == null ? waiting : waiting.Append(newcomer)).Select(static company => company.Party), taken);
    }
}
