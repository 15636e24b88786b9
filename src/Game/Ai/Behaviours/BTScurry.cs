using Game.Battlefield.Props;
using Game.Combat;

namespace Game.Ai.Behaviours;

/// <summary>
/// Fetches the loot of a <see cref="Larder"/>, then goes to and fro between its cheese and the <see cref="MouseHole"/>s. It vanishes in one, and comes out of another.
/// Where somebody waits for it, it does not go.
/// </summary>
public sealed class BTScurry : BTPatrolBase
{
    enum Errand : byte { Steal, Hide, Eat }

    /// <summary>Seconds for a bite; a hit ends it.</summary>
    const float Meal = 2.8f;

    /// <summary>So near it is there, and so near somebody else keeps it away from there, in metres.</summary>
    const float Near = 1.2f, Shy = 3.5f;

    Larder? larder;
    MouseHole[] holes = [];
    MouseHole? hole;
    Errand errand;
    float eaten;
    bool hasLoot;

    Vector3 Goal => errand switch
    {
        Errand.Steal => larder!.Loot,
        Errand.Hide => hole!.Object.Position,
        _ => larder!.Cheese,
    };

    protected override bool UpdateBehaviour()
    {
        if ((larder ??= Scene.Find<Larder>()) == null)
            return true;
        if (IsGuarded(Goal) && (errand == Errand.Eat || WayTo(Goal).Length() > Near))
            Flee();
        if (!HasPath && WayTo(Goal).Length() > Near)
            GetNewPath(Goal);
        if (!Patrol() && WayTo(Goal).Length() > Near)
            return true;
        if (errand == Errand.Eat && (eaten += Time.Step) < Meal && !btTankController.receiveDamage)
        {
            btTankController.HoldsStill = true;
            return true;
        }
        GoOn();
        return true;
    }

    /// <summary>From the loot and from the cheese into a hole, and from there to the cheese.</summary>
    void GoOn()
    {
        hasLoot |= errand == Errand.Steal;
        if (errand != Errand.Hide || WayTo(Goal).Length() > Near)
        {
            Flee();
            return;
        }
        var exit = AnyHole();
        hole!.Swallow(btTankController.TankBody!, exit);
        Begin(hasLoot ? Errand.Eat : Errand.Steal);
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
        if (holes.Length == 0)
            holes = [.. Scene.FindAll<MouseHole>()];
        var pick = Chance.Between(0, holes.Length - 1);
        return holes[pick] == hole ? holes[(pick + 1) % holes.Length] : holes[pick];
    }
}
