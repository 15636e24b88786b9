using Game.Combat;

namespace Game.Ai.Behaviours;

/// <summary>
/// Looks for a better place while it fights. It compares some around it: how far they are from its enemy, whether they lie on its favourite side,
/// whether he can see it there while it loads, whether a shot gets through from there, and whether a friend is there already.
/// </summary>
public sealed class BTManoeuvre : BTPatrolBase
{
    const int Choices = 8;

    /// <summary>Metres between friends below which both are in each other's way, and what that counts.</summary>
    const float Elbowroom = 4, Crowd = 3;

    /// <summary>What it counts if a wall or the edge of a bank would stop every shot from there.</summary>
    const float Useless = 4;

    /// <summary>How many seconds it keeps going round on the same side.</summary>
    const float Persistence = 6;

    float sideTime;

    /// <summary>Who has to come near goes nearer than he can reach: his enemy drives, too.</summary>
    const float Closer = 0.75f;

    /// <summary>How far from its enemy it likes to be, in metres, if its gun reaches so far.</summary>
    public float distance { get; init; } = 8;

    /// <summary>How far it goes until it thinks again, in metres.</summary>
    public float stride { get; init; } = 3;

    /// <summary>How much it likes to go round its enemy, and to be out of his sight while it loads: what a metre nearer or farther counts is 1.</summary>
    public float flanking { get; init; } = 1;

    /// <inheritdoc cref="flanking"/>
    public float caution { get; init; }

    protected override void OnEndBehaviour() => DropPath();

    protected override bool UpdateBehaviour()
    {
        if ((sideTime -= Time.Step) < 0)
        {
            sideTime = Persistence * Chance.Between(0.5f, 1.5f);
            btTankController.FavouriteSide = Chance.Between(0, 1) * 2 - 1;
        }
        if (btTankController.target is { } enemy && WantsToStroll())
            StrollTo(BestPlace(enemy, isHiding: caution > 0 && !btTankController.AIFinisheCD()));
        Patrol();
        return true;
    }

    Vector3 BestPlace(BaseLifeObject target, bool isHiding)
    {
        var (here, enemy) = (btTankController.Object.Position, target.Object.Position);
        var wanted = Math.Min(distance, (btTankController.turret?.Range ?? distance) * Closer);
        var (best, most) = (btTankController.StartPosition, float.MinValue);
        var first = Chance.Between(0, MathF.Tau);
        for (var i = 0; i < Choices; i++)
        {
            var (sine, cosine) = MathF.SinCos(first + MathF.Tau * i / Choices);
            var way = new Vector3(sine, 0, cosine);
            var place = here + way * stride;
            if (!btTankController.IsGround(place) || !btTankController.IsGround(here + way * (stride / 2)))
                continue;
            var toEnemy = (enemy - here) with { Y = 0 };
            var right = new Vector3(toEnemy.Z, 0, -toEnemy.X).Normalised();
            var worth = -Math.Abs(Vector3.Distance(place, enemy) - wanted)
                + Vector3.Dot(way, right) * btTankController.FavouriteSide * flanking
                - btTankController.FriendsNear(place, Elbowroom) * Crowd
                + Chance.Next();
            if (isHiding && btTankController.IsHidden(place, enemy))
                worth += caution;
            else if (!isHiding && btTankController.turret!.PartInReach(target, from: place) == null)
                worth -= Useless;
            if (worth > most)
                (best, most) = (place, worth);
        }
        return best;
    }
}
