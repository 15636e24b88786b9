namespace Game.Battlefield.Belongings;

/// <summary>In snow: somebody has walked through the wood, and it was no tank. They lead ahead.</summary>
[Resource("Belongings/BootPrints")]
sealed class BootPrints : Belonging<BootPrintsModel>;
