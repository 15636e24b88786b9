using Game.Battlefield.Scenery;

namespace Game.Battlefield.Belongings;

/// <summary>A hoop, a bag of gauze to its left, and a long bamboo stick to its right.</summary>
sealed class ButterflyNetModel : Model
{
    /// <summary>Metres: of the hoop, from its middle to the tip of the bag, and to the end of the stick.</summary>
    const float Radius = 1.7f, Bag = 4.3f, Stick = 8.6f;

    /// <summary>Threads across the bag, and from one joint of the bamboo to the next in metres.</summary>
    const int Threads = 9;
    const float Joint = 1.7f;

    static readonly Paint Gauze = new(0xE9E4D2, 0), Thread = new(0xA9B6BE, 0), Hoop = new(0x3FA79A, 0.35f), Bamboo = new(0xE3B65C, 0.25f), Ring = new(0xA9752E, 0.25f);

    protected override void Draw(Pen pen)
    {
        pen = pen.At(default, turn: new(0, 7, 0));
        pen.At(0, 0.03f, 0).In(Gauze).Patch(Outline, square: 9, around: 56);
        var threads = pen.At(0, 0.04f, 0).In(Thread);
        for (var i = 1; i < Threads; i++)
        {
            var x = float.Lerp(-Bag, Radius, (float)i / Threads);
            threads.At(x, 0, 0).Sheet(0.05f, 2 * HalfAt(x), square: 9);
        }
        for (var i = -2; i <= 2; i++)
        {
            var (from, to) = (new Vector3(Radius * MathF.Cos(i * 0.5f), 0, Radius * MathF.Sin(i * 0.5f)), new Vector3(-Bag, 0, i * 0.12f));
            threads.At((from + to) / 2, turn: new(0, float.RadiansToDegrees(MathF.Atan2(to.X - from.X, to.Z - from.Z)), 0)).Sheet(0.05f, Vector3.Distance(from, to), square: 9);
        }
        pen.In(Hoop).Hoop(new(0, 0.12f, 0), Vector3.UnitY, Radius, 0.11f, segments: 56);
        pen.In(Bamboo).Rod(new(Radius, 0.14f, 0), new(Stick, 0.14f, 0), 0.15f, segments: 6);
        for (var x = Radius + 0.2f; x <= Stick; x += Joint)
            pen.In(Ring).Rod(new(x, 0.14f, 0), new(x + 0.14f, 0.14f, 0), 0.19f, segments: 6);
    }

    /// <summary>Half as wide as the bag is there.</summary>
    static float HalfAt(float x) => x > 0 ? MathF.Sqrt(MathF.Max(0, Radius * Radius - x * x)) : Radius * MathF.Sqrt(MathF.Max(0, 1 - x * x / (Bag * Bag)));

    /// <summary>A circle on the right, and a long half of an ellipse on the left.</summary>
    static float Outline(float way)
    {
        var (sine, cosine) = MathF.SinCos(way);
        return cosine > 0 ? Radius : Radius * Bag / MathF.Sqrt(Radius * Radius * cosine * cosine + Bag * Bag * sine * sine);
    }
}
