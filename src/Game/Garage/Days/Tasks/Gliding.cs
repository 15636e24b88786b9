namespace Game.Garage.Days.Tasks;

/// <summary>Lets a cell glide to its new place in the list, once the player has seen what happened to it.</summary>
sealed class Gliding : UiComponent
{
    /// <summary>Its share of the way in a second, as a power of e.</summary>
    const float Speed = 11;

    Vector2? place;
    Vector2 way;

    /// <summary>After all is arranged.</summary>
    protected override int Weight => -2000;

    protected override void OnEnable() => (place, way) = (null, default);

    protected override void OnLateUpdate()
    {
        if (place is { } before && Rect.At != before)
            way += before - Rect.At;
        place = Rect.At;
        if (Time.RealNow >= (Object.FindAbove<BaseUITaskController>()?.StillUntil ?? 0))
            way = way.LengthSquared() < 0.1f ? default : way * MathF.Exp(-Speed * Time.RealDelta);
        Rect.Shift = way;
    }
}
