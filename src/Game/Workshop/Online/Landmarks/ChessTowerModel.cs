/*
 * Turns the tower from profiles of radius and height, stacked from the foot up, and sets merlons
 * on its rim. Each profile begins at the point where the one below ends: move both together, or a
 * gap opens. ChessTower lays it down by Foot and Height.
 */
namespace Game.Workshop.Online.Landmarks;

/// <summary>Turned from pale wood.</summary>
sealed class ChessTowerModel : Model
{
    /// <summary>Metres: how wide it is below, from its middle, and how tall.</summary>
    public const float Foot = 2.6f, Height = 9;

    static readonly Paint Maple = new(0xF6E4BE, 0.35f), Ring = new(0xC4853F, 0.3f), Felt = new(0x3F7A58, 0);

    protected override Baking Baking => Baking.Toy with { Reach = 1.6f, Zenith = 0 };

    protected override void Draw(Pen pen)
    {
        const int Merlons = 8;
        const float Top = Height - 1.3f;
        pen.In(Felt).Disc(new(0, -0.06f, 0), Vector3.UnitY, Foot - 0.2f, 0.1f, segments: 40);
        pen.In(Maple).Lathe(44, (Foot, 0), (Foot, 0.9f), (Foot - 0.3f, 1.3f));
        pen.In(Ring).Lathe(44, (Foot - 0.3f, 1.3f), (Foot - 0.2f, 1.6f), (Foot - 0.4f, 1.9f));
        pen.In(Maple).Lathe(44, (Foot - 0.4f, 1.9f), (1.7f, 2.6f), (1.42f, 3.8f), (1.4f, 5.4f));
        pen.In(Ring).Lathe(44, (1.4f, 5.4f), (1.85f, 5.55f), (1.85f, 5.9f), (1.6f, 6.05f));
        pen.In(Maple).Lathe(44, (1.6f, 6.05f), (2.15f, 6.5f), (2.15f, Top), (1.5f, Top), (1.45f, Top - 0.5f), (0, Top - 0.5f));
        // Top is 7.7, so a merlon 1.4 tall around 8.3 reaches from 7.6, a little inside the rim,
        // to 9, which is Height.
        for (var i = 0; i < Merlons; i++)
            pen.At(default, turn: new(0, 360f * i / Merlons, 0)).In(Maple).Box(0, Top + 0.6f, 1.8f, 0.95f, 1.4f, 0.66f, 0.06f);
    }
}
