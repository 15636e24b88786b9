using System.ComponentModel;

namespace Engine.Net;

/// <summary>Where a call goes. For the compiler part.</summary>
[Flags, EditorBrowsable(EditorBrowsableState.Never)]
public enum NetRoute { Nowhere = 0, Here = 1, Wire = 2 }
