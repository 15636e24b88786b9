namespace Game.Tanks.T34;

/// <summary>What a module does, as the server has decided it. Each needs other things of it.</summary>
/// <param name="at">The place at which its driver points.</param>
/// <param name="way">From the turret to there, of length 1.</param>
/// <param name="isOpen">Whether what can be opened is open from now on.</param>
[Wire]
public partial record struct ModuleDeed(Vector3 at, Vector3 way, bool isOpen);
