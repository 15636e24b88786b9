namespace Engine.Objects;

/// <summary>What a thing is to rays, contacts and cameras.</summary>
public enum Layer : byte
{
    Default, Water, Tank, TankBig,

    /// <summary>Stops tanks and all that lies about. What is fired flies over it.</summary>
    TankBigBound,

    /// <summary>Whatever is fired. Shells pass through each other.</summary>
    TankShell,

    /// <summary>A shell that is still leaving its own tank.</summary>
    TankShellInit,

    /// <summary>Stops what is fired, beams too. Tanks and all else pass through it.</summary>
    ShellBound,

    Bound, Bush,

    /// <summary>Rays pass it, unless they ask for it.</summary>
    IgnoreRays,

    /// <summary>Stops shots, but does not stand in the way of the camera.</summary>
    IgnoreCameraRays,

    Ui, Ui3D,
}
