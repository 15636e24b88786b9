using Game.Combat;

namespace Game.Devices.Belts;

/// <summary>Carries along whatever lies or stands on it. Its object is the middle of a square of three metres.</summary>
public sealed class Conveyor : Component, ITriggerListener
{
    const float Half = 1.5f;

    /// <summary>How far a tank may sink into it, in metres.</summary>
    const float Deep = 0.1f;

    /// <summary>Of a ramp that rises by two metres on three.</summary>
    const float Cosine = 0.832f, Sine = 0.554f;

    /// <summary>How many times as fast it carries who stands still. Whoever drives would not get ahead against that.</summary>
    const float Ride = 2;

    [ThreadStatic] static int movedIn;

    /// <summary>Who has been carried in this step. Nobody goes faster because he touches two belts.</summary>
    [field: ThreadStatic] static HashSet<Body> movedObjs => field ??= [];

    /// <summary>Metres per second.</summary>
    public static float conveyor_speed => TableReader.ConstructConfigTable[0].conveyor_speed;

    public ConveyorType conveyorType { get; set; }

    void ITriggerListener.OnTriggerEnter(Collider other) => Carry(other);
    void ITriggerListener.OnTriggerStay(Collider other) => Carry(other);

    void Carry(Collider other)
    {
        if (other.IsTrigger || other.Body is not { } body)
            return;
        if (movedIn != Time.StepCount)
        {
            movedIn = Time.StepCount;
            movedObjs.Clear();
        }
        var tank = body.Object.Find<BaseTankBody>() as NetTankBody;
        var place = Object.PointToLocal(tank?.Object.Position ?? body.WorldCenterOfMass);
        if (tank != null && place.Y < -Deep || Math.Abs(place.X) >= Half || Math.Abs(place.Z) >= Half || !movedObjs.Add(body))
            return;
        var way = MoveVec(place) * conveyor_speed * (tank is { IsMoving: false } ? Ride : 1);
        if (tank != null)
            tank.ConveyorMove(way);
        else if (!body.IsKinematic)
            body.Object.Position += way;
    }

    /// <summary>The way of a step at one metre per second.</summary>
    /// <param name="place">On the belt.</param>
    Vector3 MoveVec(Vector3 place)
    {
        var isFar = place.Z >= -place.X;
        return Time.Step * conveyorType switch
        {
            ConveyorType.moveRight => Object.Right,
            ConveyorType.turnLeft => isFar ? Object.Forward : Object.Right,
            ConveyorType.turnRight => isFar ? -Object.Forward : -Object.Right,
            ConveyorType.moveUp => Object.Right * Cosine + Object.Up * Sine,
            ConveyorType.moveDown => -(Object.Right * Cosine + Object.Up * Sine),
            _ => default,
        };
    }
}
