using Game.Data.Battles;
using GameServer.Matches;

namespace GameServer.Desks;

// What becomes of the battles: they open, people come and go, and in the end all are paid.
sealed partial class MatchDesk : IBattleListener
{
    protected override void OnDestroy()
    {
        Parallel.ForEach(matches, static match => match.Room?.Dispose());
        base.OnDestroy();
    }

    void IBattleListener.OnOpen(IBattleRoom room, int port)
    {
        if (MatchOf(room) is not { } match)
            return;
        match.Open(port);
        Admit(match);
    }

    void IBattleListener.OnCame(IBattleRoom room, int player)
    {
        if (Find(room, player) is (_, { } fighter))
            fighter.HasCome = fighter.IsThere = true;
    }

    /// <summary>Who has left has lost, and may fight elsewhere. The place of somebody whose line has broken waits for him.</summary>
    void IBattleListener.OnGone(IBattleRoom room, int player, bool isWanted)
    {
        if (Find(room, player) is not ({ IsOver: false } match, { } fighter))
            return;
        fighter.IsThere = false;
        if (!isWanted)
            return;
        fighter.HasLeft = true;
        room.Forget(player);
        Accounts.Do(() => BattlePay.Forfeit(Accounts.With(player)!, match.Kind.Type, match.HasPeopleAgainst(fighter)));
        Object.Get<RoomDesk>().ComeBack(player);
        if (!match.Fighters.Any())
            End(match);
    }

    /// <summary>All are paid together, or nobody is: then they see a result without pay.</summary>
    void IBattleListener.OnOver(IBattleRoom room, PVPBattleReport report, Action<IReadOnlyList<PVPSettle>> pay)
    {
        if (MatchOf(room) is not { IsOver: false } match)
            return;
        match.IsOver = true;
        try
        {
            Accounts.Do(() =>
            {
                var settles = (
                    from company in match.Companies
                    from fighter in company.Fighters
                    where fighter is { HasCome: true, HasLeft: false }
                    let player = Accounts.With(fighter.Id)
                    where player != null // or the others would suffer for his lost account
                    select BattlePay.Give(player, report, match.Kind.Type, company.IsTeam, match.HasPeopleAgainst(fighter))).ToList();
                foreach (var idler in settles.Where(settle => report.idlers.Contains(settle.id)))
                    Explain(Accounts.With(idler.id)!, "battle_idle_unpaid");
                int[] people = [.. match.Fighters.Where(static fighter => fighter.HasCome).Select(static fighter => fighter.Id)];
                int[] idlers = [.. report.idlers.Where(idler => report.playerReports.Any(line => line.id == idler))]; // who was cut off could do nothing
                Object.Get<ReportDesk>().Introduce(match.Number, people, idlers);
                Accounts.Then(() => pay(settles));
            }, refuse: _ => pay([]));
        }
        catch (Exception error)
        {
            DLoger.LError($"The battle on {match.Map} could not be paid: {error.Message}\r\n{error.StackTrace}");
            pay([]);
        }
        Free(match);
    }

    void IBattleListener.OnClosed(IBattleRoom room, string? why)
    {
        if (MatchOf(room) is not { } match)
            return;
        if (why != null)
            Log.Info($"The battle on {match.Map} has ended early, and pays nobody: {why}");
        Drop(match);
    }

    /// <summary>Nobody will come to a battle any more.</summary>
    void End(Match match)
    {
        Drop(match);
        if (match.Room is { } room)
            Task.Run(room.Dispose); // which waits until it has ended
    }

    /// <summary>Tells those who wait for a battle where it is.</summary>
    void Admit(Match match)
    {
        match.Seat();
        foreach (var company in match.Companies.FindAll(static company => !company.IsAnswered))
        {
            company.IsAnswered = true;
            foreach (var fighter in company.Fighters)
                Expect(match, fighter);
            Tell(company, player => PlaceOf(match, player));
            company.Party.Changed?.Invoke(MatchTeamState.InGame);
        }
    }

    void Expect(Match match, Fighter fighter)
    {
        if (Accounts.Online.TryGetValue(fighter.Id, out var player))
            match.Room!.Expect(fighter.Seat!.Value, Loadout.Of(player, fighter.Member.Loadout, match.LevelLimit, Object.Get<RankDesk>().PlaceOf(player.Id)));
    }

    /// <summary>Nothing more comes of a battle: who has waited for it hears so, and all others can do something else.</summary>
    void Drop(Match match)
    {
        matches.Remove(match);
        foreach (var company in match.Companies.FindAll(static company => !company.IsAnswered))
            Refuse(company);
        if (!match.IsOver)
            Free(match);
    }

    static void Free(Match match)
    {
        match.IsOver = true;
        foreach (var company in match.Companies)
            if (company.IsAnswered)
                company.Party.Changed?.Invoke(MatchTeamState.Idle);
    }

    Match? MatchOf(IBattleRoom room) => matches.Find(match => match.Room == room);

    (Match? Match, Fighter? Fighter) Find(IBattleRoom room, int player) =>
        MatchOf(room) is { } match ? (match, match.Fighters.FirstOrDefault(fighter => fighter.Id == player)) : default;
}
