/*
 * Holds tables that Wave.Ring takes together with a pitch in hertz, so one table serves notes of
 * any height. Chime rings Bar, Debris rings Wood and Clunk rings Steel. The arrays are shared, so
 * a changed element changes later sounds too.
 */
namespace Engine.Sounds.Making;

/// <summary>Materials that ring when they are struck, for <see cref="Wave.Ring"/>.</summary>
public static class Bodies
{
    /// <summary>
    /// The middle number is largest in the fourth entry here, in the first entry elsewhere.
    /// </summary>
    public static readonly Partial[] Steel =
    [
        new(1, 0.7f, 0.8f), new(1.58f, 0.9f, 0.65f), new(2.24f, 0.9f, 0.55f), new(2.92f, 1, 0.45f), new(3.87f, 0.9f, 0.35f),
        new(5.12f, 0.8f, 0.25f), new(6.73f, 0.7f, 0.2f), new(8.6f, 0.6f, 0.15f), new(11.3f, 0.5f, 0.1f),
    ];

    public static readonly Partial[] Wood = [new(1, 1, 0.13f), new(2.57f, 0.5f, 0.07f), new(4.3f, 0.3f, 0.04f)];

    /// <summary>A metal bar as in a glockenspiel.</summary>
    public static readonly Partial[] Bar = [new(1, 1, 1.1f), new(2.756f, 0.3f, 0.45f), new(5.404f, 0.12f, 0.2f), new(8.93f, 0.05f, 0.08f)];

    public static readonly Partial[] Spring = [new(1, 1, 0.5f), new(1.94f, 0.6f, 0.4f), new(3.1f, 0.5f, 0.3f), new(4.4f, 0.3f, 0.25f)];

    public static readonly Partial[] Rubber = [new(1, 1, 0.12f), new(1.72f, 0.7f, 0.1f), new(2.6f, 0.5f, 0.06f)];

    public static readonly Partial[] Coin = [new(1, 1, 0.22f), new(1.53f, 0.8f, 0.18f), new(2.3f, 0.4f, 0.1f)];
}
