using Game.Battlefield.Belongings;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Has seen a wrecking ball on its left. It screams with its door, holds its cheeks, and waves a white flag out of its chimney. It leans back, for one looks down on it.</summary>
sealed class TimidHouseModel : Model
{
    /// <summary>Degrees by which it leans back, and turns to whoever begins on its left, and to one side for that; and how large it is.</summary>
    const float Lean = 50, Turn = -20, Roll = 9, Large = 0.9f;

    /// <summary>Metres: half of its width at its foot and below its roof, and how high that begins and ends.</summary>
    const float Foot = 2.05f, Wide = 2.4f, Eaves = 3.3f, Top = 5.5f;

    /// <summary>Metres: how far its walls and its roof go back, and how far the roof juts out.</summary>
    const float Deep = 2.4f, Jut = 0.5f;

    static readonly Paint Wall = new(0xFFD658, 0.1f, glow: 0.2f), Roof = new(0xF0509C, 0.2f, glow: 0.14f), Frame = new(0xFFF8EC, 0.2f, glow: 0.25f),
        Throat = new(0x6A1840, 0), Tongue = new(0xFF7F9C, 0.25f, glow: 0.2f),
        White = new(0xFFFFFF, 0.2f, glow: 0.4f), Wood = new(0x9A5A34, 0.1f), Sweat = new(0x4CC4FF, 0.6f, glow: 0.3f), Brow = new(0x5C2A3C, 0.1f), Mitten = new(0xFF9A3C, 0.1f, glow: 0.16f);

    protected override Baking Baking => Baking.Toy with { Reach = 1, Zenith = 0.05f, Darkest = 0.6f };

    protected override void Draw(Pen pen)
    {
        var house = pen.At(Matrix4x4.CreateScale(Large, Large, -Large)).At(default, turn: new(-Lean, 0, 0)).At(default, turn: new(0, Turn, Roll)); // as one sees it: x to the right, z to whoever looks
        Vector2[] front = [new(-Foot, 0), new(Foot, 0), new(Wide, Eaves), new(0, Top), new(-Wide, Eaves)],
            gable = [new(0, Top - 0.05f), new(0, Top + 0.78f), new(3.2f, 3.36f), new(2.8f, 2.92f)];
        house.In(Wall).Convex(0.22f, from z in new[] { -Deep, 0 } from corner in front select new Vector3(corner, z));
        DrawChimney(house.At(-1.75f, Eaves + 1, -0.9f));
        house.OnBothSides(side =>
        {
            side.In(Roof).Convex(0.2f, from z in new[] { -Deep, Jut } from corner in gable select new Vector3(corner, z));
            side.In(Brow).Bolster(10, (new(0.55f, 4.02f, 0.1f), 0.13f), (new(1.2f, 3.82f, 0.14f), 0.14f), (new(1.8f, 3.4f, 0.1f), 0.11f)); // they rise in the middle
            side.In(Wall).Bolster(12, (new(2.1f, 1.7f, -0.3f), 0.36f), (new(2.7f, 0.9f, 0.5f), 0.36f), (new(1.75f, 1.05f, 0.75f), 0.32f));
            side.In(Mitten).Egg(new(1.42f, 1.32f, 0.7f), new(0.5f, 0.58f, 0.36f), segments: 18);
        });
        foreach (var x in new[] { -0.98f, 0.98f })
            house.At(new(x, 2.75f, 0), turn: new(-10, -34, 0)).Along(default, Vector3.UnitZ).Eye(0.9f, pupil: 60, segments: 44);
        DrawDoor(house.At(0, 0.3f, 0));
        house.At(new(2.12f, 2.55f, 0.08f), scale: 0.85f).In(Sweat).Drop();
    }

    /// <summary>An arch, wide open.</summary>
    /// <param name="pen">On its threshold.</param>
    static void DrawDoor(Pen pen)
    {
        const float Half = 0.78f, Straight = 0.62f;
        pen.In(Throat).Convex(0, from z in new[] { -0.2f, 0.06f } from corner in Arch() select corner with { Z = z });
        pen.In(Tongue).Bump(new(0, 0.2f, 0.02f), new(0.55f, 0.3f, 0.16f));
        pen.In(Frame).Tube(0.13f, [.. Arch()]);

        static IEnumerable<Vector3> Arch() => [new(Half, 0, 0.05f), .. from step in Enumerable.Range(0, 13) let way = MathF.SinCos(MathF.PI * step / 12)
            select new Vector3(Half * way.Cos, Straight + Half * way.Sin, 0.05f), new(-Half, 0, 0.05f)];
    }

    /// <param name="pen">At its foot.</param>
    static void DrawChimney(Pen pen)
    {
        const int Folds = 6;
        const float Length = 2.6f, Height = 1.7f;
        pen.In(Frame).Box(0, 0.9f, 0, 1, 1.8f, 1, 0.1f);
        pen.In(Roof).Box(0, 1.8f, 0, 1.3f, 0.4f, 1.3f, 0.1f);
        pen = pen.At(new(0, 1.8f, 0), turn: new(0, 0, 10));
        pen.In(Wood).Rod(default, new(0, 2.7f, 0), 0.12f);
        for (var fold = 0; fold < Folds; fold++)
        {
            var corners = from end in new[] { fold, fold + 1 }
                          from y in new[] { 0, Height }
                          from side in new[] { -0.05f, 0.05f }
                          select new Vector3(-Length * end / Folds, 0.9f + y + 0.16f * MathF.Sin(1.1f * end), 0.3f * MathF.Sin(1.3f * end) + side);
            pen.In(White).Convex(0, corners);
        }
    }
}
