using Game.Devices.Detectors;

namespace Game.Devices.Controls;

/// <summary>Notices who drives into it, on each peer by itself. It does not mirror his steering yet.</summary>
public sealed class MirrorControlBox : TankEnterDetector;
