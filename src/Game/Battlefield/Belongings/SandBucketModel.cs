/*
 * Turns a bucket that stands on its opening from one profile, and adds a band, a star and a
 * handle; Draw doubles DrawBucket's measures.
 */
using Game.Battlefield.Scenery;

namespace Game.Battlefield.Belongings;

sealed class SandBucketModel : Model
{
    static readonly Paint White = new(0xF3EDE0, 0.3f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f };

    /// <summary>Two metres high, and a cell wide.</summary>
    public static void DrawBucket(Pen pen, uint plastic)
    {
        const float Height = 2;
        pen.In(plastic, gloss: 0.35f).Lathe(56, (1.46f, 0), (1.46f, 0.25f), (1.36f, 0.3f), (1.14f, Height - 0.16f), (1.04f, Height - 0.05f), (0.8f, Height - 0.05f), (0.76f, Height - 0.12f), (0, Height - 0.12f));
        // The band must stay outside the wall, which is about 1.30 wide at its lower edge and 1.24
        // at its upper one.
        pen.In(White).Lathe(56, (1.32f, 0.75f), (1.25f, 1.15f));
        pen.At(0, Height - 0.1f, 0).In(White).Star(0.55f);
        // Half a circle of 13 points, lying on the ground outside the rim of 1.46. The pattern
        // always matches and only names the sine and cosine, so the default is never taken.
        pen.In(White).Tube(0.07f, [.. Enumerable.Range(0, 13).Select(static i => MathF.SinCos(MathF.PI * i / 12) is var way ? new Vector3(1.62f * way.Cos, 0.1f, 1.62f * way.Sin) : default)]);
    }

    protected override void Draw(Pen pen) => DrawBucket(pen.At(default, scale: 2), 0x3F9A62);
}
