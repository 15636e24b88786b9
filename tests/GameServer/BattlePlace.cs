using Game.Data.Battles;
using GameServer;
using GameServer.Desks;
using GameServer.Matches;
using Tests.GameNet;

namespace Tests.GameServer;

/// <summary>A game server whose battles the test leads by hand.</summary>
sealed class BattlePlace
{
    public BattlePlace(bool isAtHome = false)
    {
        (Desk.StartBattle, Desk.IsAtHome, Visitor.FrameTime) = (Start, isAtHome, 0);

        IBattleRoom Start(BattleOrder order, IBattleListener listener)
        {
            Rooms.Add(new(order, listener, 2077 + Rooms.Count));
            return Rooms[^1];
        }
    }

    public Place Place { get; } = new();
    public List<TestRoom> Rooms { get; } = [];
    public MatchDesk Desk => Place.Get<MatchDesk>();

    /// <summary>A new player logs in.</summary>
    /// <inheritdoc cref="Visitor(int, string)" path="/param"/>
    public (Guest Guest, Player Player) Enter(string from = "127.0.0.1")
    {
        var guest = Place.Enter(from);
        return (guest, Place.Register.Online[(int)guest.Register()["id"]!.Content!]);
    }

    /// <summary>Somebody presses PLAY, and the server has heard it.</summary>
    public static void Play(Guest guest, string loadout = """{"tank":1}""")
    {
        guest.Send(2100, new JsonValue { ["0"] = loadout }.ToJson());
        guest.Ask(60);
    }

    /// <summary>All of them are in a battle of their own.</summary>
    public TestRoom Begin(MatchTeamType type, params (Guest Guest, Player Player)[] people)
    {
        Desk.Seek(new([.. people.Select(static (entry, seat) => new MatchMember(entry.Player.Id, new(), seat))], type, new()));
        for (var i = 0; i < 10 && Rooms is not [.., { Seats.Count: 0 }]; i++)
            Wait(0.5f);
        Rooms[^1].Open();
        return Rooms[^1];
    }

    public static void Wait(float seconds) => Application.Current.Frame(seconds);
}
