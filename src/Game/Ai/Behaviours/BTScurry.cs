using Game.Battlefield.Props;

namespace Game.Ai.Behaviours;

/// <summary>Fetches the loot of a <see cref="Larder"/>, then goes to and fro between its cheese and the <see cref="MouseHole"/>s. It vanishes in one, and comes out of another.</summary>
public sealed class BTScurry : BTPatrolBase
{
    enum Errand : byte { Steal, Hide, Eat }

    /// <summary>Seconds for a bite; a hit ends it.</summary>
    const float Meal = 2.8f;

    /// <summary>So near it is there, in metres.</summary>
    const float Near = 1.2f;

    Larder? larder;
    MouseHole[] holes = [];
    MouseHole? hole;
    Errand errand;
    float eaten;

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
        if (errand == Errand.Hide && WayTo(Goal).Length() <= Near)
        {
            var exit = AnyHole();
            hole!.Swallow(btTankController.TankBody!, exit);
            errand = Errand.Eat;
        }
        else
            (errand, hole) = (Errand.Hide, AnyHole());
        (eaten, btTankController.receiveDamage) = (0, false);
        DropPath();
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
