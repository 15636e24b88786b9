using Game.Showcase;

namespace Game.Garage.Home.House;

/// <summary>The tank of a chapter, as small as a mouse. It drives about at the front of its room, and now and then it looks at who looks at it.</summary>
sealed class TinyTank : VComponent
{
    /// <summary>Metres, in a second; and degrees.</summary>
    const float Speed = 0.42f, Turning = 190;

    /// <summary>Metres, whichever tank it is; and at which speed it hops.</summary>
    const float Length = 0.58f, Hop = 4.6f;

    /// <summary>Degrees: towards the player.</summary>
    const float Ahead = 195;

    /// <summary>The corners of the strip that is free.</summary>
    static readonly Vector2 From = new(-0.66f, 0.2f), To = new(0.66f, 0.5f);

    Vector2 place, goal;
    float yaw = Ahead, rest;

    public required RoomModel Room { get; init; }
    public required TankSprings Springs { get; init; }

    /// <summary>Puts one into a room.</summary>
    public static TinyTank Place(TankType type, SceneObject thing, RoomModel room)
    {
        var springs = new SceneObject("springs") { new TankSprings().As(out var hop) };
        thing.Add(new SceneObject("tiny tank") { springs, new TinyTank { Room = room, Springs = hop }.As(out var driver) });
        var tank = VTool_Tank.InstantiateTankModel(type);
        tank.SetParent(springs, keepPlace: false);
        tank.LocalScale = new(Length / Photographer.SizeOf(tank));
        return driver;
    }

    /// <summary>Turns to the player, and hops.</summary>
    public void Greet()
    {
        (goal, rest) = (place, 1.6f);
        Springs.Hop(Hop);
    }

    protected override void OnCreate()
    {
        place = goal = Somewhere();
        Stand();
    }

    protected override void OnUpdate()
    {
        var way = goal - place;
        var isThere = way.Length() < 0.03f;
        if (isThere && (rest -= Time.Delta) <= 0)
            (goal, rest) = (Somewhere(), Chance.Between(0.4f, 2.5f));
        var wanted = isThere ? Ahead : float.RadiansToDegrees(MathF.Atan2(way.X, way.Y));
        var turn = MathF.IEEERemainder(wanted - yaw, 360);
        yaw += Math.Clamp(turn, -Turning * Time.Delta, Turning * Time.Delta);
        if (!isThere && MathF.Abs(turn) < 30)
            place += way / way.Length() * MathF.Min(way.Length(), Speed * Time.Delta);
        Stand();
    }

    static Vector2 Somewhere() => new(Chance.Between(From.X, To.X), Chance.Between(From.Y, To.Y));

    void Stand() => (Object.LocalPosition, Object.LocalRotation) = (Room.At(new(place.X, 0, place.Y)), Space.Turn(0, yaw));
}
