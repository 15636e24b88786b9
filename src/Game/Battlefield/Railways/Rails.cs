using Game.Combat;

namespace Game.Battlefield.Railways;

/// <summary>The rails of a map, and who drives on them.</summary>
public sealed class Rails : Component
{
    /// <summary>Seconds for which the train stands in its station, metres before which it brakes, and its speed there for each metre that is left.</summary>
    const float Halt = 6, Braking = 5, Pace = 0.9f;

    readonly List<BaseTankBody> train = [];
    double? leavesAt;

    public required Track Track { get; init; }

    /// <summary>Where the engine stops each time it comes by.</summary>
    public required Vector3 Station { get; init; }

    /// <summary>Whether somebody pulls the train.</summary>
    public bool HasEngine => train.Exists(static car => car.Alive() is { hp: > 0 } && car.Object.Find<Whistle>() != null);

    /// <summary>How fast the first may drive at a place, in metres per second: it stops in the station for a while.</summary>
    public float LimitAt(float place)
    {
        var way = Track.Between(place, Track.Nearest(Station));
        if (way > Braking)
        {
            leavesAt = null;
            return float.MaxValue;
        }
        if (way < 0.5f)
            leavesAt ??= Time.Now + Halt;
        return Time.Now > leavesAt ? float.MaxValue : leavesAt != null ? 0 : way * Pace;
    }

    /// <summary>From now on it belongs to the train.</summary>
    public void Join(BaseTankBody car)
    {
        if (!train.Contains(car))
            train.Add(car);
    }

    /// <summary>The next one of the train that lives; null if it is alone.</summary>
    public BaseTankBody? CarBefore(BaseTankBody car) => NextTo(Track.Nearest(car.Object.Position), isAhead: true, except: car).Car;

    /// <summary>Metres of rails from its middle to those of the next ones before and behind it; once round if it is alone.</summary>
    public (float Before, float Behind) GapsAround(BaseTankBody car)
    {
        var place = Track.Nearest(car.Object.Position);
        return (NextTo(place, isAhead: true, except: car).Way, NextTo(place, isAhead: false, except: car).Way);
    }

    /// <summary>Metres until somebody of the train is at a place on the track; once round if nobody is left.</summary>
    public float WayTo(float place) => NextTo(place, isAhead: false).Way;

    (BaseTankBody? Car, float Way) NextTo(float place, bool isAhead, BaseTankBody? except = null)
    {
        var (nearest, way) = (null as BaseTankBody, Track.Length);
        foreach (var car in train)
            if (car != except && car.Alive() is { hp: > 0 } && Track.Nearest(car.Object.Position) is var at
                && (isAhead ? Track.Between(place, at) : Track.Between(at, place)) is var gap && gap < way)
                (nearest, way) = (car, gap);
        return (nearest, way);
    }
}
