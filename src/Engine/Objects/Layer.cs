namespace Engine.Objects;

/// <summary>What a thing is to rays, contacts and cameras.</summary>
public enum Layer : byte { Default, Water, Tank, TankBig, TankShell, ShellBound, Bound, Bush, IgnoreRays, Ui, Ui3D }
