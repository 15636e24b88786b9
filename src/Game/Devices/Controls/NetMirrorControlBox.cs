using Game.Devices.Detectors;

namespace Game.Devices.Controls;

/// <summary>A pickup for mirrored controls. Whoever takes it finds nothing in it yet.</summary>
public sealed class NetMirrorControlBox : NetTankEnterDetector;
