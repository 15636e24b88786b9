namespace Game.Tanks.E101;

/// <summary>Goes with each shot: the gun kicks as hard as it was charged.</summary>
/// <param name="share">From 0 to 1.</param>
[Wire]
public partial record struct RailgunCharge(float share);
