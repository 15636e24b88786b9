using Game.Ai.Trees;
using Game.Combat;

namespace Game.Ai.Behaviours;

/// <summary>
/// Stays where it is, and turns as slowly as a cork in a bottle: to its enemy, to whom it hears or who has hit it, and back to where it looked at first when all is quiet.
/// </summary>
public sealed class BTFillGap : BTBehaviour
{
    /// <summary>How far it hears engines, in metres, and for how many seconds it remembers a hit.</summary>
    const float Earshot = 10, Memory = 5;

    /// <summary>
    /// Seconds for which it wonders where its enemy has gone, or whom it hears, before it thinks of looking behind itself; and so many more if he has flown away.
    /// </summary>
    const float Wonder = 1.5f, Marvel = 1;

    /// <summary>As heavy as a hundred tanks: neither friends who want to get through push it out, nor who has got behind it.</summary>
    const float Mass = 1400;

    Vector2? home;
    double hitAt = double.MinValue, seenAt = double.MinValue, quietAt = double.MinValue;

    /// <summary>Seconds that it takes to look behind itself.</summary>
    public float HalfTurn { get; init; } = 3;

    /// <summary>Looks again where it looked at first, as if nobody had been there.</summary>
    public void BeginAnew()
    {
        if (home is not { } way || btTankController.TankBody is not { hp: > 0 } tank)
            return;
        btTankController.LoseTarget();
        tank.Object.Rotation = Space.Look(new(way.X, 0, way.Y));
        seenAt = quietAt = Time.Now;
    }

    protected override void OnStartBehaviour()
    {
        var tank = btTankController.TankBody!;
        tank.RotateThreshold = 180 / HalfTurn * Time.Step;
        if (home != null)
            return;
        home = btTankController.Object.Forward.XZ_To_Vector2();
        var (body, usual) = (tank.RigidBody!, tank.RigidBody!.Mass);
        body.Mass = Mass;
        tank.onDead += _ => body.Mass = usual; // one can push a wreck out of the gap
    }

    protected override bool UpdateBehaviour()
    {
        var mind = btTankController;
        if (mind.receiveDamage)
            (hitAt, mind.receiveDamage) = (Time.Now, false);
        if (mind.target != null)
        {
            seenAt = Time.Now;
            if (mind.target is BaseTankBody { HasCollision: false })
                (seenAt, mind.HoldsStill) = (Time.Now + Marvel, true); // who flies over it is gone before it looks up
            else
                mind.StandAndAim();
        }
        else if (Time.Now - seenAt < Wonder)
            return true;
        else if (mind.HearEngine(Earshot) is not { } guest)
        {
            quietAt = Time.Now;
            mind.AIRotateTowrads(Time.Now - hitAt < Memory ? (mind.damageSourcePos - mind.Object.Position).XZ_To_Vector2() : home!.Value);
        }
        else if (Time.Now - quietAt > Wonder)
            mind.AIRotateTowrads((guest.Object.Position - mind.Object.Position).XZ_To_Vector2());
        return true;
    }
}
