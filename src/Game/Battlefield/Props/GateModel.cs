/*
 * Draws a gate of six upright planks with two iron bands, rivets and a round shield on both faces.
 * Its public sizes serve other code too: Gate takes from Height how far the drawn gate has to
 * sink.
 */
namespace Game.Battlefield.Props;

/// <summary>Thick boards with iron bands and pointed tops. It fills a cell of a map.</summary>
public sealed class GateModel : Model
{
    /// <summary>Metres.</summary>
    public const float Width = 3, Height = 2.1f, Thickness = 0.4f;

    static readonly Paint Iron = new(0x4E5560, 0.5f), Rivet = new(0xC9CED6, 0.6f), Shield = new(0xD8392B, 0.35f), Rim = new(0xF3C24B, 0.5f);
    static readonly Paint[] Boards = [new(0xA86E3E, 0.08f), new(0xB97C48, 0.08f), new(0x9C6537, 0.08f)];

    protected override void Draw(Pen pen)
    {
        const int Planks = 6;
        const float Plank = Width / Planks;
        for (var i = 0; i < Planks; i++)
        {
            // Even planks are 2.1 m high and odd ones 1.98 m, which makes the top uneven.
            var height = Height - 0.12f * (i % 2);
            var x = (i + 0.5f) * Plank - Width / 2;
            pen.In(Boards[i % 3]).Box(x, height / 2, 0, Plank - 0.03f, height, Thickness * 0.6f, 0.04f);
            // The tip starts 1 cm inside its plank, so no gap shows, and ends 0.19 m above it, at
            // 2.29 m at most. Gate sinks the look by 1.2 * Height = 2.52 m, which hides the tips
            // too.
            pen.In(Boards[i % 3]).Box(x, height + 0.09f, 0, Plank - 0.03f, 0.2f, Thickness * 0.6f, 0.02f, topWidth: 0.15f);
        }
        foreach (var side in new[] { -1, 1 })
        {
            foreach (var height in new[] { 0.45f, 1.5f })
            {
                pen.In(Iron).Box(0, height, side * Thickness * 0.33f, Width - 0.04f, 0.2f, 0.07f, 0.02f);
                for (var i = 0; i < Planks; i++)
                    pen.In(Rivet).Ball(new((i + 0.5f) * Plank - Width / 2, height, side * (Thickness * 0.33f + 0.04f)), 0.05f, segments: 8);
            }
            // Turned by 90 degrees towards its side, so that up in this pen points out of the face
            // and the shield lies 2 cm before its rim.
            var face = pen.At(new(0, 0.98f, side * Thickness * 0.34f), turn: new(90 * side, 0, 0));
            face.In(Rim).Disc(default, Vector3.UnitY, 0.44f, 0.07f, 24);
            face.In(Shield).Disc(new(0, 0.02f, 0), Vector3.UnitY, 0.36f, 0.08f, 24);
        }
    }
}
