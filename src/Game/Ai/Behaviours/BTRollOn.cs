using Game.Battlefield.Railways;

namespace Game.Ai.Behaviours;

/// <summary>
/// Drives round and round on the rails of its map, behind the others of its train, and pushes away whoever stands there. Who was thrown off the rails himself
/// drives back to them. Without an engine the train stands.
/// </summary>
public sealed class BTRollOn : BTPatrolBase
{
    /// <summary>Metres per second: of the first, also while it waits for the others, and the most of those who have fallen behind.</summary>
    const float Speed = 4, Patience = 2.4f, Haste = 5.6f;

    /// <summary>Metres from the middle of a car to that of the next one, and by how much faster it drives for each metre that it is farther away.</summary>
    const float Coupled = 2.95f, Pull = 3;

    /// <summary>Metres: it steers to a point of the rails so far ahead, is off them when it is so far away, and then drives to where it can turn into them.</summary>
    const float Ahead = 1.4f, Astray = 1.3f, Approach = 3;

    Rails? rails;

    protected override void OnStartBehaviour()
    {
        rails ??= Scene.Find<Rails>();
        rails?.Join(btTankController.TankBody!);
        btTankController.TankBody!.BuffSpeed.BaseV = Haste;
    }

    protected override void OnEndBehaviour() => DropPath();

    protected override bool UpdateBehaviour()
    {
        if (rails is not { HasEngine: true, Track: var track })
            return true;
        var here = btTankController.Object.Position;
        var place = track.Nearest(here);
        if (WayTo(track.At(place)).Length() > Astray)
        {
            if (!HasPath)
                GetNewPath(track.At(place + Approach));
            Patrol();
            return true;
        }
        DropPath();
        var (before, behind) = rails.GapsAround(btTankController.TankBody!);
        var speed = before <= track.Length / 2 ? Math.Clamp(Speed + Pull * (before - Coupled), 0, Haste)
            : behind is > 2 * Coupled && behind < track.Length ? Patience
            : Math.Min(Speed, rails.LimitAt(place));
        btTankController.AIPushOn(WayTo(track.At(place + Ahead)), speed / Haste);
        return true;
    }
}
