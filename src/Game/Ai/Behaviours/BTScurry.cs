using Game.Battlefield.Props;
using Game.Combat;
using Game.Combat.RunningGear;
using Game.Presentation.Audio;

namespace Game.Ai.Behaviours;

/// <summary>
/// Fetches the loot of a <see cref="Larder"/>, has a bite of its cheese, so sure is it of itself, and goes to and fro between that and the <see cref="MouseHole"/>s. It
/// vanishes in one, and comes out of another. Where somebody waits for it, it does not go. Whatever hits it, it jumps, and bolts into the nearest hole. If it has lost its
/// loot there, it comes back for it.
/// </summary>
public sealed class BTScurry : BTPatrolBase
{
    enum Errand : byte { Steal, Hide, Eat }

    /// <summary>Seconds for a meal, and for each bite of it.</summary>
    const float Meal = 2.8f, Bite = 0.45f;

    /// <summary>How high it jumps with fright, and by how much it is faster from then on, in metres per second.</summary>
    const float Fright = 5, Haste = 0.5f;

    /// <summary>So near it is there, and so near somebody else keeps it away from there, in metres.</summary>
    const float Near = 1.2f, Shy = 3.5f;

    static readonly Vector3 Mouth = new(0, 0, 1.2f);

    Larder? larder;
    MouseHole? hole;
    Errand errand;
    float eaten;

    /// <summary>Whether it is having its meal.</summary>
    public bool IsEating => errand == Errand.Eat && eaten is > 0 and < Meal;

    MouseHole[] Holes => field ??= [.. Scene.FindAll<MouseHole>()];

    Vector3 Goal => errand switch
    {
        Errand.Steal => larder!.Loot ?? btTankController.Object.Position,
        Errand.Hide => hole!.Object.Position,
        _ => larder!.Cheese,
    };

    protected override bool UpdateBehaviour()
    {
        if ((larder ??= Scene.Find<Larder>()) == null)
            return true;
        if (btTankController.receiveDamage)
            Bolt();
        else if (IsGuarded(Goal) && (errand == Errand.Eat || WayTo(Goal).Length() > Near))
            Flee();
        if (!HasPath && WayTo(Goal).Length() > Near)
            GetNewPath(Goal);
        if (!Patrol() && WayTo(Goal).Length() > Near)
            return true;
        if (errand == Errand.Eat && eaten < Meal)
        {
            Nibble();
            return true;
        }
        GoOn();
        return true;
    }

    /// <summary>From the loot to the cheese, from there into a hole, and back.</summary>
    void GoOn()
    {
        if (errand == Errand.Steal && !IsGuarded(larder!.Cheese))
        {
            Begin(Errand.Eat);
            return;
        }
        if (errand != Errand.Hide || WayTo(Goal).Length() > Near)
        {
            Flee();
            return;
        }
        hole!.Swallow(btTankController.TankBody!);
        Begin(larder!.Loot is { } loot && !IsGuarded(loot) ? Errand.Steal : Errand.Eat);
    }

    void Nibble()
    {
        btTankController.HoldsStill = true;
        btTankController.AIRotateTowrads(WayTo(larder!.Object.Position));
        var bites = (int)(eaten / Bite);
        eaten += Time.Step;
        if ((int)(eaten / Bite) == bites)
            return;
        var tank = btTankController.Object;
        tank.FindBelow<DamperBody>()?.HeadUp(false);
        Template.Make("Props/FlyingCrumbs", at: Scene.Active.PointToLocal(tank.PointToWorld(Mouth)));
        HouseSounds.Nibble.PlayAt(tank.Position);
    }

    void Bolt()
    {
        var tank = btTankController.TankBody!;
        tank.AddAbsoluteVelocity(new(0, Fright, 0));
        tank.BuffSpeed.BaseV += Haste;
        hole = Holes.MinBy(hole => IsGuarded(hole.Object.Position) ? float.MaxValue : WayTo(hole.Object.Position).Length());
        Begin(Errand.Hide);
    }

    void Flee()
    {
        hole = AnyHole();
        Begin(Errand.Hide);
    }

    void Begin(Errand next)
    {
        (errand, eaten, btTankController.receiveDamage) = (next, 0, false);
        DropPath();
    }

    /// <summary>Whether somebody waits for it there.</summary>
    bool IsGuarded(Vector3 place)
    {
        foreach (var life in BaseLifeObject.LifeObjectsPool)
            if (life.hp > 0 && Vector3.Distance(life.Object.Position, place) < Shy && btTankController.TankBody!.IsRealHostile(life))
                return true;
        return false;
    }

    /// <summary>But not the last one.</summary>
    MouseHole AnyHole()
    {
        var pick = Chance.Between(0, Holes.Length - 1);
        return Holes[pick] == hole ? Holes[(pick + 1) % Holes.Length] : Holes[pick];
    }
}
