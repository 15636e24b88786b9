using System.Net;
using Game.Data.Battles;
using Game.Data.Matches;
using GameServer.Matches;

namespace GameServer.Desks;

/// <summary>
/// Finds a battle for everybody who wants one, within seconds: his own, if he has been cut off; else one with other people in it; else one against the
/// computer alone.
/// </summary>
sealed partial class MatchDesk : Desk
{
    /// <summary>Seconds in which people can find each other, if there are others. Then the battle is ordered, and needs one more to begin.</summary>
    const double Gathering = 3;

    /// <summary>Seconds after which everybody has an answer: his game gives up after 8.</summary>
    const double LongestSearch = 5.5;

    const int BattlesPerCore = 4;

    readonly List<Match> matches = [];

    /// <inheritdoc cref="ServerSettings.StartBattle"/>
    public Func<BattleOrder, IBattleListener, IBattleRoom>? StartBattle { get; set; }

    /// <summary>Whether nobody comes from other machines.</summary>
    public bool IsAtHome { get; set; } = true;

    /// <inheritdoc cref="ServerSettings.Name"/>
    public string Name { get; set; } = "";

    public PlayersMaps BuiltMaps => field ??= new(Object.Get<MapDesk>().Maps);

    public int MostBattles { get; set; } = BattlesPerCore * Environment.ProcessorCount;

    public override void Init()
    {
        Answer<MatchPlayerSetting>(Msg.MATCH_TEAM_REQUEST_MATCH, Seek);
        Answer(Msg.FREESUPPLY_PVP_AD_BONUS, BattlePay.PayCard);
        Accounts.Entered += player => told.Remove(player.Id);
        Accounts.Left += player =>
        {
            if (SearchOf(player.Id) is { Party.Type: MatchTeamType.Single } search)
                GiveUp(search.Party);
        };
    }

    /// <summary>Finds a battle for all of them. They are told where it is, or that there is none.</summary>
    public void Seek(MatchParty party)
    {
        var fighters = party.Members.Where(member => Accounts.Online.ContainsKey(member.Player)).Select(member => new Fighter(Accounts.Online[member.Player], member)).ToList();
        if (fighters.Count == 0)
        {
            party.Changed?.Invoke(MatchTeamState.Idle);
            return;
        }
        var company = new Company(party, fighters, BattleKind.For(party, Accounts.Online[fighters[0].Id], IsAtHome), Time.RealNow);
        if (fighters.Exists(fighter => Fits(Accounts.Online[fighter.Id]) != MatchErrorCode.Success))
        {
            Refuse(company, MatchErrorCode.VersionNotSame);
            return;
        }
        var match = matches.Where(match => match.Takes(company)).MinBy(match => match.DistanceTo(company));
        if (match == null && matches.Count < MostBattles && StartBattle != null)
            matches.Add(match = new(company.Kind, Time.RealNow));
        if (match == null)
        {
            Refuse(company);
            return;
        }
        match.Companies.Add(company);
        party.Changed?.Invoke(MatchTeamState.Matching);
        if (match.IsOpen)
            Admit(match);
        else
            OrderIfReady(match);
    }

    /// <summary>Whether he is in a battle, or one waits for his return.</summary>
    public bool Expects(int player) => matches.Exists(match => match.Keeps(player));

    /// <summary>They do not want to fight any more. If they are in a battle already, that goes on.</summary>
    public void GiveUp(MatchParty party)
    {
        foreach (var match in matches.ToArray())
            if (match.Companies.RemoveAll(company => company.Party == party && !company.IsAnswered) > 0 && match.Companies.Count == 0)
                End(match);
    }

    protected override void OnUpdate()
    {
        foreach (var match in matches.ToArray())
        {
            OrderIfReady(match);
            foreach (var company in match.Companies.FindAll(static company => !company.IsAnswered && Time.RealNow - company.Since > LongestSearch))
            {
                GiveUp(company.Party);
                Refuse(company);
            }
        }
        TellStates();
    }

    void OrderIfReady(Match match)
    {
        var isReady = match.Kind.IsExclusive || match.Fighters.Count() == Config.maxPlayerCount || Time.RealNow - match.Since >= Gathering || !AreOthersFree;
        if (!isReady || match.Map != null)
            return;
        try
        {
            var order = OrderForm.Fill(match, BuiltMaps);
            match.Map = order.Map;
            match.Room = StartBattle!(order, new Messenger(actor, this));
        }
        catch (Exception error)
        {
            DLoger.LError($"No battle can be started: {error.Message}");
            Drop(match);
        }
    }

    /// <summary>Somebody has pressed PLAY.</summary>
    Reply Seek(Player player, MatchPlayerSetting loadout)
    {
        if (Fits(player) is not MatchErrorCode.Success and var obstacle)
            return No(obstacle);
        if (!Object.Get<ReportDesk>().MayFight(player))
            return No(MatchErrorCode.CreateRoomFailedAlreadyInARoom); // he has been told why
        if (matches.Find(match => match.Keeps(player.Id)) is { } former)
        {
            Expect(former, former.Fighters.First(fighter => fighter.Id == player.Id)); // with the password of this login
            return PlaceOf(former, player);
        }
        if (Object.Get<RoomDesk>().MaySeekAlone(player) is not MatchErrorCode.Success and var refusal)
            return No(refusal);
        Accounts.Then(() =>
        {
            if (SearchOf(player.Id) is { } earlier)
                GiveUp(earlier.Party);
            Seek(new MatchParty([new(player.Id, loadout)], MatchTeamType.Single, new()));
        });
        return Reply.Later;
    }

    Company? SearchOf(int player) =>
        matches.SelectMany(static match => match.Companies).FirstOrDefault(company => !company.IsAnswered && company.Fighters.Any(fighter => fighter.Id == player));

    /// <summary>Whether anybody could still join: all who are here and in no battle.</summary>
    bool AreOthersFree => Accounts.Online.Count > matches.Where(static match => !match.IsOver).SelectMany(static match => match.Fighters)
        .Count(fighter => Accounts.Online.ContainsKey(fighter.Id));

    /// <summary>Whether his game would show the battles of this server as they are.</summary>
    static MatchErrorCode Fits(Player player) => player.Version < STool.VersionToInt(Application.Version) ? MatchErrorCode.PVPVersionTooLow
        : player.Build != null && player.Build != Application.Current.Build ? MatchErrorCode.VersionNotSame : MatchErrorCode.Success;

    void Refuse(Company company, MatchErrorCode why = MatchErrorCode.NotRoom)
    {
        Tell(company, _ => No(why));
        company.Party.Changed?.Invoke(MatchTeamState.Idle);
    }

    void Tell(Company company, Func<Player, Reply> reply)
    {
        foreach (var fighter in company.Fighters)
            if (Accounts.Online.TryGetValue(fighter.Id, out var player))
                Accounts.Tell(player, Msg.MATCH_TEAM_REQUEST_MATCH, reply(player));
    }

    /// <summary>Where he has found this server, he finds its battles.</summary>
    Reply PlaceOf(Match match, Player player)
    {
        var host = player.conn!.Host;
        return new(MatchErrorCode.Success, Name.Length == 0 || IPAddress.IsLoopback(IPAddress.Parse(host)) ? host : Name, match.Port, match.Number, Accounts.ServerRun);
    }

    static Reply No(MatchErrorCode code) => new(code, "", 0);
}
