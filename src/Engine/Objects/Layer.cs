namespace Engine.Objects;

/// <summary>What a thing is to rays, contacts and cameras.</summary>
public enum Layer : byte
{
    Default, Water, Tank, TankBig, TankBigBound, TankShell, TankShellInit, ShellBound, Bound, Bush, IgnoreRays, IgnoreCameraRays, Ui, Ui3D,
}
