namespace Tests.Net;

[Wire]
public partial record struct Movement(int Frame, Vector3 Position, Quaternion Rotation, short Forward);
