namespace Game.Combat.Lasers;

/// <summary>A portal that lets beams out somewhere else, in the direction in which they came. Its collider has the tag "ShellTransporter".</summary>
public interface ILaserTransporter
{
    /// <returns>Where the beam comes out.</returns>
    Vector3 LaserTransporter(LaserShell laser, Vector3 hitPos);
}
