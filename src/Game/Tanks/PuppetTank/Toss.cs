namespace Game.Tanks.PuppetTank;

/// <summary>The order to throw something.</summary>
/// <param name="way">With length 1.</param>
[Wire]
public partial record struct Toss(Vector3 way);
