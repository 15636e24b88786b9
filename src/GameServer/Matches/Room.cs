using Game.Data.Matches;

namespace GameServer.Matches;

/// <summary>Friends who want to fight together, each on a seat of his own. The first is the host's.</summary>
sealed class Room
{
    readonly Roommate?[] seats;

    public Room(MatchTeamType type, Roommate host)
    {
        (Type, seats) = (type, new Roommate?[type == MatchTeamType.Customize ? Config.maxPlayerCount : Config.teamSize]);
        seats[0] = host;
    }

    public MatchTeamType Type { get; }

    public bool HasHost => seats[0] != null;

    public Roommate Host => seats[0]!;

    /// <summary>What the host has chosen.</summary>
    public MatchTeamSetting Setting { get; set; } = new();

    /// <summary>Those of them who look for a battle, or are in one.</summary>
    public MatchParty? Party { get; set; }

    /// <summary>With those who have not answered yet.</summary>
    public IEnumerable<Roommate> All => seats.OfType<Roommate>();

    public IEnumerable<Roommate> Members => All.Where(static mate => mate.IsIn);

    public bool IsShared => Members.Skip(1).Any();

    /// <summary>Whether nothing keeps them from their battle.</summary>
    public bool IsReady => IsShared && All.All(static mate => mate.State == MatchTeamPlayerState.JoinedRoomReady);

    /// <summary>What all in it see.</summary>
    public Reply News => new(
        seats.Select(static mate => mate == null ? new() : new MatchTeamSeatInfo(mate.Id, mate.Name, mate.State, mate.Loadout.tank, mate.Loadout.shell)).ToList(), Type, Setting);

    /// <summary>What somebody sees who is in no room. No list at all: games look at the first seat of every list.</summary>
    public static Reply None { get; } = new(JsonValue.Null, MatchTeamType.Team, new MatchTeamSetting());

    public Roommate? Find(int player) => All.FirstOrDefault(mate => mate.Id == player);

    public bool IsFree(int seat) => seat > 0 && seat < seats.Length && seats[seat] == null;

    /// <summary>Gives somebody the seat that the host would like for him or, if that is taken, the first that is free. False if there is none.</summary>
    public bool Seat(Roommate mate, int wanted)
    {
        var seat = IsFree(wanted) ? wanted : Array.IndexOf(seats, null);
        if (seat >= 0)
            seats[seat] = mate;
        return seat >= 0;
    }

    public void Remove(Roommate mate) => seats[Array.IndexOf(seats, mate)] = null;

    /// <summary>All who are in it, as those who look for a battle. Only in a room for two teams a seat says on which side one fights.</summary>
    public IReadOnlyList<MatchMember> Fighters =>
        [.. Members.Select(mate => new MatchMember(mate.Id, mate.Loadout, Type == MatchTeamType.Customize ? Array.IndexOf(seats, mate) : null))];
}
