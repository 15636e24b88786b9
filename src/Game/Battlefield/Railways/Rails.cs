using Game.Combat;

namespace Game.Battlefield.Railways;

/// <summary>The rails of a map, and who drives on them.</summary>
public sealed class Rails : Component
{
    readonly List<BaseTankBody> train = [];

    public required Track Track { get; init; }

    /// <summary>From now on it belongs to the train.</summary>
    public void Join(BaseTankBody car)
    {
        if (!train.Contains(car))
            train.Add(car);
    }

    /// <summary>The next one of the train that lives; null if it is alone.</summary>
    public BaseTankBody? CarBefore(BaseTankBody car) => NextTo(Track.Nearest(car.Object.Position), isAhead: true, except: car).Car;

    /// <summary>Metres of rails from its middle to that of the next one; once round if it is alone.</summary>
    public float GapBefore(BaseTankBody car) => NextTo(Track.Nearest(car.Object.Position), isAhead: true, except: car).Way;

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
