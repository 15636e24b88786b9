namespace Game.Data.Workshop;

/// <summary>Something that is wrong with a built map.</summary>
/// <param name="Thing">The number of the thing that is missing, unknown or there too often; 0 if it is about cells alone.</param>
/// <param name="Cells">Where to look. Empty if something is missing.</param>
public sealed record MapFault(CMapCheckErr Error, int Thing = 0, params IReadOnlyList<XYZPos> Cells);
