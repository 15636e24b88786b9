using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E8;

/// <summary>Paper flags on a string, which have come down from the ceiling. They hang towards who looks along z.</summary>
sealed class GarlandModel : Model
{
    /// <summary>Metres, but for the first.</summary>
    const float Flags = 6, Step = 2.2f, Wide = 1.7f, Long = 2.1f, Sag = 1.5f, Above = 0.03f;

    static readonly Paint[] Papers = [new(0x58AFA4, 0), new(0xF0C050, 0), new(0xDB6E96, 0), new(0x6C9CD0, 0)];
    static readonly Paint String = new(0xFFF6E4, 0);

    protected override Baking Baking => Baking.Toy with { Zenith = 0, Reach = 0.2f };

    protected override void Draw(Pen pen)
    {
        for (var i = 0; i < Flags; i++)
        {
            var (left, right) = (On(i - Wide / Step / 2), On(i + Wide / Step / 2));
            var along = Vector3.Normalize(right - left);
            var tip = (left + right) / 2 + new Vector3(along.Z, 0, -along.X) * Long;
            var flag = pen.In(Papers[i % Papers.Length]);
            flag.Triangle(flag.Corner(right, Vector3.UnitY), flag.Corner(left, Vector3.UnitY), flag.Corner(tip, Vector3.UnitY));
        }
        pen.At(new(0, 2 * Above, 0), turn: new(90, 0, 0)).In(String).Line(0.16f, [.. Enumerable.Range(0, 9).Select(static i => On(i - 1)).Select(static place => new Vector2(place.X, place.Z))]);
    }

    /// <param name="flag">Counted from the left.</param>
    static Vector3 On(float flag) => (flag - (Flags - 1) / 2) / Flags * 2 is var way ? new(way * Flags * Step / 2, Above, Sag * way * way + 0.4f * MathF.Sin(3 * way)) : default;
}
