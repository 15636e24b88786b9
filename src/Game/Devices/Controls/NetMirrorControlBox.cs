using Game.Devices.Detectors;

namespace Game.Devices.Controls;

/// <summary>The same as a pickup: whoever takes it finds nothing in it yet.</summary>
public sealed class NetMirrorControlBox : NetTankEnterDetector;
