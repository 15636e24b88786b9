using Game.Combat.Paints;
using Game.Presentation;

namespace Game.Combat.Effects;

/// <summary>
/// The shade below a tank. In plain pictures it is the only shadow that a tank has: then it falls on the ground, however high the tank flies.
/// A bush hides it with its tank.
/// </summary>
public sealed class SimpleProjectorShadow : VComponent
{
    /// <summary>From so many metres above the ground none is left.</summary>
    const float Reach = 20;

    HealthColor? healthColor;

    public required Decal projector { get; init; }

    protected override void OnStart()
    {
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

    void Hide(bool inBush) => projector.IsEnabled = !inBush;
    void Fall(int level) => projector.Reach = level == 0 ? Reach : null;
}
