/*
 * Builds a sleeping fox from chains of balls: a body bent around a gap on the side of -z, a tail
 * that closes the gap, and the head laid in between. Draw places body and tail directly, without
 * turning them, so what is nearer to the viewer has a smaller z there. Only the head's pen is
 * turned by 180 degrees, and in DrawHead the face is towards +z.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>Curled up, with its chin on its tail, and in earmuffs. Its face looks up at whoever looks down on it.</summary>
sealed class DozingFoxModel : Model
{
    /// <summary>Metres from the middle of its head to a cheek, to its crown, and to its face.</summary>
    static readonly Vector3 Skull = new(2.05f, 1.6f, 1.4f);

    static readonly Paint Fur = new(0xFF8A2A, 0.02f, glow: 0.12f), White = new(0xFFF6E6, 0.02f, glow: 0.3f), Dark = new(0x3A2430, 0.2f),
        Muff = new(0x35C4E0, 0, glow: 0.12f), Band = new(0xFFFFFF, 0.3f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.6f, Zenith = 0.12f };

    protected override void Draw(Pen pen)
    {
        pen.In(Fur).Bolster(40, (new(-2, 1.2f, 0), 1.2f), (new(-2.1f, 1.3f, 1.4f), 1.45f), (new(0, 1.4f, 2.4f), 1.65f), (new(2.2f, 1.35f, 1.3f), 1.75f), (new(2.5f, 1.1f, -0.4f), 1.35f));
        pen.In(Dark).Bolster(16, (new(1.5f, 0.6f, -1.4f), 0.55f), (new(0.7f, 0.55f, -1.7f), 0.5f));
        pen.In(Fur).Bolster(24, (new(3.1f, 0.9f, -0.6f), 0.6f), (new(3.1f, 1, -2.1f), 0.95f), (new(1.7f, 1, -3.2f), 1.15f), (new(0, 0.95f, -3.5f), 1.1f));
        // The white tip begins inside the end of the tail, and its 1.11 against the fur's 1.1
        // keeps the white on top where they overlap.
        pen.In(White).Bolster(24, (new(-0.3f, 0.95f, -3.5f), 1.11f), (new(-1.6f, 0.85f, -3.4f), 0.8f), (new(-2.9f, 0.7f, -2.9f), 0.2f));
        DrawHead(pen.At(new(-1.1f, 2, -1.3f), turn: new(-52, 180, 9)));
    }

    static void DrawHead(Pen pen)
    {
        // White lies below a V: under -0.55 in the middle of the face, but under 0.35 at x = 1.5,
        // so it climbs the cheeks.
        pen.Shaded(static (place, fur) => place.Y < 0.6f * MathF.Abs(place.X) - 0.55f ? White.Color : fur).In(Fur).Egg(default, Skull, segments: 44);
        pen.In(White).Bolster(20, (new(0, -0.55f, 1), 0.72f), (new(0, -0.72f, 1.85f), 0.42f));
        pen.In(Dark).Egg(new(0, -0.58f, 2.2f), new(0.34f, 0.26f, 0.24f), segments: 18);
        // Thirteen points, 15 degrees apart, lead from one muff at x = 2.1 over the crown to the
        // other at -2.1. The top is at 0.1 + 1.65 = 1.75, just above the skull's 1.6.
        pen.In(Band).Tube(0.15f, [.. from step in Enumerable.Range(0, 13) let angle = MathF.PI * step / 12 select new Vector3(2.1f * MathF.Cos(angle), 0.1f + 1.65f * MathF.Sin(angle), 0.35f)]);
        pen.OnBothSides(static side =>
        {
            // A closed eye: part runs from -1 to 1, and the line sags from 0.3 at its ends to 0.02
            // in the middle.
            side.In(Dark).Tube(0.1f, [.. from step in Enumerable.Range(-4, 9) let part = step / 4f select Skull.Front(0.95f + 0.45f * part, 0.02f + 0.28f * part * part)]);
            side.In(Muff).Blob(new(2.1f, 0, 0.3f), new(0.62f, 0.85f, 0.85f), fineness: 3, dents: 0.12f, dentSize: 5);
            var ear = side.At(new(1.15f, 1.05f, -0.15f), turn: new(0, 0, -20)).At(Matrix4x4.CreateScale(1, 1, 0.45f));
            ear.Shaded(static (place, fur) => place.Y > 1.15f ? Dark.Color : fur).In(Fur).Lathe(20, (0.85f, 0), (0.7f, 0.6f), (0.42f, 1.2f), (0.36f, 1.3f), (0, 1.95f));
            ear.At(0, 0, 0.35f).In(White).Lathe(16, (0.55f, 0.1f), (0.42f, 0.6f), (0, 1.2f));
        });
    }
}
