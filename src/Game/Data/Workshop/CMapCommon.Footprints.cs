/*
 * Works out the box of cells that a thing fills from the two corners in its table row.
 * GetFootprintLocal parses the corners, turns them with RotateLocal and fills the space between.
 * Results are offsets, to which callers add the thing's position.
 */
using System.Globalization;

namespace Game.Data.Workshop;

/// <content>Which cells a thing fills, seen from its own.</content>
public static partial class CMapCommon
{
    /// <summary>Its own cell first.</summary>
    /// <param name="rotation">Quarter turns to the right.</param>
    public static List<XYZPos> GetFootprintLocal(int rawID, int rotation)
    {
        // Also the whole answer if the row or readable corners are missing, so the list is never
        // empty.
        var footprint = new List<XYZPos> { default };
        if (TableReader.ConstructItemsTable.GetValueOrDefault(rawID)?.corners is not { } corners || !TryParseCorners(corners, out var one, out var other))
            return footprint;
        (one, other) = (RotateLocal(one, rotation), RotateLocal(other, rotation));
        // Turning can swap the order of the corners, hence Min and Max. "0,0,0;1,1,0" turned once
        // ends at (0,1,-1), so z runs from -1 to 0: four cells.
        for (var x = Math.Min(one.x, other.x); x <= Math.Max(one.x, other.x); x++)
            for (var y = Math.Min(one.y, other.y); y <= Math.Max(one.y, other.y); y++)
                for (var z = Math.Min(one.z, other.z); z <= Math.Max(one.z, other.z); z++)
                    if (new XYZPos(x, y, z) is var cell && !footprint.Contains(cell))
                        footprint.Add(cell);
        return footprint;
    }

    public static XYZPos RotateLocal(XYZPos cell, int rotation) => rotation switch
    {
        1 => new(cell.z, cell.y, -cell.x),
        2 => new(-cell.x, cell.y, -cell.z),
        3 => new(-cell.z, cell.y, cell.x),
        _ => cell,
    };

    /// <param name="corners">Such as "0,0,0;1,1,0".</param>
    public static bool TryParseCorners(string corners, out XYZPos one, out XYZPos other)
    {
        (one, other) = (default, default);
        // Parts after the second are ignored. Use the corners only on true, as one may be set when
        // the other fails.
        return corners.Split(';') is [var first, var second, ..] && TryParseXYZ(first, out one) && TryParseXYZ(second, out other);
    }

    public static bool TryParseXYZ(string text, out XYZPos cell)
    {
        cell = default;
        if (text.Split(',') is not [var x, var y, var z, ..])
            return false;
        return Number(x, out cell.x) && Number(y, out cell.y) && Number(z, out cell.z);

        static bool Number(string text, out int number) => int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out number);
    }
}
