/*
 * Models a picture card for the store's goods. Draw sets up a tilted frame with a coloured face,
 * lets the emblem paint on it, and adds an upright foot. The static Draw methods are such emblems:
 * they work around the origin in a space about one metre wide, which Draw halves. Those that take
 * more than a pen need a lambda around them. DrawPlayer and DrawCrown are shared parts of several
 * pictures.
 */
namespace Game.Garage.Store.Goods;

/// <summary>A card of tin that stands on its edge, with a picture in relief.</summary>
/// <param name="emblem">Draws the picture around the middle of the card, as large as one metre.</param>
sealed class CardModel(uint paint, Action<Pen> emblem) : Model
{
    static readonly Paint Frame = new(0xFFF1D6, 0.25f), Gold = new(0xFFC232, 0.5f), Dark = new(0x2A3560, 0.3f), Red = new(0xE5482F, 0.35f), Blue = new(0x2E9BF0, 0.3f), Brick = new(0xE0A04A, 0.2f);

    protected override void Draw(Pen pen)
    {
        // The card is 0.68 high, so a middle at 0.36 keeps its lower edge just above the ground,
        // within the foot, which reaches up to 0.06.
        var card = pen.At(new(0, 0.36f, 0), new(-10, 0, 0));
        card.In(Frame).Box(0, 0, 0, 0.98f, 0.68f, 0.05f, 0.02f);
        // Leaves 0.05 of the frame on each side and stands out 0.015 before it, as its front is at
        // 0.04 and that of the frame at 0.025.
        card.In(paint, 0.35f).Box(0, 0, 0.025f, 0.88f, 0.58f, 0.03f, 0.012f);
        // At half size, a part 0.1 deep around zero reaches from 0.025 to 0.075, so its back sinks
        // into the face and no gap shows.
        emblem(card.At(new(0, 0, 0.05f), scale: 0.5f));
        // Drawn with the untilted pen, so that it lies flat on the ground.
        pen.In(0xB9804F, 0.06f).Box(0, 0.03f, 0.02f, 0.6f, 0.06f, 0.24f, 0.015f);
    }

    /// <summary>The lorry that brings free coins.</summary>
    public static void DrawLorry(Pen pen)
    {
        pen.In(Red).Box(0.42f, 0.02f, 0, 0.32f, 0.42f, 0.1f, 0.04f);
        pen.In(Frame).Box(0.46f, 0.09f, 0.05f, 0.18f, 0.16f, 0.05f, 0.02f);
        pen.In(Frame).Box(-0.18f, -0.08f, 0, 0.84f, 0.22f, 0.1f, 0.03f);
        foreach (var x in new[] { -0.42f, 0.4f })
            pen.In(Dark).Disc(new(x, -0.24f, 0), Vector3.UnitZ, 0.13f, 0.09f);
        // The coins are 0.16 apart, by turns at heights 0.1 and 0.2, which makes a heap of them.
        for (var i = 0; i < 5; i++)
            pen.In(Gold).Disc(new(-0.5f + i * 0.16f, 0.1f + i % 2 * 0.1f, 0), Vector3.UnitZ, 0.12f, 0.07f);
    }

    /// <summary>For words that everybody hears.</summary>
    public static void DrawMegaphone(Pen pen)
    {
        var horn = pen.At(default, new(0, 0, 16));
        // The eight corners make a wedge that widens from 0.24 to 0.68; the red rim and grip below
        // are made to fit these ends.
        horn.In(Frame).Convex(0.03f, new(-0.3f, 0.12f, -0.04f), new(-0.3f, -0.12f, -0.04f), new(0.3f, 0.34f, -0.04f), new(0.3f, -0.34f, -0.04f),
            new(-0.3f, 0.12f, 0.08f), new(-0.3f, -0.12f, 0.08f), new(0.3f, 0.34f, 0.08f), new(0.3f, -0.34f, 0.08f));
        horn.In(Red).Box(0.34f, 0, 0.02f, 0.1f, 0.74f, 0.14f, 0.03f);
        horn.In(Red).Box(-0.4f, 0, 0.02f, 0.2f, 0.24f, 0.14f, 0.03f);
        horn.In(Dark).Box(-0.14f, -0.28f, 0.02f, 0.1f, 0.26f, 0.1f, 0.03f);
    }

    /// <summary>Three against three.</summary>
    /// <param name="hasCrown">Whether it is for good.</param>
    public static void DrawTeams(Pen pen, bool hasCrown)
    {
        // The factor side mirrors the group. The three stand at 0.24, 0.54 and 0.24 from the
        // middle, each 0.22 lower and a little further forward than the one before.
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 3; i++)
                DrawPlayer(pen.At(side * (0.24f + i % 2 * 0.3f), 0.2f - i * 0.22f, i * 0.03f), side < 0 ? Blue : Red);
        if (hasCrown)
            DrawCrown(pen);
    }

    /// <summary>A map of blocks, and who plays there.</summary>
    /// <param name="isMore">Whether one more can be built. Otherwise one learns how to build such maps, for good.</param>
    public static void DrawMap(Pen pen, bool isMore, params ReadOnlySpan<bool> areFriends)
    {
        // Blocks 0 to 4 make the lower row, from -0.5 to 0.5. Blocks 5 to 8 lie on it from -0.25
        // to 0.5, which leaves a step on the left.
        for (var i = 0; i < 9; i++)
            pen.In(i % 2 == 0 ? Frame : Brick).Box((i % 5 - (i < 5 ? 2 : 1)) * 0.25f, i < 5 ? -0.42f : -0.21f, 0, 0.23f, 0.19f, 0.14f, 0.03f);
        // Keeps the row centred: three players stand at -0.36, 0 and 0.36, one stands at 0, and an
        // empty list draws none.
        for (var i = 0; i < areFriends.Length; i++)
            DrawPlayer(pen.At((i - (areFriends.Length - 1) / 2f) * 0.36f, 0.04f, 0.03f), areFriends[i] ? Blue : Red);
        if (!isMore)
            DrawCrown(pen);
        else
            foreach (var (width, height) in new[] { (0.3f, 0.1f), (0.1f, 0.3f) })
                pen.In(Gold).Box(0.62f, 0.34f, 0.02f, width, height, 0.1f, 0.02f);
    }

    /// <summary>A way through the air, and somebody who comes out of it.</summary>
    public static void DrawWormhole(Pen pen)
    {
        // The rings shrink from 0.44 over 0.31 to 0.18 while each comes 0.03 forward, the middle
        // one in white.
        for (var i = 0; i < 3; i++)
            pen.In(new Paint(i == 1 ? 0xFFFFFFu : 0x58D7FFu, gloss: 0.6f, glow: 0.3f)).Hoop(new(-0.2f, 0, 0.03f * i), Vector3.UnitZ, 0.44f - 0.13f * i, 0.05f);
        pen.In(Brick).Box(0.42f, -0.3f, 0.02f, 0.56f, 0.12f, 0.16f, 0.03f);
        DrawPlayer(pen.At(0.42f, -0.1f, 0.05f), Red);
    }

    /// <summary>
    /// The shirt ends 0.14 below the pen's origin, so who stands on something needs the origin that
    /// much above it: on the ledge of DrawWormhole, whose top is at -0.24, it is -0.1.
    /// </summary>
    static void DrawPlayer(Pen pen, Paint shirt)
    {
        pen.In(shirt).Box(0, -0.06f, 0, 0.28f, 0.16f, 0.08f, 0.04f);
        pen.In(Frame).Ball(new(0, 0.07f, 0.02f), 0.08f);
    }

    /// <summary>
    /// Three spikes 0.16 wide and 0.12 apart overlap and so join into one crown. Its height is
    /// fixed at 0.32 to 0.5, so a picture that uses it must leave that place free.
    /// </summary>
    static void DrawCrown(Pen pen)
    {
        for (var i = -1; i <= 1; i++)
            pen.In(Gold).Convex(0.01f, new(i * 0.12f - 0.08f, 0.32f, 0), new(i * 0.12f + 0.08f, 0.32f, 0), new(i * 0.12f, 0.5f, 0),
                new(i * 0.12f - 0.08f, 0.32f, 0.06f), new(i * 0.12f + 0.08f, 0.32f, 0.06f), new(i * 0.12f, 0.5f, 0.06f));
    }

    /// <summary>A cube, and a page of the calendar for it.</summary>
    public static void DrawCubes(Pen pen)
    {
        pen.In(Frame).Box(0.26f, 0, 0, 0.6f, 0.64f, 0.07f, 0.02f);
        pen.In(Red).Box(0.26f, 0.25f, 0.02f, 0.6f, 0.16f, 0.07f, 0.02f);
        // The remainder gives the column and the whole division the row, so the six days fill
        // three columns and two rows.
        for (var i = 0; i < 6; i++)
            pen.In(Dark).Box(0.08f + i % 3 * 0.18f, 0.04f - i / 3 * 0.18f, 0.04f, 0.1f, 0.1f, 0.03f, 0.01f);
        pen.In(new Paint(0xB18AFF, gloss: 0.8f, glow: 0.2f)).At(new Vector3(-0.36f, -0.04f, 0.06f), new(24, 38, 0)).Box(0, 0, 0, 0.42f, 0.42f, 0.42f, 0.05f);
    }

    public static void DrawPencil(Pen pen)
    {
        // The pencil is laid out along the X axis and turned as a whole, so its parts need only
        // meet along that axis: shaft and tip do so at -0.35.
        var pencil = pen.At(default, new(0, 0, 35));
        pencil.In(Gold).Box(0.05f, 0, 0, 0.8f, 0.2f, 0.12f, 0.03f);
        pencil.In(Red).Box(0.54f, 0, 0, 0.16f, 0.2f, 0.12f, 0.03f);
        pencil.In(Frame).Convex(0.01f, new(-0.35f, 0.1f, -0.05f), new(-0.35f, -0.1f, -0.05f), new(-0.35f, 0.1f, 0.06f), new(-0.35f, -0.1f, 0.06f), new(-0.62f, 0, 0));
        pencil.In(Dark).Ball(new(-0.6f, 0, 0), 0.045f);
    }
}
