namespace Game.Combat.Frames;

/// <summary>Client to server: the frame that it counts from now on.</summary>
[Message]
[Wire]
public partial record struct NetFrameInfo(int frame);
