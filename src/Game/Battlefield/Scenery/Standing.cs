namespace Game.Battlefield.Scenery;

/// <summary>Something that stands on a map; <see cref="BattleMap.Place(Standing)"/> makes it.</summary>
/// <param name="Path">Its template.</param>
/// <param name="X">Its cell, counted from the lower left one.</param>
/// <param name="Z">The same, upwards.</param>
/// <param name="Turn">By how many degrees it is turned to the right, on top of how the template itself stands. Most look up the map at 0.</param>
public readonly record struct Standing(string Path, int X, int Z, float Turn = 0);
