using Game.Combat;
using Game.Combat.Damages;

namespace Game.Devices;

/// <summary>Draws tanks towards itself. Who steers against it gets away, if he is faster.</summary>
public sealed class ConveyorCenter : BeManageredBehaviour
{
    /// <summary>How much higher or lower a tank may be, in metres.</summary>
    const float Height = 2;

    /// <summary>Metres.</summary>
    public float radius { get; set; } = 4;

    /// <summary>Metres per second.</summary>
    public float offsetSpeed { get; set; } = 5;

    /// <summary>Whether it leaves those alone that stand still.</summary>
    public bool onlyForMoving { get; init; }

    /// <summary>Whether it draws only the enemies of <see cref="myTank"/>.</summary>
    public bool onlyForEnemy { get; init; } = true;

    /// <summary>Whose it is. It works for his side even if he has left.</summary>
    public Shooter? myTank { get; set; }

    public override int ExecuteWeight() => 50;

    public override void MFixedUpdate()
    {
        foreach (var life in BaseLifeObject.LifeObjectsPool)
            if (life is NetTankBody { hp: > 0 } tank && (tank.IsHeldObject || Network.IsServer) && (!onlyForEnemy || IsEnemy(tank))
                && InRegion(tank.Object.Position) && (!onlyForMoving || tank.IsMoving))
                tank.ConveyorMove((Object.Position - tank.Object.Position).Normalised() * offsetSpeed * Time.Step); // the server allows its driver as much
    }

    public bool InRegion(Vector3 place)
    {
        var way = place - Object.Position;
        return Math.Abs(way.Y) <= Height && new Vector2(way.X, way.Z).Length() <= radius;
    }

    bool IsEnemy(NetTankBody tank) => myTank is { } own && tank.Object != own.Object && own.IsHostile(tank);
}
