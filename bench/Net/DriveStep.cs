namespace Bench.Net;

/// <summary>How far a tank has come in a step: 42 bytes.</summary>
[Wire]
public partial record struct DriveStep(Vector3 Position, Quaternion Rotation, Vector3 Way, short Forward);
