/*
 * Draws a striped ball with a white cap at either end. The override picks colours and fineness and
 * scales the pen to the real radius; the public Draw works on a ball of radius one, so others can
 * call it with their own stripes and scale.
 */
namespace Game.Battlefield.Props;

/// <summary>A beach ball, far too large.</summary>
public sealed class BallModel : Model
{
    /// <summary>Metres.</summary>
    public const float Radius = 0.75f;

    static readonly Paint White = new(0xFFF8EA, 0.25f);
    static readonly Paint[] Stripes = [new(0xE5482F, 0.25f), White, new(0x2E9FE0, 0.25f), White, new(0xF6C945, 0.25f), White];

    /// <summary>
    /// A Detail above 1 gets the coarser mesh here: 3 by 9 quads a stripe in place of 4 by 12.
    /// </summary>
    protected override void Draw(Pen pen) => Draw(pen.At(default, scale: Radius), Stripes, pen.Detail > 1 ? 3 : 4, pen.Detail > 1 ? 9 : 12);

    /// <summary>Draws a ball around the pen, with a radius of one metre.</summary>
    /// <param name="meridians">How finely each stripe is drawn across.</param>
    /// <param name="parallels">The same, from end to end.</param>
    public static void Draw(Pen pen, IReadOnlyList<Paint> stripes, int meridians, int parallels)
    {
        for (var stripe = 0; stripe < stripes.Count; stripe++)
        {
            var paint = pen.In(stripes[stripe]);
            // Each stripe has its own corners, since its paint differs from its neighbour's.
            var corners = new int[meridians + 1, parallels + 1];
            for (var i = 0; i <= meridians; i++)
                for (var j = 0; j <= parallels; j++)
                {
                    // With six stripes, the last meridian of stripe 0 and the first of stripe 1
                    // are both at 60 degrees, so they meet.
                    var (sine, cosine) = MathF.SinCos(MathF.Tau * (stripe + (float)i / meridians) / stripes.Count);
                    // From -90 degrees at the bottom to 90 at the top. Breadth is zero at both
                    // ends, so the quads there shrink to triangles.
                    var (height, breadth) = MathF.SinCos(MathF.PI * ((float)j / parallels - 0.5f));
                    var way = new Vector3(cosine * breadth, height, sine * breadth);
                    corners[i, j] = paint.Corner(way, way);
                }
            for (var i = 0; i < meridians; i++)
                for (var j = 0; j < parallels; j++)
                    paint.Quad(corners[i, j], corners[i + 1, j], corners[i + 1, j + 1], corners[i, j + 1]);
        }
        // Hides the points where all stripes run together.
        foreach (var end in new[] { -1, 1 })
            pen.In(White).Disc(new(0, end * 0.975f, 0), new(0, end, 0), 0.19f, 0.04f);
    }
}
