using Game.Battlefield.Scenery;
using static Engine.Animation.Ease;

namespace Game.Battle.Arenas.MoonBlanket;

/// <summary>A quilt with planets on it, stations of tin, and the rocket that has brought them.</summary>
sealed class MoonBlanketModel(BattleMap map) : ToyGround(map)
{
    static readonly Color Quilt = Color.Hex(0xB8A078), Moon = Color.Hex(0xE6DCC4), Night = Color.Hex(0x30385A);

    /// <summary>What is printed on the quilt: where, in metres from the middle, how large, and in which colour. Each is there twice.</summary>
    static readonly (Vector2 Place, float Radius, Color Color, bool HasRing)[] Planets =
    [
        (new(-17, 9), 4.2f, Color.Hex(0xB88A5C), true), (new(8, 13), 2.8f, Color.Hex(0x7C8FB8), false), (new(20, 3), 2.4f, Color.Hex(0xA8667A), false),
    ];

    static readonly Paint Tin = new(0xA9B4C2, 0.5f), Red = new(0xC4463C, 0.4f), Cream = new(0xEFE3C8, 0.35f), Steel = new(0x6F7A8C, 0.5f),
        Lamp = new(0xFFD37A, 0.2f, glow: 0.9f), Star = new(0xD8F0A0, 0.1f, glow: 0.55f), Printed = new(0x4A5488, 0);

    protected override int LongestOf(Stuff stuff) => stuff == Stuff.Stone ? 6 : 2;

    protected override void DrawFloor(Pen pen, int x, int z)
    {
        var corner = new Vector3((x + 0.5f) * Cell - Map.Size.X / 2, 0, (z + 0.5f) * Cell - Map.Size.Y / 2);
        pen.In(new Paint(Quilt, 0)).Shaded((place, _) => ColorAt(place + corner) * 1.36f).Sheet(Cell, Cell, 0.2f);
        if (Noise.Pick(x, z, 3) > 0.55f)
            DrawStar(pen.At(new(Noise.Pick(x, z, 5) * 2 - 1, 0, Noise.Pick(x, z, 6) * 2 - 1), turn: new(0, 360 * Noise.Pick(x, z, 7), 0)), Printed, 0.2f + 0.2f * Noise.Pick(x, z, 8));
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
        var trim = thing.Seed % 2 == 0 ? Red : Cream;
        pen.In(Tin).Cushion(size - new Vector3(0.16f, 0.1f, 0.16f), 0.35f);
        foreach (var height in new[] { 0.06f, size.Y * 0.5f })
            pen.In(trim).Piping(size - new Vector3(0.1f, 0, 0.1f), 0.35f, height, 0.09f);
        for (var x = 1.5f; x < size.X; x += 3)
            for (var z = 1.5f; z < size.Z; z += 3)
            {
                var hatch = pen.At(x - size.X / 2, size.Y - 0.1f, z - size.Z / 2);
                hatch.In(trim).Disc(default, Vector3.UnitY, 0.95f, 0.1f, segments: 28);
                hatch.In(Steel).Disc(new(0, 0.08f, 0), Vector3.UnitY, 0.72f, 0.06f, segments: 28);
                hatch.In(Lamp).Dome(new(0, 0.12f, 0), 0.42f, squash: 0.45f);
                for (var i = 0; i < 8; i++)
                    hatch.In(Steel).Ball(new(1.17f * MathF.Cos(i * MathF.Tau / 8), 0, 1.17f * MathF.Sin(i * MathF.Tau / 8)), 0.07f, segments: 8);
            }
    }

    protected override void DrawRamp(Pen pen, int seed) => Wedge(pen.In(Tin));

    protected override void DrawRoom(Pen pen)
    {
        pen.At(0, -0.9f, 0).In(new Paint(Quilt, 0)).Shaded((place, _) => ColorAt(place) * 0.85f).Sheet(150, 120, 0.75f);
        DrawRocket(pen.At(new(2, -0.9f, Map.Size.Y / 2 + 9), turn: new(0, 20, 0)));
    }

    static Color ColorAt(Vector3 place)
    {
        var (across, along) = ((place.X + place.Z) * MathF.PI / 4.5f, (place.X - place.Z) * MathF.PI / 4.5f);
        var puff = MathF.Pow(MathF.Abs(MathF.Sin(across) * MathF.Sin(along)), 0.4f);
        var color = Quilt;
        foreach (var (middle, radius, paint, hasRing) in Planets)
            foreach (var side in new[] { -1, 1 })
            {
                var way = new Vector2(place.X, place.Z) - side * middle;
                var stripes = 0.9f + 0.12f * MathF.Sin((way.Y + 0.4f * way.X) * 3);
                color = Color.Lerp(color, paint * stripes, 0.85f * Between(radius + 0.12f, radius - 0.12f, way.Length()));
                var flat = new Vector2(way.X + 0.35f * way.Y, (way.Y - 0.35f * way.X) * 3.2f).Length() / radius;
                if (hasRing && (way.Length() > radius || way.Y < 0.35f * way.X))
                    color = Color.Lerp(color, Moon, 0.8f * Between(0.22f, 0.16f, MathF.Abs(flat - 1.75f)));
            }
        return Color.Lerp(color * 0.6f, color * 1.12f, puff);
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

    static void DrawRocket(Pen pen)
    {
        pen.In(Steel).Lathe(28, (1.7f, 2.6f), (1.1f, 3.6f), (1.5f, 4));
        pen.In(Cream).Lathe(40, (1.4f, 3.9f), (2.3f, 4), (2.95f, 6), (3.3f, 9), (3.2f, 12), (2.75f, 14.5f));
        pen.In(Red).Lathe(40, (2.8f, 14.4f), (2.2f, 16.6f), (1.3f, 18.7f), (0.4f, 20.2f), (0.12f, 20.6f), (0.12f, 22), (0, 22));
        pen.In(Red).Ball(new(0, 22, 0), 0.35f);
        foreach (var (height, radius) in new[] { (6.2f, 3.02f), (13.2f, 3.06f) })
            pen.In(Red).Hoop(new(0, height, 0), Vector3.UnitY, radius, 0.14f, segments: 40);
        for (var i = 0; i < 3; i++)
        {
            var side = pen.At(default, turn: new(0, 120 * i + 60, 0));
            side.In(Red).Convex(0.1f, from x in new[] { -0.22f, 0.22f } from point in new[] { (2.4f, 9.5f), (2.2f, 4.6f), (5, 0.6f), (6, 0), (5.9f, 3) } select new Vector3(x, point.Item2, point.Item1));
            side.In(Steel).Ball(new(0, 0.4f, 5.7f), 0.65f);
            var window = pen.At(default, turn: new(0, 120 * i, 0)).At(0, 10.4f, 3.15f);
            window.In(Steel).Disc(default, Vector3.UnitZ, 1.05f, 0.25f, segments: 28);
            window.In(Lamp).Disc(new(0, 0, 0.2f), Vector3.UnitZ, 0.75f, 0.08f, segments: 28);
        }
    }
}
