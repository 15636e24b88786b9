namespace Game.Combat.Damages;

/// <summary>What is in the way of an explosion.</summary>
public static class DamageLayerMasks
{
    /// <summary>On its way to a tank.</summary>
    public static readonly Layers Tank = [Layer.Default, Layer.ShellBound, Layer.Tank, Layer.TankBig, Layer.IgnoreCameraRays];

    /// <summary>On its way to something that it can set off.</summary>
    public static readonly Layers Explo = [Layer.Default, Layer.ShellBound, Layer.Tank, Layer.TankBig];
}
