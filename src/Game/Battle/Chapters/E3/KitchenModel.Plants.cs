/*
 * Draws food and kitchen things where other grounds have trees and stones. DrawPlant chooses by
 * the kind of the plant, after two rules that may leave the place empty, and hands its pen to one
 * of the static methods below. Each of those builds its shape upwards from y = 0 around the pen.
 * Where a method takes a seed, it varies tint, turn or outline, so that neighbours of one kind
 * differ.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E3;

// What has fallen off the table, and stays in the place of trees and stones.
sealed partial class KitchenModel
{
    static readonly Color Floret = Color.Hex(0x4F8A45), Stem = Color.Hex(0xA9BF72), Shell = Color.Hex(0xB98A55), Red = Color.Hex(0xC45A4C);
    static readonly Paint Mill = new(0x8E5A36, 0.3f), MillLight = new(0xD2A468, 0.25f), Sugar = new(0xF0ECE4, 0.05f), Dough = new(0xD9A052, 0.03f), Chocolate = new(0x5A3420, 0.2f);

    private protected override void DrawPlant(Pen pen, Plant plant)
    {
        switch (plant.Kind)
        {
            // The order counts: the two rules that draw nothing must come before the kinds, since
            // the first case that fits wins. This one clears whatever would stand above the floor
            // in a tidy kitchen.
            case var _ when IsTidy && plant.Place.Y > 0: break;
            // Bushes are exempt, because the biscuit they become is flat and hides nothing.
            case not PlantKind.Bush when plant.Place.Z < BattleMap.WildEdge * Cell: break; // too near to the camera
            case PlantKind.Tree: DrawBroccoli(pen, plant.Seed); break;
            case PlantKind.Pine: DrawMill(pen); break;
            case PlantKind.Bush: DrawBiscuit(pen, plant.Seed); break;
            case PlantKind.Thicket: DrawFringes(pen, plant.Seed); break;
            // Even seeds give a walnut; odd ones fall through to the sugar below.
            case PlantKind.Boulder when plant.Seed % 2 == 0: DrawWalnut(pen); break;
            case PlantKind.Boulder: DrawSugar(pen); break;
        }
    }

    /// <summary>Nobody has wanted it.</summary>
    static void DrawBroccoli(Pen pen, int seed)
    {
        pen.In(new Paint(Stem, 0.05f)).Lathe(10, (0.3f, 0), (0.27f, 0.1f), (0.24f, 0.7f), (0.42f, 1.3f));
        for (var i = 0; i < 7; i++)
        {
            // Six florets stand in a ring, 60 degrees apart. For i = 6 the angle would be that of
            // i = 0 again, so the next line puts the seventh on top instead.
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 6);
            var centre = i == 6 ? new Vector3(0, 1.75f, 0) : new Vector3(cosine * 0.52f, 1.38f, sine * 0.52f);
            pen.In(new Paint(Stem, 0.05f)).Rod(new(0, 0.7f, 0), centre, 0.12f, segments: 6);
            pen.Shaded(static (place, color) => color * (0.7f + 0.25f * place.Y)).In(new Paint(Floret * (0.92f + 0.16f * Noise.Pick(i, seed)), 0))
                .Blob(centre, new(0.46f, 0.4f, 0.46f), fineness: 3, dents: 0.3f, dentSize: 7, seed: seed + i);
        }
    }

    /// <summary>Pepper, turned like the leg of a table.</summary>
    static void DrawMill(Pen pen)
    {
        // Pairs are radius and height. Each of the three turned parts starts at the radius and
        // height where the one below ends, 0.42 at 1.5 and 0.36 at 1.6; change both sides of a
        // joint together, or a gap opens.
        pen.In(Mill).Lathe(20, (0.42f, 0), (0.46f, 0.08f), (0.44f, 0.3f), (0.3f, 0.5f), (0.24f, 0.85f), (0.3f, 1.2f), (0.4f, 1.4f), (0.42f, 1.5f));
        pen.In(MillLight).Lathe(20, (0.42f, 1.5f), (0.42f, 1.58f), (0.36f, 1.6f));
        pen.In(Mill).Lathe(20, (0.36f, 1.6f), (0.44f, 1.75f), (0.42f, 2), (0.24f, 2.18f), (0, 2.2f));
        pen.In(Knob).Ball(new(0, 2.28f, 0), 0.13f, segments: 12);
    }

    /// <summary>Flat: one can drive over it.</summary>
    static void DrawBiscuit(Pen pen, int seed)
    {
        const float Radius = 0.85f, Height = 0.24f;
        pen.In(Dough).Lathe(32, (Radius * 0.95f, 0), (Radius, Height * 0.4f), (Radius * 0.88f, Height), (0, Height * 1.15f));
        // Steps of 2.4 radians with a root for the distance scatter the drops evenly. The last
        // lies 0.25 * √5.7 ≈ 0.6 out, so with its own 0.13 it stays within the top, whose edge is
        // at 0.75.
        for (var i = 0; i < 6; i++)
            if (MathF.SinCos(i * 2.4f + seed) is var way)
                pen.In(Chocolate).Dome(new Vector3(way.Cos, 0, way.Sin) * (0.25f * MathF.Sqrt(i + 0.7f)) + new Vector3(0, Height, 0), 0.13f, squash: 0.7f, segments: 10);
    }

    static void DrawWalnut(Pen pen)
    {
        pen.In(new Paint(Shell, 0.08f)).Shaded(static (place, color) => color * (0.78f + 0.3f * Noise.Smooth(place * new Vector3(7, 3, 7))))
            .Blob(new(0, 0.45f, 0), new(0.86f, 0.62f, 0.74f), fineness: 3, dents: 0.16f, dentSize: 4);
        // The seam: 0.79 lies between the half axes of the shell, 0.86 and 0.74, so the hoop shows
        // on some sides and sinks in on others.
        pen.In(new Paint(Shell * 0.8f, 0.08f)).At(new(0, 0.45f, 0), turn: new(14, 0, 0)).Hoop(default, Vector3.UnitY, 0.79f, 0.09f, segments: 28);
    }

    /// <summary>Three lumps.</summary>
    static void DrawSugar(Pen pen)
    {
        foreach (var (place, turn) in new[] { (new Vector3(-0.38f, 0.36f, 0.1f), 12), (new Vector3(0.42f, 0.36f, -0.1f), -25) })
            pen.At(place, turn: new(0, turn, 0)).In(Sugar).Box(0, 0, 0, 0.74f, 0.72f, 0.74f, 0.07f);
        // The two lower lumps end at 0.72 and this one begins at 0.7, so it rests on them without
        // a slit.
        pen.At(new(0, 1, 0.05f), turn: new(0, 40, 0)).In(Sugar).Box(0, 0, 0, 0.66f, 0.6f, 0.66f, 0.07f);
    }

    /// <summary>Of the tablecloth that hangs down here: higher than a tank, and thick enough to hide one.</summary>
    static void DrawFringes(Pen pen, int seed)
    {
        const int Row = 7;
        for (var i = 0; i < Row * Row; i++)
        {
            var (aside, ahead) = (0.3f * (Noise.Pick(i, seed) - 0.5f), 0.3f * (Noise.Pick(seed, i) - 0.5f));
            // Column and row come from i: 10 is column 3 of row 1, which gives x = 0 and z =
            // -0.86.
            var top = new Vector3((i % Row - 3) * 0.43f, 1.75f + 0.35f * Noise.Pick(i, seed, 2), (i / Row - 3) * 0.43f);
            // As i is 7 * row + column, the sum is 8 * row + column, and its parity is that of the
            // column: the colours form stripes along z, not a chequer.
            var cord = pen.In(new Paint(((i + i / Row) & 1) == 0 ? Paper.Color : Red, 0, Sway: 0.06f)).Shaded(static (place, color) => color * (0.68f + 0.18f * place.Y));
            cord.Taper(0.16f, 0.1f, 6, new(top.X + aside, 0, top.Z + ahead), new(top.X + aside * 0.6f, 0.9f, top.Z), top);
            cord.Ball(top, 0.2f, segments: 8);
        }
    }
}
