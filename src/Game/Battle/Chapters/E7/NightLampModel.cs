/*
 * Draws a glowing planet about the origin, its ring, and a face whose mouth is fixed while its
 * eyes exist twice, closed and open, as two pieces that can be shown separately.
 */
namespace Game.Battle.Chapters.E7;

/// <summary>A planet with a ring, and a face: it is a lamp for somebody who does not like the dark.</summary>
sealed class NightLampModel : Model
{
    /// <summary>
    /// The ring grows with it, but the features of the face keep their size and their distances.
    /// </summary>
    const float Radius = 7;

    static readonly Paint Paper = new(0xFFC868, 0, glow: 1), Ring = new(0xFFE0A8, 0, glow: 0.9f), Ink = new(0x7A2E1A, 0), White = new(0xFFFBF0, 0.2f, glow: 0.6f);

    protected override Baking Baking => Baking.None;

    protected override void Draw(Pen pen)
    {
        pen.In(Paper).Shaded(static (place, color) => color * (0.9f + 0.1f * MathF.Sin(place.Y * 1.7f + 0.8f * MathF.Sin(place.X * 0.5f))))
            .Egg(default, new(Radius), segments: 60);
        pen.At(default, turn: new(-14, 0, 16)).In(Ring).Lathe(72, (Radius * 1.3f, 0), (Radius * 1.3f, 0.15f), (Radius * 1.62f, 0.15f), (Radius * 1.62f, 0), (Radius * 1.3f, 0));
        var face = pen.At(default, turn: new(51, -90, -80)); // it looks to where one comes from
        face.In(Ink).Tube(0.18f, [.. Bow(0, -1.5f, 1.3f, 0.8f)]);
        // Both pieces branch off the unturned pen, so they repeat the turn of the mouth: all three
        // must stay equal.
        var (asleep, awake) = (pen.Piece("asleep").At(default, turn: new(51, -90, -80)), pen.Piece("awake").At(default, turn: new(51, -90, -80)));
        foreach (var side in new[] { -1, 1 })
        {
            asleep.In(Ink).Tube(0.2f, [.. Bow(side * 2.1f, 0.8f, 1.1f, 0.8f)]);
            awake.In(White).Ball(OnFace(side * 2.1f, 0.9f), 1.15f, segments: 28);
            // Pushed out to 7.84 from the planet's middle, so that it reaches 8.34 and shows
            // through the white, which ends at 8.15.
            awake.In(Ink).Ball(OnFace(side * 1.95f, 1.1f) * 1.12f, 0.5f, segments: 18);
        }

        static IEnumerable<Vector3> Bow(float x, float y, float wide, float deep) =>
            from i in Enumerable.Range(0, 11)
            let way = MathF.SinCos(MathF.PI * i / 10)
            select OnFace(x + wide * way.Cos, y - deep * way.Sin);

        // Puts a point of the flat face onto the sphere, on its -z side. It must lie within Radius
        // of the middle, or the root is not a number.
        static Vector3 OnFace(float x, float y) => new(x, y, -MathF.Sqrt(Radius * Radius - x * x - y * y));
    }
}
