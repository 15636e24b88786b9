namespace Game.Battle.Peers;

/// <summary>Server to client: where a projectile could have hit, to be drawn.</summary>
[Message]
[Wire]
public partial record struct ShellDebugMessage(Vector3 pos, Quaternion rot, Vector3 size);
