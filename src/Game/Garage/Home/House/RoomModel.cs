using Game.Battlefield.Scenery;

namespace Game.Garage.Home.House;

/// <summary>
/// A room of the doll's house, which has no front. Its walls lead away from the eye that looks at the house, so that one sees into every room straight.
/// The origin is at the front of its floor, in the middle.
/// </summary>
/// <param name="middle">Metres from the middle of the house.</param>
abstract class RoomModel(float middle) : Model
{
    /// <summary>Metres.</summary>
    public const float Width = 2, Height = 2.05f, Depth = 1.3f;

    /// <summary>Where the cubes stand in the window, and how far they are apart.</summary>
    public static readonly Vector3 Sill = new(0.36f, 1.01f, Depth - 0.09f);

    public const float SillStep = 0.205f;

    /// <summary>The lower corner on which the door hangs, and its size.</summary>
    static readonly Vector3 Hinge = new(-0.88f, 0, Depth - 0.03f);

    const float DoorWidth = 0.48f, DoorHeight = 1.14f, Board = 0.06f;

    static readonly Paint Frame = new(0xF1E4C8, 0.12f), Night = new(0x2E4A94, 0.3f), Starlight = new(0xFFF4C8, glow: 1), Light = new(0xFFCF7A, glow: 1), Brass = new(0xE0A63E, 0.5f);

    protected static readonly Paint Linen = new(0xFFF9EA, 0);

    protected abstract uint Wall { get; }
    protected abstract uint Floor { get; }
    protected virtual uint Door => 0xB5583F;

    protected override Baking Baking => Baking.Toy with { Zenith = 0, Reach = 0.9f, Darkest = 0.25f, IsOnGround = false };

    public float Middle => middle;

    /// <summary>How far to the side a metre into the room leads.</summary>
    public float Lean => middle / DollsHouse.Away;

    /// <summary>Where a place of the room is, whose walls lean.</summary>
    public Vector3 At(Vector3 place) => place with { X = place.X + place.Z * Lean };

    protected sealed override void Draw(Pen pen)
    {
        var room = Leaning(pen);
        DrawShell(room);
        DrawWall(room.At(0, 0, Depth));
        Furnish(room);
        DrawLiving(pen);
        DrawWindow(room.At(Sill));
        DrawDoorway(room.At(Hinge));
        var door = pen.Piece("door", At(Hinge));
        door.In(new Paint(Door, 0.2f)).Box(DoorWidth / 2, DoorHeight / 2, 0, DoorWidth, DoorHeight, 0.05f, 0.01f);
        foreach (var height in new[] { 0.3f, 0.8f })
            door.In(new Paint(Color.Hex(Door) * 0.82f, 0.2f)).Box(DoorWidth / 2, height, -0.03f, DoorWidth - 0.18f, 0.36f, 0.02f, 0.01f);
        door.In(Brass).Ball(new(DoorWidth - 0.07f, 0.55f, -0.06f), 0.035f, segments: 8);
        Leaning(pen.Piece("light")).In(Light).Box(Hinge + new Vector3(DoorWidth / 2, DoorHeight / 2, 0.02f), new(DoorWidth, DoorHeight, 0.01f), 0);
        DrawBeam(Leaning(pen.Piece("beam")).In(Light));
        room.In(Frame).Rod(new(0, Height, 0.5f), new(0, 1.86f, 0.5f), 0.015f, segments: 6);
        room.At(0, 1.72f, 0.5f).In(new Paint(Door, 0.2f)).Lathe(18, (0.19f, 0), (0.06f, 0.14f), (0, 0.15f));
        pen.Piece("bulb", At(new(0, 1.68f, 0.5f))).In(new Paint(0xFFE2A0, glow: 1)).Ball(default, 0.09f, segments: 12);
    }

    /// <summary>All that stands in it. The strip before it is free, and so is the way to the door on the left.</summary>
    protected abstract void Furnish(Pen pen);

    /// <summary>Pieces that move as long as there is light: a "spinner" turns, and a "sleeper" breathes. They are not drawn as if the walls leaned: see <see cref="At"/>.</summary>
    protected virtual void DrawLiving(Pen pen) { }

    /// <summary>What is on the wall.</summary>
    /// <param name="pen">At its foot, in the middle.</param>
    protected virtual void DrawWall(Pen pen) { }

    protected static void Stripes(Pen pen, uint color, int count = 9)
    {
        for (var i = 0; i < count; i++)
            pen.In(new Paint(color, 0)).Box((i + 0.5f) * Width / count - Width / 2, Height / 2, -0.004f, Width / count * 0.45f, Height, 0.008f, 0);
    }

    Pen Leaning(Pen pen) => pen.At(new Matrix4x4(1, 0, 0, 0, 0, 1, 0, 0, Lean, 0, 1, 0, 0, 0, 0, 1));

    void DrawShell(Pen pen)
    {
        pen.At(0, 0, Depth / 2).In(new Paint(Floor, 0.05f)).Sheet(Width, Depth, 0.2f);
        pen.At(new(0, Height / 2, Depth), turn: new(-90, 0, 0)).In(new Paint(Wall, 0)).Sheet(Width, Height, 0.2f);
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(new Paint(Color.Hex(Wall) * 0.9f, 0)).Box(side * (Width - Board) / 2, Height / 2, Depth / 2, Board, Height, Depth, 0);
            pen.In(Frame).Box(side * (Width - Board) / 2, Height / 2, -0.01f, Board + 0.02f, Height, 0.06f, 0.01f);
        }
        pen.In(Frame).Box(0, Height - Board / 2, Depth / 2, Width, Board, Depth, 0);
        pen.In(Frame).Box(0, Height - Board / 2, -0.01f, Width, Board + 0.02f, 0.06f, 0.01f);
        pen.In(Frame).Box(0, -Board / 2, 0.02f, Width, Board, 0.1f, 0.01f);
        pen.In(Frame).Box(0.2f, 0.05f, Depth - 0.02f, Width - 0.6f, 0.1f, 0.04f, 0.01f); // skirting
    }

    static void DrawWindow(Pen pen)
    {
        const float Wide = 5.4f * SillStep, High = 0.62f;
        pen.In(Night).Box(0, High / 2, 0.08f, Wide, High, 0.02f, 0);
        for (var i = 0; i < 7; i++)
            pen.In(Starlight).Disc(new((Noise.Pick(i, 1) - 0.5f) * Wide * 0.9f, High * (0.42f + 0.5f * Noise.Pick(i, 2)), 0.068f), -Vector3.UnitZ, 0.011f, 0.004f, segments: 6);
        pen.In(Frame).Box(0, -0.03f, 0, Wide + 0.14f, 0.05f, 0.2f, 0.01f);
        pen.In(Frame).Box(0, High, 0.06f, Wide + 0.1f, 0.06f, 0.06f, 0.01f);
        foreach (var x in new[] { -Wide / 2, 0, Wide / 2 })
            pen.In(Frame).Box(x, High / 2, 0.065f, x == 0 ? 0.03f : 0.05f, High, 0.04f, 0.008f);
        pen.In(Frame).Box(0, High * 0.62f, 0.065f, Wide, 0.025f, 0.03f, 0.008f);
    }

    static void DrawDoorway(Pen pen)
    {
        pen.In(Night).Box(DoorWidth / 2, DoorHeight / 2, 0.025f, DoorWidth, DoorHeight, 0.005f, 0);
        pen.In(Frame).Box(DoorWidth / 2, DoorHeight + 0.03f, 0, DoorWidth + 0.12f, 0.06f, 0.07f, 0.01f);
        foreach (var x in new[] { -0.03f, DoorWidth + 0.03f })
            pen.In(Frame).Box(x, DoorHeight / 2, 0, 0.06f, DoorHeight, 0.07f, 0.01f);
    }

    /// <summary>Light on the floor, from the door to the front. It lies in three layers: the farther from the door, the fainter.</summary>
    static void DrawBeam(Pen pen)
    {
        for (var i = 0; i < 3; i++)
        {
            var (near, wide, height) = (0.85f - i * 0.42f, 0.08f + i * 0.14f, 0.012f + i * 0.004f);
            Vector3[] corners =
            [
                new(Hinge.X + 0.06f, height, Depth - 0.04f), new(Hinge.X + DoorWidth, height, Depth - 0.04f),
                new(Hinge.X + DoorWidth + wide * 2.2f, height, near), new(Hinge.X + 0.06f + wide * 0.6f, height, near),
            ];
            int[] around = [.. corners.Select(corner => pen.Corner(corner, Vector3.UnitY))];
            pen.Quad(around[3], around[2], around[1], around[0]);
            pen.Quad(around[0], around[1], around[2], around[3]);
        }
    }
}
