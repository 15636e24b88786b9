namespace Game.Combat;

// Where it is on each peer.
public partial class NetTankBody
{
    /// <summary>Whether it is on its way.</summary>
    public bool IsMoving { get; set; }

    /// <summary>Steers it until the next step. Only whoever drives it can.</summary>
    /// <param name="dir">Over the ground: x and z of the scene.</param>
    /// <param name="multi">The share of its speed.</param>
    public void ApplyMoveTowards(Vector2 dir, float multi) { }

    /// <summary>Where it will be when a shot that is ordered now is fired. False if it stands where it is.</summary>
    public bool FetchLastPositionFromControList(out Vector3 pos, out Quaternion rot)
    {
        (pos, rot) = (Object.Position, Object.Rotation);
        return false;
    }
}
