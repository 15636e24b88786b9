namespace Game.Battlefield.Belongings;

/// <summary>What stuffed animals laugh with.</summary>
static class Laughs
{
    static readonly Paint Mouth = new(0x8E1F3F, 0.1f), Tongue = new(0xFF7F9C, 0.25f, glow: 0.2f), Lip = new(0x2A2430, 0.3f);

    /// <summary>A wide open mouth that lies on a round head, as wide as it goes. The pen is in the middle of the head, which looks along z.</summary>
    /// <param name="head">From its middle to its surface, in metres.</param>
    /// <param name="half">Half as wide as the mouth is, in metres.</param>
    /// <param name="height">Of the middle of the upper lip.</param>
    /// <param name="deep">How far it is open, in metres.</param>
    public static void Laugh(this Pen pen, Vector3 head, float half, float height, float deep)
    {
        const int Columns = 9, Rows = 4;
        var mouth = pen.In(Mouth);
        int[] last = [];
        for (var i = -Columns; i <= Columns; i++)
        {
            var share = (float)i / Columns;
            int[] next = [.. from row in Enumerable.Range(0, Rows + 1)
                let place = On(share, deep * MathF.Sqrt(1 - share * share) * row / Rows)
                let up = (place / head / head).Normalised()
                select mouth.Corner(place + 0.04f * up, up)];
            for (var row = 0; last.Length > 0 && row < Rows; row++)
                mouth.Quad(last[row], next[row], next[row + 1], last[row + 1]);
            last = next;
        }
        var tongue = On(0, 0.62f * deep);
        pen.In(Tongue).Along(tongue, tongue / head / head).Egg(default, new(0.44f * half, 0.12f, 0.24f * deep), segments: 20);
        pen.In(Lip).Tube(0.046f * half, [.. from i in Enumerable.Range(-8, 17) select On(0.14f * i, 0)]);

        // From one corner of it to the other, which are at -1 and 1, and so far below the upper lip.
        Vector3 On(float share, float below) => head.Front(half * share, height + 0.18f * half * share * share - below);
    }
}
