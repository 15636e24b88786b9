using Game.Combat.Paints;
using Game.Presentation;

namespace Game.Combat.Effects;

/// <summary>
/// The shade below a tank. In plain pictures it is the only shadow that a tank has: then it falls on the ground, away from the sun, however high the tank flies.
/// A bush hides it with its tank.
/// </summary>
public sealed class SimpleProjectorShadow : VComponent
{
    /// <summary>From so many metres above the ground none is left.</summary>
    const float Reach = 20;

    /// <summary>Metres from the ground to what throws most of it, and how far it falls at most, however low the sun stands.</summary>
    const float Height = 0.8f, Longest = 0.5f;

    Vector3 place;
    HealthColor? healthColor;

    public required Decal projector { get; init; }

    protected override void OnStart()
    {
        place = Object.LocalPosition;
        if ((healthColor = Object.FindAbove<HealthColor>()) != null)
            healthColor.onGetInBush += Hide;
        QualityController.onSetQuality += Fall;
        Fall(QualityController.CurrentLevel);
    }

    protected override void OnDestroy()
    {
        if (healthColor != null)
            healthColor.onGetInBush -= Hide;
        QualityController.onSetQuality -= Fall;
    }

    protected override void OnLateUpdate()
    {
        if (projector.Reach == null || Object.Parent is not { } tank)
            return;
        var toSun = Daylight.Current.ToSun;
        var away = toSun with { Y = 0 } * (-Height / toSun.Y);
        Object.Position = tank.PointToWorld(place) + away * Math.Min(1, Longest / away.Length());
    }

    void Hide(bool inBush) => projector.IsEnabled = !inBush;

    void Fall(int level)
    {
        projector.Reach = level == 0 ? Reach : null;
        Object.LocalPosition = place;
    }
}
