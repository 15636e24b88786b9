/*
 * Runs the gun deck's firing sequence on the tank's present turret; it takes no aim, and without a
 * turret it starts nothing.
 */
using Game.Combat.Skills;

namespace Game.Tanks.ArmadaTank;

/// <summary>The Galleon fires a broadside to the left.</summary>
public sealed class PortSide : Skill<Nothing>
{
    public required GunDeck Guns { get; init; }

    protected override bool GoesOn => IsAtWork;

    protected override Nothing Aim(Vector2 touch) => default;

    protected override void Do(in Nothing order)
    {
        if (Tank.turret is { } turret)
            Run(Guns.Fire(turret));
    }
}
