namespace Tests.Net;

[Message]
public partial record struct Enter(string Name, byte Tanks);
