namespace Game.Workshop.Design;

/// <summary>How things hop that the player should take: twice, and then they catch their breath.</summary>
static class Hopping
{
    /// <summary>Seconds from the first hop to the next first one, and of a hop.</summary>
    const float Beat = 1.7f, Hop = 0.34f;

    /// <summary>From 0, on the ground, to 1. All hop together.</summary>
    public static float Height => (float)(Time.RealNow % Beat) / Hop is < 2 and var time && time % 1 is var part ? 4 * part * (1 - part) * (time < 1 ? 1 : 0.6f) : 0;
}
