/*
 * Draws the dream as named pieces: a cloud, two bubbles, and a fish and a tank in the same spot.
 * CatDreams finds the pieces by these names, moves them separately and shows one picture at a
 * time. Renaming or merging pieces here therefore breaks its lookups.
 */
namespace Game.Battle.Chapters.E3.Cats;

/// <summary>A cloud over a sleeping head, with what it thinks of: a fish, or a tin tank that she has caught.</summary>
sealed class DreamModel : Model
{
    static readonly Paint Cloud = new(0xFFFFFF, 0.02f, glow: 0.35f), Scales = new(0x58B6E8, 0.3f, glow: 0.2f), Fin = new(0x2E86C8, 0.3f, glow: 0.2f), Black = new(0x22222C, 0.5f),
        Tin = new(0xE04A38, 0.35f, glow: 0.2f), Track = new(0x3A3A46, 0.2f), Brass = new(0xE8B64C, 0.5f, glow: 0.2f);

    protected override Baking Baking => Baking.Flying with { Zenith = 0, Strength = 0.5f };

    /// <param name="pen">What it shows lies flat, its upper edge ahead.</param>
    protected override void Draw(Pen pen)
    {
        var cloud = pen.Piece("cloud");
        // Seven overlapping puffs, the largest in the middle. Their tops reach -0.3 + 0.45 = 0.15,
        // just where the fish, 0.2 thick each way around 0.35, has its underside.
        foreach (var (x, z, size) in new[] { (-1.25f, 0f, 0.85f), (-0.5f, 0.5f, 0.95f), (0.5f, 0.55f, 0.9f), (1.25f, 0.05f, 0.85f), (0.6f, -0.5f, 0.85f), (-0.55f, -0.5f, 0.9f), (0f, 0f, 1.05f) })
            cloud.In(Cloud).Blob(new(x, -0.3f, z), new(size, 0.45f, size), fineness: 3, dents: 0.02f);
        // The bubbles shrink as they lead away from the cloud.
        pen.Piece("bubble 0", at: new(1.2f, -0.4f, -1.7f)).In(Cloud).Blob(default, new(0.36f, 0.28f, 0.36f), dents: 0);
        pen.Piece("bubble 1", at: new(1.75f, -0.6f, -2.5f)).In(Cloud).Blob(default, new(0.22f, 0.18f, 0.22f), dents: 0);
        DrawFish(pen.Piece("fish", at: new(0, 0.35f, 0)));
        DrawTank(pen.Piece("tank", at: new(0, 0.35f, 0)));
    }

    static void DrawFish(Pen pen)
    {
        // The nose points to -X, as the tank's gun does, and the tail fin is at +X.
        pen.In(Scales).Blob(new(-0.1f, 0, 0), new(0.8f, 0.2f, 0.46f), fineness: 3, dents: 0);
        pen.In(Fin).Plate([new(0.5f, 0), new(1.15f, 0.5f), new(1, 0), new(1.15f, -0.5f)], -0.06f, 0.08f, 0.02f);
        pen.In(Fin).Plate([new(-0.25f, 0.35f), new(0.15f, 0.75f), new(0.3f, 0.3f)], -0.05f, 0.06f, 0.02f);
        // At this spot the body's surface is about 0.16 high, so half of the eye stands out.
        pen.In(Black).Ball(new(-0.52f, 0.16f, 0.12f), 0.09f, 8);
    }

    /// <summary>As a child draws it, from the side.</summary>
    static void DrawTank(Pen pen)
    {
        pen.In(Track).Box(0, 0, -0.32f, 1.7f, 0.2f, 0.34f, 0.1f);
        // Five wheels from -0.64 to 0.64; with their radius of 0.12 they end at 0.76, inside the
        // track's half length of 0.85.
        for (var i = -2; i <= 2; i++)
            pen.In(Brass).Disc(new(i * 0.32f, 0.08f, -0.32f), Vector3.UnitY, 0.12f, 0.06f, 12);
        pen.In(Tin).Box(0, 0, 0, 1.5f, 0.26f, 0.34f, 0.06f);
        pen.In(Tin).Box(0.05f, 0, 0.3f, 0.75f, 0.26f, 0.32f, 0.08f);
        pen.In(Tin).Box(-0.7f, 0, 0.32f, 0.8f, 0.12f, 0.12f, 0.02f);
        pen.In(Black).Ball(new(-0.1f, 0.16f, 0.34f), 0.07f, 8);
    }
}
