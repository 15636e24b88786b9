using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>A round door under a roof, and a bone above it. It leans back, for one looks down on it.</summary>
sealed class KennelModel : Model
{
    const float Lean = 34;

    /// <summary>Half its width, the height of its eaves and of its ridge, and how far it reaches back and forth, in metres.</summary>
    const float Side = 1.9f, Eaves = 2.1f, Ridge = 4, Back = -1.7f, Front = 1.2f;

    static readonly Paint Wall = new(0xFFC65A, 0.15f, glow: 0.12f), Roof = new(0x1FA8E8, 0.3f, glow: 0.1f), Frame = new(0xFFF3DC, 0.15f, glow: 0.2f), Dark = new(0x5A3030, 0);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Darkest = 0.6f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0, 0.6f, 0), turn: new(-Lean, 180, 0), scale: 1.15f);
        pen.In(Wall).Convex(0.1f, [.. from z in new[] { Back, Front }
            from corner in new Vector2[] { new(-Side, 0), new(Side, 0), new(Side, Eaves), new(0, Ridge), new(-Side, Eaves) } select new Vector3(corner, z)]);
        foreach (var side in new[] { -1, 1 })
            pen.In(Roof).Convex(0.12f, [.. from z in new[] { Back - 0.2f, Front + 0.5f }
                from corner in new Vector2[] { new(0, Ridge - 0.1f), new(0, Ridge + 0.45f), new(2.75f, Eaves - 0.45f), new(2.5f, Eaves - 0.85f) }
                select new Vector3(side * corner.X, corner.Y, z)]);
        DrawDoor(pen.At(0, 0, Front), Frame, 1.2f, 0.1f);
        DrawDoor(pen.At(0, 0, Front), Dark, 0.98f, 0.16f);
        pen.At(new(0, 2.85f, Front + 0.15f), scale: 1.1f).In(Frame).Bone();
    }

    /// <summary>Round above, and straight below.</summary>
    static void DrawDoor(Pen pen, Paint paint, float half, float thick)
    {
        pen.In(paint).Disc(new(0, 1.15f, 0), Vector3.UnitZ, half, thick, segments: 36);
        pen.In(paint).Box(0, 0.6f, thick / 2, 2 * half, 1.1f, thick);
    }
}
