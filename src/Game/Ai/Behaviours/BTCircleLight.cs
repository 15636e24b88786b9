using Game.Battlefield.Props;

namespace Game.Ai.Behaviours;

/// <summary>Drives to the nearest lamp that is lit, and round and round it. Busy as long as there is one.</summary>
public sealed class BTCircleLight : BTPatrolBase
{
    /// <summary>Metres: how far it stays from the lamp, and from where on it goes round.</summary>
    const float Radius = 3.3f, Near = 5.5f;

    /// <summary>How much farther the lamp it has chosen may be than another, in metres.</summary>
    const float Faith = 3;

    /// <summary>How wildly it flutters, as a share of its way, and how often in a second.</summary>
    const float Flutter = 0.7f, Beat = 1.3f;

    LampBulb? lamp;

    protected override void OnEndBehaviour() => DropPath();

    protected override bool UpdateBehaviour()
    {
        var mind = btTankController;
        if (Nearest(mind.Object.Position) is not { } nearest)
        {
            lamp = null;
            return true;
        }
        if (nearest != lamp)
        {
            lamp = nearest;
            DropPath();
        }
        var way = WayTo(lamp.Object.Position);
        var distance = way.Length();
        if (distance > Near)
        {
            if (!HasPath)
                GetNewPath(lamp.Object.Position - new Vector3(way.X, 0, way.Y) / distance * Radius);
            Patrol();
            return false;
        }
        DropPath();
        way /= Math.Max(distance, 0.1f);
        var round = new Vector2(way.Y, -way.X) * mind.FavouriteSide;
        var whim = distance - Radius + Flutter * MathF.Sin((float)Time.Now * Beat * MathF.Tau + mind.StartPosition.X);
        mind.AIMoveTowards(round + way * whim);
        return false;
    }

    LampBulb? Nearest(Vector3 place)
    {
        var (nearest, best) = (null as LampBulb, float.MaxValue);
        foreach (var bulb in LampBulb.Lit)
            if (Vector3.Distance(bulb.Object.Position, place) - (bulb == lamp ? Faith : 0) is var distance && distance < best)
                (nearest, best) = (bulb, distance);
        return nearest;
    }
}
