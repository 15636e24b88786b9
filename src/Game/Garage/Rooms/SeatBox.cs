using Game.Data.Matches;
using Game.Showcase;

namespace Game.Garage.Rooms;

/// <summary>
/// A place on the shelf. Free, it has a grey card; whoever has been asked is still in a parcel, and whoever has come has a toy box. When he is ready, its lid
/// flips up, its eyes light, its key turns, and out comes his tank.
/// </summary>
sealed class SeatBox : VComponent
{
    /// <summary>Degrees of the lid: open, and while he is still rummaging in the box.</summary>
    const float Open = -112, Ajar = -16;

    /// <summary>Metres that his tank comes up, and the length of its hull.</summary>
    const float Up = ToyBoxModel.Height - 0.05f, TankLength = 0.78f;

    /// <summary>Degrees a second that the key turns, and how much faster while they look for a battle.</summary>
    const float KeyTurn = 130, Hurry = 4;

    /// <summary>Seconds from wobble to wobble of the parcel, and from hop to hop of those who look for a battle.</summary>
    const double Wobble = 1.6, Beat = 0.9;

    Spring lid = new(210, 13), lift = new(150, 12), arrival = new(330, 15);
    SceneObject card = null!, parcel = null!, box = null!, plus = null!, cover = null!, key = null!, plate = null!, stand = null!;
    Vector3 plateAtRest;
    Quaternion coverAtRest, keyAtRest;
    SceneObject? tank, shown;
    TankType tankType;
    MatchTeamPlayerState state;
    float angle, size;

    public required Color Side { get; init; }

    public static SceneObject Build(string name, Color side) => new(name) { new SceneObject("thing"), new SeatBox { Side = side } };

    /// <param name="isHost">Whether the player could ask somebody to come.</param>
    public void Show(MatchTeamSeatInfo seat, bool isHost)
    {
        var thing = seat.id < 1 ? card : seat.state == MatchTeamPlayerState.Idle && !IsOwn(seat) ? parcel : box;
        plus.SetActive(isHost);
        if (thing != shown)
        {
            foreach (var other in new[] { card, parcel, box })
                other.SetActive(other == thing);
            if (shown != null)
            {
                arrival.Jump(-0.5f);
                (thing == parcel ? RoomSounds.Parcel : thing == box ? RoomSounds.Box : RoomSounds.Card).Play();
            }
            shown = thing;
        }
        if (IsReady(seat.state) != IsReady(state) && shown == box && seat.state != MatchTeamPlayerState.InGame)
            (IsReady(seat.state) ? RoomSounds.Lid : RoomSounds.Shut).Play();
        state = seat.state;
        box.Part("awake").SetActive(IsReady(state));
        box.Part("asleep").SetActive(!IsReady(state));
        if (thing == box && IsReady(state))
            Bring(seat.tank);
    }

    protected override void OnCreate()
    {
        var thing = Object.Find("thing")!;
        thing.Add(card = Model.Of<SeatCardModel>().Stand(Side));
        thing.Add(parcel = Model.Of<ParcelModel>().Stand());
        thing.Add(box = Model.Of<ToyBoxModel>().Stand(Side));
        (plus, cover, key, plate, stand) = (card.Part("plus"), box.Part("lid"), box.Part("key"), box.Part("lift"), box.Part("tank"));
        (coverAtRest, keyAtRest, plateAtRest) = (cover.LocalRotation, key.LocalRotation, plate.LocalPosition);
        parcel.SetActive(false);
        box.SetActive(false);
    }

    protected override void OnUpdate()
    {
        var (now, isOpen) = (Time.RealNow, state >= MatchTeamPlayerState.JoinedRoomReady);
        arrival.Follow(0, Time.RealDelta);
        var thing = Object.Find("thing")!;
        thing.LocalScale = new(1 - arrival.Value * 0.5f, 1 + arrival.Value, 1 - arrival.Value * 0.5f);
        if (shown == parcel)
        {
            var part = (float)(now % Wobble / Wobble);
            var swing = part < 0.5f ? MathF.Sin(part * 2 * MathF.Tau * 2.5f) * (1 - 2 * part) : 0;
            (parcel.LocalRotation, parcel.LocalPosition) = (Space.Turn(0, 4 * swing, 7 * swing), new(0, 0.035f * MathF.Abs(swing), 0));
        }
        else if (shown == box)
            Live(now, isOpen);
        else if (plus.IsActive)
            plus.LocalScale = new(1 + 0.06f * MathF.Sin((float)(now % 2 * MathF.PI)));
    }

    static bool IsReady(MatchTeamPlayerState state) => state is MatchTeamPlayerState.JoinedRoomReady or MatchTeamPlayerState.Matching;

    /// <summary>The player himself is never in a parcel, also before there is a room.</summary>
    static bool IsOwn(MatchTeamSeatInfo seat) => seat.id == PlayerData.Singleton.playerData?.id;

    void Live(double now, bool isOpen)
    {
        var rummages = state == MatchTeamPlayerState.JoinedRoomConfig;
        lid.Follow(isOpen ? Open : rummages ? Ajar + 9 * MathF.Sin((float)(now % 10) * 9) : 0, Time.RealDelta);
        lift.Follow(IsReady(state) ? 1 : 0, Time.RealDelta);
        cover.LocalRotation = coverAtRest * Space.Turn(MathF.Min(lid.Value, 0), 0, 0);
        plate.LocalPosition = plateAtRest + new Vector3(0, Up * lift.Value, 0);
        if (tank.Alive() is { } driver)
        {
            driver.SetActive(lift.Value > 0.02f && state != MatchTeamPlayerState.InGame);
            driver.LocalScale = new(size * Math.Clamp(0.4f + 0.6f * lift.Value, 0.4f, 1)); // or it would not fit into the box
        }
        if (IsReady(state))
            angle = (angle + KeyTurn * (state == MatchTeamPlayerState.Matching ? Hurry : 1) * Time.RealDelta) % 360;
        key.LocalRotation = keyAtRest * Space.Turn(0, 0, angle);
        var hop = state == MatchTeamPlayerState.Matching ? MathF.Abs(MathF.Sin((float)((now + Object.SiblingIndex * 0.15) / Beat % 1) * MathF.PI)) : 0;
        box.LocalPosition = new(0, 0.07f * hop, 0);
        box.LocalRotation = rummages ? Space.Turn(0, 0, 1.2f * MathF.Sin((float)(now % 10) * 17)) : Quaternion.Identity;
    }

    void Bring(TankType type)
    {
        if (tank.Alive() != null && type == tankType)
            return;
        tank.Alive()?.Destroy();
        tank = VTool_Tank.InstantiateTankModel(tankType = type);
        size = TankLength / Photographer.SizeOf(tank);
        foreach (var part in tank.FindAllBelow<ModelView>(inactive: true))
            part.TeamColor = Side;
        tank.SetParent(stand, keepPlace: false);
    }
}
