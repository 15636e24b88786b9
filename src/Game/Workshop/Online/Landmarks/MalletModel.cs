/*
 * Draws a head of five lathed bands, and a handle of two tapers that slopes down from it to the
 * grip. Both take their places from Length and Radius, and so stay joined.
 */
namespace Game.Workshop.Online.Landmarks;

/// <summary>A hammer of wood. It lies along x, with its head on the right.</summary>
sealed class MalletModel : Model
{
    /// <summary>Metres.</summary>
    public const float Length = 19, Radius = 2.3f, Depth = 3.6f;

    /// <summary>The middle of its head.</summary>
    public static readonly Vector3 Head = new(Length / 2 - Radius, Radius, 0);

    static readonly Paint Beech = new(0xE0B070, 0.25f), Teal = new(0x3FA39A, 0.35f), Cream = new(0xFFF3DC, 0.25f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.6f };

    protected override void Draw(Pen pen)
    {
        // The quarter turn lays the axis of the lathe along z, across the handle.
        var head = pen.At(Head, turn: new(90, 0, 0));
        // Each band starts where the last one ended, so an edge must change in both.
        head.In(Beech).Lathe(36, (0, -Depth), (Radius - 0.25f, -Depth), (Radius, -Depth + 0.25f), (Radius, -2.2f));
        head.In(Cream).Lathe(36, (Radius, -2.2f), (Radius + 0.06f, -2.1f), (Radius + 0.06f, -1.6f), (Radius, -1.5f));
        head.In(Teal).Lathe(36, (Radius, -1.5f), (Radius, 1.5f));
        head.In(Cream).Lathe(36, (Radius, 1.5f), (Radius + 0.06f, 1.6f), (Radius + 0.06f, 2.1f), (Radius, 2.2f));
        head.In(Beech).Lathe(36, (Radius, 2.2f), (Radius, Depth - 0.25f), (Radius - 0.25f, Depth), (0, Depth));
        // Starts at x = 5.3, which is 0.4 inside the near side of the head at 4.9, so that no gap
        // shows.
        pen.In(Beech).Taper(0.75f, 0.6f, 16, new(Length / 2 - 2 * Radius + 0.4f, Radius, 0), new(0, 1.6f, 0), new(3 - Length / 2, 0.9f, 0));
        pen.In(Teal).Taper(0.72f, 0.78f, 16, new(3 - Length / 2, 0.9f, 0), new(-Length / 2, 0.8f, 0));
    }
}
