/*
 * Draws the deck, then one side of the tower four times, turned by 90 degrees each time. A side
 * holds only the leg of one corner, else legs would be drawn twice. Watchtower takes Height and
 * Width for its Obstacle and to tell who stands on top, so changing them changes more than the
 * picture.
 */
namespace Game.Battlefield.Props;

/// <summary>A platform on four crossed legs, with a red target on each side: toys say themselves what one can do with them.</summary>
public sealed class WatchtowerModel : Model
{
    /// <summary>Metres. A tank has room on it.</summary>
    public const float Height = 2.6f, Width = 3;

    static readonly Paint Leg = new(0x9C6537, 0.06f), Beam = new(0x7A4E30, 0.05f), Rope = new(0xE6D3A6, 0.02f),
        Red = new(0xDE3E2C, 0.15f), Cream = new(0xFFF4DC, 0.15f);
    static readonly Paint[] Boards = [new(0xC48A54, 0.06f), new(0xB57C48, 0.06f), new(0xD29A62, 0.06f)];

    protected override void Draw(Pen pen)
    {
        // Deck is the underside of the boards: 2.44, and their 0.16 brings the top to Height.
        const float Foot = Width / 2 - 0.05f, Head = Width / 2 - 0.32f, Deck = Height - 0.16f;
        for (var i = 0; i < 8; i++)
            pen.In(Boards[i % 3]).Box((i + 0.5f) * Width / 8 - Width / 2, Deck + 0.08f, 0, Width / 8 - 0.03f, 0.16f, Width - 0.08f * (i % 2), 0.03f);
        for (var side = 0; side < 4; side++)
        {
            var at = pen.At(default, turn: new(0, 90 * side, 0));
            at.In(Leg).Rod(new(-Foot, -0.1f, -Foot), new(-Head, Deck, -Head), 0.13f, 0.11f);
            at.In(Rope).Hoop(new(-Head - 0.02f, Deck - 0.2f, -Head - 0.02f), Vector3.UnitY, 0.13f, 0.035f, segments: 10);
            at.In(Beam).Box(0, Deck - 0.1f, -Head, 2 * Head, 0.16f, 0.14f, 0.03f);
            at.In(Beam).Rod(new(-Foot + 0.08f, 0.35f, -Foot + 0.1f), new(Head, Deck - 0.3f, -Head - 0.04f), 0.07f);
            at.In(Beam).Rod(new(Foot - 0.08f, 0.35f, -Foot + 0.1f), new(-Head, Deck - 0.3f, -Head - 0.04f), 0.07f);
            var face = at.At(new(0, 1.25f, -Foot - 0.02f), turn: new(-82, 0, 0)); // its y looks at who fires
            Paint[] rings = [Red, Cream, Red];
            // The radii are 0.62, 0.42 and 0.22. Each disc lies 0.014 farther out than the last,
            // as faces in one plane would flicker. Only the first gets an edge that reaches back.
            for (var i = 0; i < rings.Length; i++)
                face.In(rings[i]).Lathe(24, [.. i == 0 ? new[] { (0.62f, -0.08f) } : [], (0.62f - i * 0.2f, 0.02f + i * 0.014f), (0, 0.02f + i * 0.014f)]);
        }
    }
}
