using Game.Combat;
using Game.Combat.Damages;

namespace Game.Devices;

/// <summary>Draws tanks towards itself. Who steers against it gets away, if he is faster: with <see cref="Share"/> everybody is.</summary>
public sealed class ConveyorCenter : BeManageredBehaviour
{
    /// <summary>How much higher or lower a tank may be, in metres.</summary>
    const float Height = 2;

    readonly HashSet<NetTankBody> spared = [];

    /// <summary>Metres.</summary>
    public float radius { get; set; } = 4;

    /// <summary>Metres per second.</summary>
    public float offsetSpeed { get; set; } = 5;

    /// <summary>The most of a tank's own speed with which it is drawn. Without it, all are drawn alike.</summary>
    public float? Share { get; init; }

    /// <summary>Whether it leaves those alone that stand still.</summary>
    public bool onlyForMoving { get; init; }

    /// <summary>Whether it draws only the enemies of <see cref="myTank"/>.</summary>
    public bool onlyForEnemy { get; init; } = true;

    /// <summary>Whether it leaves giants alone.</summary>
    public bool onlyForSmall { get; init; }

    /// <summary>Whose it is. It works for his side even if he has left.</summary>
    public Shooter? myTank { get; set; }

    public override int ExecuteWeight() => 50;

    /// <summary>Leaves a tank alone until it has got away once.</summary>
    public void Spare(NetTankBody tank) => spared.Add(tank);

    public override void MFixedUpdate()
    {
        if (spared.Count > 0)
            spared.RemoveWhere(tank => tank.IsDestroyed || !InRegion(tank.Object.Position));
        foreach (var life in BaseLifeObject.LifeObjectsPool)
            if (life is NetTankBody { hp: > 0 } tank && (tank.IsHeldObject || Network.IsServer) && (!onlyForEnemy || IsEnemy(tank))
                && InRegion(tank.Object.Position) && (!onlyForMoving || tank.IsMoving) && !(onlyForSmall && tank.IsGiant) && !spared.Contains(tank))
                tank.ConveyorMove((Object.Position - tank.Object.Position).Normalised() * PaceFor(tank) * Time.Step); // the server allows its driver as much
    }

    public bool InRegion(Vector3 place)
    {
        var way = place - Object.Position;
        return Math.Abs(way.Y) <= Height && new Vector2(way.X, way.Z).Length() <= radius;
    }

    float PaceFor(NetTankBody tank) => Math.Min(offsetSpeed, Share * Math.Abs(tank.EndSpeed) ?? offsetSpeed);

    bool IsEnemy(NetTankBody tank) => myTank is { } own && tank.Object != own.Object && own.IsHostile(tank);
}
