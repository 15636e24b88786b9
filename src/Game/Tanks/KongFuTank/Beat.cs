namespace Game.Tanks.KongFuTank;

/// <summary>A moment of a <see cref="Move"/>. Then the fist lands: it hurts, its gust is seen, and the clip has the arm stretched.</summary>
/// <param name="Wait">Seconds since the beat before.</param>
/// <param name="Force">How many times the usual damage it does; with <see cref="Trick.Share"/>, the share that it takes.</param>
public readonly record struct Beat(float Wait, KongFuPunchFXSize Size = KongFuPunchFXSize.Normal, float Force = 0, Trick Trick = Trick.None)
{
    public bool HasGust => Trick != Trick.Leap;
}
