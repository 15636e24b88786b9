namespace Game.Combat.Projectiles;

/// <summary>How shells fall, in metres per second squared upwards. On the moon they fall as much more slowly as everything else.</summary>
public static class CommonValue
{
    public static float TankShellGravity => InThisGravity(-15);
    public static float HeavyShellGravity => InThisGravity(-3);
    public static float LiteHeavyShellGravity => InThisGravity(-2);

    /// <summary>What an acceleration on Earth is in the gravity of this scene.</summary>
    public static float InThisGravity(float onEarth) => World.Gravity.Y / World.EarthGravity.Y * onEarth;
}
