namespace Game.Framework.Containers;

/// <summary>A place or a size on the ground of a built map, in blocks.</summary>
public record struct XZPos
{
    public int x, z;

    public XZPos(int x, int z) => (this.x, this.z) = (x, z);
}
