namespace Game.Devices.Springs;

/// <summary>The same with arrows on its lid.</summary>
public sealed class WaySpringModel : SpringModel
{
    protected override bool HasWay => true;
}
