namespace Game.Workshop.Design;

/// <summary>Some cells beside and above each other: what one drag reaches.</summary>
/// <param name="Least">Its corner with the lowest numbers.</param>
/// <param name="Most">The opposite one. It belongs to the box.</param>
public readonly record struct CellRange(XYZPos Least, XYZPos Most)
{
    public static CellRange Between(XYZPos one, XYZPos other) => new(new(Math.Min(one.x, other.x), Math.Min(one.y, other.y), Math.Min(one.z, other.z)),
        new(Math.Max(one.x, other.x), Math.Max(one.y, other.y), Math.Max(one.z, other.z)));

    /// <summary>Cells along x, up, and along z.</summary>
    public XYZPos Size => Most - Least + new XYZPos(1, 1, 1);

    public int Count => Size.x * Size.y * Size.z;

    /// <summary>The lowest first: what stands on something comes after it.</summary>
    public IEnumerable<XYZPos> Cells
    {
        get
        {
            for (var y = Least.y; y <= Most.y; y++)
                for (var z = Least.z; z <= Most.z; z++)
                    for (var x = Least.x; x <= Most.x; x++)
                        yield return new(x, y, z);
        }
    }
}
