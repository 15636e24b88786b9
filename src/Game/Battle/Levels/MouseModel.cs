/*
 * Draws the mouse parts that MouseMask by default adds beside a tank's turret, with the face
 * towards +Z and the tail towards -Z. Paired parts come from one loop that mirrors X by the side's
 * sign.
 */
namespace Game.Battle.Levels;

/// <summary>Ears, eyes, a nose, whiskers and a tail: with them on, a small tank is a mouse.</summary>
sealed class MouseModel : Model
{
    public static readonly Paint Fur = new(0xD08E5C, 0.05f);

    static readonly Paint Fluff = new(0xFFF0DC, 0.05f), Pink = new(0xF0A0A0, 0.1f), Nose = new(0xF07E8A, 0.45f), Whisker = new(0xF4EFE6, 0.1f),
        White = new(0xFFFFFF, 0.3f, glow: 0.2f), Black = new(0x28222C, 0.5f);

    protected override void Draw(Pen pen)
    {
        var eyes = pen.Piece("eyes");
        foreach (var side in new[] { -1, 1 })
        {
            var ear = pen.At(new Vector3(side * 0.78f, 1.3f, -0.3f), turn: new(-62, side * 12, side * -18));
            ear.In(Fur).Disc(new(0, 0, -0.05f), Vector3.UnitZ, 0.78f, 0.16f, segments: 26);
            ear.In(Pink).Disc(new(0, -0.03f, 0.1f), Vector3.UnitZ, 0.56f, 0.03f, segments: 24);
            eyes.In(White).Ball(new(side * 0.36f, 1, 0.76f), 0.35f, segments: 14);
            eyes.In(Black).Ball(new(side * 0.32f, 1.17f, 0.92f), 0.2f, segments: 12);
            // The shift of -0.07 is not mirrored, so both glints sit on the same side of their
            // pupils, as if from one light.
            eyes.In(White).Ball(new(side * 0.32f - 0.07f, 1.34f, 0.98f), 0.06f, segments: 6);
            pen.In(Fluff).Ball(new(side * 0.2f, 0.6f, 0.98f), 0.27f, segments: 12);
            // Three whiskers fan out from one point: their tips are at heights 0.42, 0.62 and
            // 0.82, the outer two slightly further back.
            for (var i = -1; i <= 1; i++)
                pen.In(Whisker).Rod(new(side * 0.12f, 0.58f, 1.16f), new(side * 0.95f, 0.62f + i * 0.2f, 1.3f - Math.Abs(i) * 0.08f), 0.025f, 0.008f, segments: 5);
        }
        pen.In(Nose).Ball(new(0, 0.6f, 1.18f), 0.24f, segments: 12);
        // Ten points, with i from 0 to 13.95, carry the tail from Z -1 to about -2.8; the sine
        // sways it sideways through almost one full wave while it thins.
        pen.In(Pink).Taper(0.09f, 0.025f, 6, [.. Enumerable.Range(0, 10).Select(static i => i * 1.55f)
            .Select(static i => new Vector3(0.42f * MathF.Sin(i * 0.42f), 0.35f + 0.05f * i * MathF.Sin(i * 0.2f), -1 - 0.13f * i))]);
    }
}
