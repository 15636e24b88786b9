namespace Game.Devices.Springs;

/// <summary>A spring pad with arrows on its lid, which show where it throws.</summary>
public sealed class WaySpringModel : SpringModel
{
    protected override bool HasWay => true;
}
