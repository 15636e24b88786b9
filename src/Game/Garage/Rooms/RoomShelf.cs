using Game.Data.Matches;
using Game.Presentation.Cameras;

namespace Game.Garage.Rooms;

/// <summary>The shelf on which the friends of a room stand. A seat is always over its own card of the interface.</summary>
sealed class RoomShelf : VComponent
{
    /// <summary>Units of the screen that a metre of the shelf takes, and the height of its board from the middle.</summary>
    const float UnitsPerMetre = 272, BoardHeight = -28;

    /// <summary>Metres from seat to seat, how large they are, and the gap between two teams.</summary>
    const float Step = 1.25f, SmallStep = 0.73f, SmallSize = 0.6f, Gap = 0.1f;

    /// <summary>So high that nothing keeps the sun away, and so far aside that no shadow of it falls on the lawn.</summary>
    static readonly Vector3 Place = new(36, 24, -30);

    static readonly Color Ours = Color.Hex(0x3D8BF0), Theirs = Color.Hex(0xE8503F);

    readonly SeatBox[] seats = new SeatBox[Config.maxPlayerCount];

    /// <summary>The place for the camera, with the shelf before it. Nobody has to draw it before the player comes for the first time.</summary>
    public static SceneObject Build(out RoomShelf shelf)
    {
        shelf = new();
        var board = Model.Of<RoomShelfModel>().Stand();
        board.Add(new SceneObject("lamp", at: new(-0.6f, 0.9f, -2.6f)) { new PointLight { Color = Color.Hex(0xFFE8C4), Strength = 2.6f, Radius = 5.5f } });
        for (var i = 0; i < shelf.seats.Length; i++)
        {
            var seat = SeatBox.Build($"seat {i}", i < Config.teamSize ? Ours : Theirs);
            shelf.seats[i] = seat.Get<SeatBox>();
            board.Add(seat);
        }
        board.Add(shelf);
        board.Add(new KeepsScale { UnitsPerMetre = UnitsPerMetre, At = new(0, BoardHeight), Front = ToyBoxModel.Depth / 2 });
        return new("room", at: Place, turn: new(7, 0, 0)) { new SceneObject("inside", active: false) { board } };
    }

    /// <summary>The middle of a seat, in units from that of the screen.</summary>
    public static float UnitsTo(int seat, MatchTeamType type) => MetresTo(seat, type) * UnitsPerMetre;

    public void Show(MatchTeamSeatInfo[] infos, MatchTeamType type, bool isHost)
    {
        for (var i = 0; i < seats.Length; i++)
        {
            var seat = seats[i].Object;
            seat.SetActive(i < infos.Length);
            if (i >= infos.Length)
                continue;
            var size = type == MatchTeamType.Customize ? SmallSize : 1;
            (seat.LocalPosition, seat.LocalScale) = (new(MetresTo(i, type), 0, (size - 1) * ToyBoxModel.Depth / 2), new(size)); // all fronts in one line
            seats[i].Show(infos[i], isHost);
        }
    }

    static float MetresTo(int seat, MatchTeamType type) => type == MatchTeamType.Customize
        ? (seat - (Config.maxPlayerCount - 1) / 2f) * SmallStep + (seat < Config.teamSize ? -Gap : Gap) : (seat - (Config.teamSize - 1) / 2f) * Step;
}
