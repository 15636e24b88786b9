using Game.Battlefield.Scenery;
using static Engine.Animation.Ease;

namespace Game.Battle.Arenas.MoonBlanket;

/// <summary>A quilt with planets on it, stations of tin, and the rocket that has brought them.</summary>
sealed class MoonBlanketModel(BattleMap map) : ToyGround(map)
{
    /// <summary>Metres from one seam to the next.</summary>
    const float Patch = 2 * Cell;

    static readonly Color Moon = Color.Hex(0x8F86DA), MoonLight = Color.Hex(0xC3B4F0), Seam = Color.Hex(0x6A60B4), Night = Color.Hex(0x30385A);
    static readonly Paint Crater = new(0x6F66BE, 0), Rim = new(0xB4A8EC, 0), Gold = new(0xFFCB3C, 0, glow: 0.25f);

    /// <summary>What is sewn onto the quilt, in metres from the middle: each is there twice.</summary>
    static readonly (Vector2 Place, float Radius)[] Craters = [(new(9, -9), 2.6f)],
        Stars = [(new(-9, -3), 1.5f), (new(3, -15), 1.5f), (new(15, -15), 1.3f), (new(27, -9), 1.4f)];

    /// <summary>Where the planet is sewn on that everybody sees first, in metres from the middle.</summary>
    static readonly Vector2 Planet = new(-20.7f, -12.2f);

    static readonly Paint Tin = new(0xA9B4C2, 0.5f), Orange = new(0xF08A34, 0.35f), Cream = new(0xFFF3D8, 0.3f), Teal = new(0x3FA79A, 0.3f), Steel = new(0x6F7A8C, 0.5f),
        Lamp = new(0xFFD37A, 0.2f, glow: 0.9f), Green = new(0x7ED04A, 0.2f), White = new(0xFFFFFF, 0.2f), Black = new(0x20242C, 0.4f), Star = new(0xFFE27A, 0.1f, glow: 0.55f),
        Cloth = new(0xF08A4A, 0), Patched = new(0xF7AE6C, 0);

    protected override int LongestOf(Stuff stuff) => stuff == Stuff.Stone ? 6 : 2;

    protected override void DrawFloor(Pen pen, int x, int z)
    {
        var corner = new Vector3((x + 0.5f) * Cell - Map.Size.X / 2, 0, (z + 0.5f) * Cell - Map.Size.Y / 2);
        pen.In(new Paint(Moon, 0)).Shaded((place, _) => ColorAt(place + corner)).Sheet(Cell, Cell, 0.5f);
    }

    protected override void DrawThing(Pen pen, Thing thing)
    {
        var size = thing.Size;
        if (thing.IsEdge)
        {
            pen.In(new Paint(Night * (0.9f + 0.25f * Noise.Pick(thing.Seed)), 0)).Cushion(size - new Vector3(0.04f, 0, 0.04f), 0.9f);
            for (var x = 1.5f; x < size.X; x += 3)
                DrawStar(pen.At(new(x - size.X / 2, size.Y, size.Z * 0.3f * (Noise.Pick(thing.Seed, (int)x) - 0.5f)), turn: new(0, 50 * x, 0)), Star, 0.5f);
            return;
        }
        var trim = thing.Seed % 2 == 0 ? Teal : Cream;
        pen.In(Tin).Cushion(size - new Vector3(0.16f, 0.1f, 0.16f), 0.35f);
        foreach (var height in new[] { 0.06f, size.Y * 0.5f })
            pen.In(trim).Piping(size - new Vector3(0.1f, 0, 0.1f), 0.35f, height, 0.09f);
        var hatch = pen.At(new(0, size.Y - 0.1f, 0), scale: size.Z > Cell ? 2 : size.X > Cell ? 1.25f : 1);
        hatch.In(trim).Disc(default, Vector3.UnitY, 0.95f, 0.1f, segments: 28);
        hatch.In(Steel).Disc(new(0, 0.08f, 0), Vector3.UnitY, 0.72f, 0.06f, segments: 28);
        DrawMoonling(hatch);
    }

    protected override void DrawRamp(Pen pen, int seed) => Wedge(pen.In(Tin));

    protected override void DrawRoom(Pen pen)
    {
        pen.At(0, -0.9f, 0).In(new Paint(Moon, 0)).Shaded((place, _) => ColorAt(place) * 0.7f).Sheet(150, 120, 1.5f);
        DrawRocket(pen.At(new(2, -0.9f, Map.Size.Y / 2 + 9), turn: new(0, 20, 0)));
        foreach (var side in ForBothTeams(pen))
        {
            foreach (var (place, radius) in Craters)
            {
                side.At(place.X, 0.02f, place.Y).In(Rim).Round(radius);
                side.At(place.X + 0.12f * radius, 0.04f, place.Y - 0.12f * radius).In(Crater).Round(0.8f * radius);
            }
            foreach (var (place, radius) in Stars)
                side.At(new(place.X, 0.02f, place.Y), turn: new(0, 18 + 7 * place.X, 0)).In(Gold).Star(radius);
            DrawPlanet(side.At(new(Planet.X, 0.02f, Planet.Y), turn: new(0, -14, 0)));
            DrawRocket(side.At(new(-32.9f, 3.5f, -12.6f), turn: new(0, 14, 0), scale: 0.37f).At(default, turn: new(90, 0, 0)).At(default, turn: new(0, 180, 0))); // it has come down on the pillows
        }
    }

    /// <summary>It has a ring, and smiles.</summary>
    static void DrawPlanet(Pen pen)
    {
        const float Radius = 2.1f;
        pen.In(Cloth).Patch(static _ => Radius, square: 4, around: 40);
        pen.At(0, 0.01f, 0).In(Patched).Patch(static angle => Radius * (MathF.Sin(angle) > 0 ? 0.97f : 0), square: 4, around: 40);
        var ring = pen.At(0, 0.02f, 0).In(Gold);
        for (var i = 0; i < 40; i++)
            if (MathF.SinCos(MathF.Tau * (i + 0.5f) / 40) is var way && (way.Sin < 0 || MathF.Abs(way.Cos) > 0.6f)) // the rest is behind it
                ring.Quad(At(i, 0.8f), At(i, 1), At(i + 1, 1), At(i + 1, 0.8f));
        var face = pen.At(new(0, 0.03f, 0), turn: new(90, 0, 0)).In(Black);
        foreach (var side in new[] { -1, 1 })
            face.Line(0.42f, new(side * 0.75f, 0.75f), new(side * 0.75f, 0.95f));
        face.Line(0.16f, new(-0.5f, 0.3f), new(-0.25f, 0.1f), new(0.25f, 0.1f), new(0.5f, 0.3f));

        int At(int step, float share) => MathF.SinCos(MathF.Tau * step / 40) is var way ? ring.Corner(new(way.Cos * share * 3.5f, 0, way.Sin * share * 1.25f - 0.35f), Vector3.UnitY) : 0;
    }

    /// <summary>Patches in two tones, full in their middle.</summary>
    static Color ColorAt(Vector3 place)
    {
        var (x, z) = (place.X / Patch, place.Z / Patch);
        var seam = MathF.Min(MathF.Min(x - MathF.Floor(x), MathF.Ceiling(x) - x), MathF.Min(z - MathF.Floor(z), MathF.Ceiling(z) - z)) * Patch;
        return Color.Lerp(Seam, ((int)MathF.Floor(x) + (int)MathF.Floor(z)) % 2 == 0 ? Moon : MoonLight, Between(0, 0.6f, seam));
    }

    /// <summary>Such as shine at night above beds.</summary>
    static void DrawStar(Pen pen, Paint paint, float radius)
    {
        for (var i = 0; i < 5; i++)
        {
            var ray = pen.At(default, turn: new(0, 72 * i, 0));
            ray.In(paint).Convex(0, new(0, 0, 0), new(-0.36f * radius, 0, 0.3f * radius), new(0.36f * radius, 0, 0.3f * radius), new(0, 0, radius), new(0, 0.03f, 0.25f * radius));
        }
    }

    /// <summary>It looks out of a hatch, up to the earth.</summary>
    static void DrawMoonling(Pen pen)
    {
        pen.In(Green).Dome(new(0, 0.05f, 0), 0.66f, segments: 24);
        pen.OnBothSides(static half =>
        {
            half.In(White).Ball(new(0.27f, 0.62f, 0), 0.25f, segments: 16);
            half.In(Black).Ball(new(0.27f, 0.8f, 0), 0.13f, segments: 12);
        });
    }

    static void DrawRocket(Pen pen)
    {
        pen.In(Steel).Lathe(28, (1.7f, 2.6f), (1.1f, 3.6f), (1.5f, 4));
        pen.In(Cream).Lathe(40, (1.4f, 3.9f), (2.3f, 4), (2.95f, 6), (3.3f, 9), (3.2f, 12), (2.75f, 14.5f));
        pen.In(Orange).Lathe(40, (2.8f, 14.4f), (2.2f, 16.6f), (1.3f, 18.7f), (0.4f, 20.2f), (0.12f, 20.6f), (0.12f, 22), (0, 22));
        pen.In(Orange).Ball(new(0, 22, 0), 0.35f);
        foreach (var (height, radius) in new[] { (6.2f, 3.02f), (13.2f, 3.06f) })
            pen.In(Orange).Hoop(new(0, height, 0), Vector3.UnitY, radius, 0.14f, segments: 40);
        for (var i = 0; i < 3; i++)
        {
            var side = pen.At(default, turn: new(0, 120 * i + 60, 0));
            side.In(Orange).Convex(0.1f, from x in new[] { -0.22f, 0.22f } from point in new[] { (2.4f, 9.5f), (2.2f, 4.6f), (5, 0.6f), (6, 0), (5.9f, 3) } select new Vector3(x, point.Item2, point.Item1));
            side.In(Steel).Ball(new(0, 0.4f, 5.7f), 0.65f);
            var window = pen.At(default, turn: new(0, 120 * i, 0)).At(0, 10.4f, 3.15f);
            window.In(Steel).Disc(default, Vector3.UnitZ, 1.05f, 0.25f, segments: 28);
            window.In(Lamp).Disc(new(0, 0, 0.2f), Vector3.UnitZ, 0.75f, 0.08f, segments: 28);
            if (i == 0)
                DrawMoonling(window.At(new(0, 0, 0.2f), turn: new(90, 0, 0)));
        }
    }
}
