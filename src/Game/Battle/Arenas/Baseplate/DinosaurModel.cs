using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Baseplate;

/// <summary>A dinosaur of bricks, ten metres long. One sees it from its side, with its face turned to whoever looks along z, and it leans back a little, for one looks down on it.</summary>
sealed class DinosaurModel : Model
{
    const float Lean = 32, Size = 0.64f;

    /// <summary>From its side: a character for each stud, and a line for each course.</summary>
    static readonly string[] Picture =
    [
        "hhhhh..........",
        "hhhhh..........",
        "hhhhh..........",
        ".nnn...........",
        ".nnn...........",
        ".nnn.s..s..s..t",
        ".nnnsssssssss.t",
        ".ooooooooooo.tt",
        ".ooooooooooottt",
        ".obbbbbbbbbott.",
        "..ll....ll.....",
        "..ll....ll.....",
    ];

    static readonly Paint Orange = new(0xF98F2C, 0.3f, glow: 0.15f), Light = new(0xFFD25A, 0.3f), Violet = new(0x8A5CC0, 0.3f), White = new(0xFFFFFF, 0.4f, glow: 0.25f), Dark = new(0x2A2630, 0.6f);

    /// <summary>What a character is made of, and how many studs deep.</summary>
    static (Paint Paint, float Depth) StuffOf(char sign) => sign switch
    {
        'h' => (Orange, 3),
        'n' => (Orange, 3),
        's' => (Violet, 1),
        'b' => (Light, 4),
        't' => (Orange, 2),
        _ => (Orange, 4),
    };

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(-0.3f, 0.2f, -2.8f), turn: new(Lean, 0, 0), scale: Size);
        for (var row = 0; row < Picture.Length; row++)
            for (var from = 0; from < Picture[row].Length; from += LengthAt(row, from))
                if (Picture[row][from] != '.')
                    DrawBrick(pen.At(from - Picture[0].Length / 2f, Picture.Length - 1 - row, 0), row, from);
        DrawFace(pen.At(2.5f - Picture[0].Length / 2f, Picture.Length - 3, -1.5f));
    }

    /// <param name="pen">At its left end.</param>
    static void DrawBrick(Pen pen, int row, int from)
    {
        var (length, (paint, depth)) = (LengthAt(row, from), StuffOf(Picture[row][from]));
        var hasStuds = row == 0 || Picture[row - 1].AsSpan(from, length).Contains('.') || StuffOf(Picture[row - 1][from]).Depth < depth;
        pen.At(length / 2f, 0, 0).In(paint).Brick(length, depth, hasStuds);
    }

    /// <summary>How long the brick is, or the gap, that begins there.</summary>
    static int LengthAt(int row, int from)
    {
        var rest = Picture[row].AsSpan(from);
        var end = rest.IndexOfAnyExcept(rest[0]);
        return Math.Min(end < 0 ? rest.Length : end, row % 2 == 0 ? 4 : 3);
    }

    /// <param name="pen">In the middle of the lower edge of the head, on its front.</param>
    static void DrawFace(Pen pen)
    {
        pen.In(Light).Box(0, 0.55f, -0.45f, 3.9f, 1.1f, 0.9f, 0.08f);
        pen.In(Dark).Box(0, 0.42f, -0.92f, 2.9f, 0.14f, 0.06f, 0);
        pen.OnBothSides(static side =>
        {
            side.In(Dark).Box(1.5f, 0.55f, -0.92f, 0.14f, 0.38f, 0.06f, 0);
            side.In(Dark).Box(0.45f, 0.86f, -0.92f, 0.2f, 0.14f, 0.06f, 0);
            side.In(White).Ball(new(1.05f, 2, -0.1f), 0.85f, segments: 24);
            side.In(Dark).Ball(new(0.95f, 2, -0.6f), 0.48f, segments: 20);
            side.In(White).Ball(new(1.12f, 2.22f, -1.02f), 0.13f, segments: 10);
        });
    }
}
