namespace Game.Data.Workshop;

/// <summary>A thing on a map that somebody has built.</summary>
/// <param name="TypeID">Its number, and how it is turned: "51" or "55_3".</param>
/// <param name="Info">What it knows besides, such as the words on a billboard.</param>
public readonly record struct MapThing(string TypeID, XYZPos Cell, string Info = "")
{
    /// <summary>Its number in the table of things; 0 if it has none.</summary>
    public int RawID => int.TryParse(CMapCommon.GetRawID(TypeID), out var id) ? id : 0;

    /// <summary>Quarter turns to the right.</summary>
    public int Rotation => CMapCommon.GetRawIDAndRotationByTypeID(TypeID).Rotation;
}
