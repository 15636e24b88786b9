using Game.Combat;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Sways on tiptoe as long as the player's tank looks elsewhere, and freezes in the middle of a step when that turns to it.</summary>
sealed class Sneaking : Component
{
    /// <summary>How far it sways, in degrees, and the seconds from one step to the next.</summary>
    const float Sway = 4, Step = 1.8f;

    /// <summary>Degrees to both sides of its front that a tank looks at.</summary>
    const float Sight = 35;

    float age;

    bool IsSeen => BaseCampObject.localCampObject is { } player && MathF.Abs(Space.Angle(player.Object.Forward, Object.Position - player.Object.Position, Vector3.UnitY)) < Sight;

    protected override void OnUpdate()
    {
        if (IsSeen)
            return;
        age = (age + Time.Delta) % Step;
        Object.LocalRotation = Space.Turn(0, Sway * MathF.Sin(age / Step * MathF.Tau));
    }
}
