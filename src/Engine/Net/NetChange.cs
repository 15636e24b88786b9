using System.ComponentModel;

namespace Engine.Net;

/// <summary>What comes of setting a property. For the compiler part.</summary>
[EditorBrowsable(EditorBrowsableState.Never)]
public enum NetChange { Refused, Quiet, Told }
