namespace Game.Combat.Skills;

/// <summary>The order of a tank that changes its shape.</summary>
/// <param name="isOn">Whether into its other form, or back.</param>
[Wire]
public partial record struct Change(bool isOn) : IChange;
