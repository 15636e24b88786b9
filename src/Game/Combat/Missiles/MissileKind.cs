namespace Game.Combat.Missiles;

/// <summary>What makes one kind of missile. Its damage stands in the table of shell properties.</summary>
/// <param name="Model">What it looks like; its part "tail" is where the motor is.</param>
/// <param name="Make">Makes the component that flies it.</param>
/// <param name="Load">Makes what it carries, such as beams and small bombs.</param>
sealed record MissileKind(Model Model, Func<BaseMissile> Make, Func<SceneObject[]>? Load = null);
