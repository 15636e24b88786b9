namespace Game.Battle.Chapters.E3;

/// <summary>The mark on tins: a fish that smiles.</summary>
static class TinFish
{
    static readonly Paint White = new(0xFFFAEC, 0.1f, glow: 0.15f), Ink = new(0x2A3A5A, 0.2f), Blush = new(0xFF9CB4, 0.1f, glow: 0.15f);

    /// <summary>Prints it around the pen, with its nose towards -x.</summary>
    /// <param name="size">Half its length, in metres.</param>
    /// <param name="on">The radius of the tin whose side it is printed on, with its axis along z; without one it lies flat.</param>
    public static void Fish(this Pen pen, float size, float? on = null)
    {
        const int Steps = 24;
        var skin = pen.In(White);
        var last = (Near: 0, Far: 0);
        for (var i = 0; i <= Steps; i++)
        {
            var along = 2f * i / Steps - 1;
            var next = (Near: Corner(along, -Half(along)), Far: Corner(along, Half(along)));
            if (i > 0)
                skin.Quad(last.Near, next.Near, next.Far, last.Far);
            last = next;
        }
        Print(Ink, -0.55f, 0.12f, 0.12f);
        Print(Blush, -0.42f, -0.17f, 0.1f);

        int Corner(float x, float z) => On(x, z) is var (place, up) ? skin.Corner(place, up) : 0;

        void Print(Paint paint, float x, float z, float radius) => pen.In(paint).Disc(On(x, z).Place, On(x, z).Up, radius * size, 0.03f, segments: 16);

        (Vector3 Place, Vector3 Up) On(float x, float z)
        {
            if (on is not { } radius)
                return (new(x * size, 0, z * size), Vector3.UnitY);
            var (sine, cosine) = MathF.SinCos(x * size / radius);
            return (new(sine * radius, (cosine - 1) * radius + 0.04f, z * size), new(sine, cosine, 0));
        }
    }

    /// <summary>From its middle to its edge: a round body, and a tail that grows wider.</summary>
    static float Half(float along) => MathF.Max(0.48f * MathF.Sqrt(MathF.Max(0, 1 - MathF.Pow((along + 0.25f) / 0.75f, 2))), along < 0.3f ? 0 : 0.1f + 0.6f * (along - 0.4f));
}
