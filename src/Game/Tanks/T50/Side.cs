namespace Game.Tanks.T50;

/// <summary>Which broadside fires.</summary>
[Wire]
public partial record struct Side(bool isLeft);
