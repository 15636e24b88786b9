namespace Game.Combat.Projectiles;

/// <summary>Gives its object a gravity of its own: shells fall more slowly than everything else, and each kind in its own way.</summary>
public sealed class AccelateForce : Component
{
    Body? rigBody;

    /// <summary>Heavy shells hardly fall; if <see cref="isLiteHeavyShell"/> is set too, even less.</summary>
    public bool isHeavyShell { get; init; }

    /// <inheritdoc cref="isHeavyShell"/>
    public bool isLiteHeavyShell { get; init; }

    /// <summary>Whether it falls by <see cref="selfControlBaseV"/>.</summary>
    public bool isSelfControl { get; init; }

    /// <summary>Metres per second squared upwards, where things fall as usual.</summary>
    public float selfControlBaseV { get; set; } = -1;

    float Acceleration => isSelfControl ? GetV()
        : !isHeavyShell ? CommonValue.TankShellGravity
        : isLiteHeavyShell ? CommonValue.LiteHeavyShellGravity : CommonValue.HeavyShellGravity;

    /// <summary><see cref="selfControlBaseV"/> in the gravity of this scene.</summary>
    public float GetV() => CommonValue.InThisGravity(selfControlBaseV);

    protected override void OnFixedUpdate() => Pull();

    /// <summary>Lets it fall for a step.</summary>
    public void Pull() => (rigBody ??= Object.Get<Body>()).Accelerate(new(0, Acceleration, 0));
}
