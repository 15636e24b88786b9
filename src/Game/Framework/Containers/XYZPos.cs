namespace Game.Framework.Containers;

/// <summary>A block of a built map: x and z on the ground, y up.</summary>
public record struct XYZPos
{
    public int x, y, z;

    public XYZPos(int x, int y, int z) => (this.x, this.y, this.z) = (x, y, z);

    public static XYZPos operator +(XYZPos one, XYZPos other) => new(one.x + other.x, one.y + other.y, one.z + other.z);
    public static XYZPos operator -(XYZPos one, XYZPos other) => new(one.x - other.x, one.y - other.y, one.z - other.z);
}
