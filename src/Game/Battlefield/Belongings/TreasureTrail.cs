namespace Game.Battlefield.Belongings;

/// <summary>As on a pirate's map, but drawn in the sand: it leads from the start of The Fort to the hole in its wall.</summary>
[Resource("Belongings/TreasureTrail")]
sealed class TreasureTrail : Belonging<TreasureTrailModel>;
