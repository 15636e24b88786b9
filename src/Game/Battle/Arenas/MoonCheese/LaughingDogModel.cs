/*
 * Builds the plush dog that LaughingDog animates. Draw models it upright, with its belly along z,
 * and one matrix then lays the whole of it on its back. Body, arms, tail and collar are one still
 * shape, while the head and both legs are named pieces, which the clip in LaughingDog turns by
 * those names. Skull and Muzzle give the half axes of the head, and the face is placed by them, so
 * it follows when they change.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Arenas.MoonCheese;

/// <summary>A little one of plush that lies on its back, holds its belly, and waves with its other paw.</summary>
sealed class LaughingDogModel : Model
{
    /// <summary>
    /// LaughingDog builds its clip from these same constants; a piece drawn under another name
    /// would not be the one the clip turns.
    /// </summary>
    public const string Head = "head", LeftLeg = "left leg", RightLeg = "right leg";

    /// <summary>
    /// Goes on the pen of the body and again on those of the legs and head, so change it here only,
    /// or the parts no longer fit.
    /// </summary>
    const float Large = 1.05f;

    static readonly Paint Fur = new(0xFFA23C, 0.03f, glow: 0.24f), Cream = new(0xFFF0D2, 0.03f, glow: 0.26f), Brown = new(0x9A4E22, 0.03f, glow: 0.1f),
        Pads = new(0xFF9AB4, 0.1f, glow: 0.2f), Collar = new(0x22C2B6, 0.3f, glow: 0.15f),
        Black = new(0x2A2030, 0.5f), White = new(0xFFFFFF, 0.5f, glow: 0.4f), Tear = new(0x8CE4FF, 0.6f, glow: 0.5f);

    static readonly Vector3 Skull = new(1.75f, 1.5f, 1.35f), Muzzle = new(1.25f, 0.85f, 0.8f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.75f, Zenith = 0.1f };

    /// <summary>For whom it faces, x is to the left, y towards its head, and z up from its belly.</summary>
    protected override void Draw(Pen pen)
    {
        // Row vectors take the left matrix first: a roll of 3 degrees, then the tilt, then half a
        // turn. The tilt of 66 degrees points the belly up (sin 66 = 0.91) and still leaves the
        // head a little raised (cos 66 = 0.41).
        var turn = Matrix4x4.CreateFromQuaternion(Space.Turn(0, 0, -3)) * Matrix4x4.CreateFromQuaternion(Space.Turn(-66, 0, 0)) * Matrix4x4.CreateFromQuaternion(Space.Turn(0, 180, 0));
        var dog = pen.At(0, 1.2f, -1).At(Matrix4x4.CreateScale(Large) * turn);
        dog.In(Fur).Egg(new(0, -0.6f, 0), new(1.5f, 1.75f, 1.3f), segments: 36);
        dog.In(Cream).Egg(new(0, -0.65f, 0.3f), new(1.15f, 1.4f, 1.12f), segments: 30);
        dog.In(Fur).Bolster(16, (new(-0.9f, -1.7f, -0.2f), 0.3f), (new(-2, -1.9f, 0), 0.34f), (new(-2.9f, -1.4f, 0.2f), 0.33f), (new(-3.2f, -0.6f, 0.3f), 0.2f));

        dog.In(Fur).Bolster(18, (new(1, 0.4f, 0.3f), 0.5f), (new(2, 0.55f, 0.9f), 0.42f), (new(2.45f, 1.15f, 1.3f), 0.42f)); // it waves
        dog.Along(new(2.6f, 1.35f, 1.4f), new(0.1f, 0.1f, 1)).At(default, turn: new(0, 180, 0)).Paw(0.56f, Fur, Pads);
        dog.In(Fur).Bolster(18, (new(-1.05f, 0.4f, 0.3f), 0.5f), (new(-1.6f, -0.35f, 1), 0.42f), (new(-0.75f, -0.6f, 1.55f), 0.42f)); // it holds its belly
        dog.Along(new(-0.55f, -0.6f, 1.5f), new(0.1f, 0, 1)).In(Cream).Egg(default, new(0.56f, 0.4f, 0.5f), segments: 22);
        foreach (var (name, side) in new[] { (LeftLeg, 1), (RightLeg, -1) })
        {
            // The piece has its origin at the hip, and the first ball of the leg lies right there,
            // so the joint stays closed while the leg swings.
            var leg = dog.Piece(name, at: new(side * 0.85f, -1.7f, 0.4f)).At(default, scale: Large);
            leg.In(Fur).Bolster(20, (default, 0.66f), (new(side * 0.55f, -0.5f, 0.75f), 0.52f));
            leg.Along(new(side * 0.75f, -0.65f, 1.1f), new(0.3f + side * 0.15f, 0.15f, 1)).At(default, turn: new(0, 180, 0)).Paw(0.74f, Cream, Pads);
        }
        // Lies where skull and body overlap, and so covers the seam between the moving head and
        // the still body.
        dog.In(Collar).Hoop(new(0, 1, 0.3f), new(0, 1, 0.1f), 0.9f, 0.22f, segments: 32);
        // The tilt is on a pen within the piece, not on the piece itself, so it stays whatever
        // turn the clip gives the head.
        DrawHead(dog.Piece(Head, at: new(0.1f, 2.1f, 0.5f)).At(default, turn: new(10, 18, 0), scale: Large));
    }

    static void DrawHead(Pen pen)
    {
        pen.In(Fur).Egg(default, Skull, segments: 40);
        pen.In(Cream).Egg(new(0, 0.5f, 0.16f), new(0.5f, 1, 1.22f), segments: 24);
        var muzzle = pen.At(0, -0.5f, 0.75f);
        muzzle.In(Cream).Bump(default, Muzzle, segments: 30);
        muzzle.Laugh(Muzzle, 0.86f, 0.08f, 0.7f);
        pen.In(Black).Egg(new(0, 0.16f, 1.5f), new(0.4f, 0.28f, 0.26f), segments: 24);
        pen.In(White).Ball(new(-0.12f, 0.28f, 1.7f), 0.07f, segments: 8);
        // Range(-4, 9) counts nine numbers, -4 to 4, so the angle runs from -1.2 to 1.2 and each
        // eye becomes an arch, highest in its middle. The factors 1.03 and 1.04 lift eyes and
        // tears out of the fur.
        pen.OnBothSides(static side =>
        {
            // shut, for laughter
            side.In(Black).Tube(0.1f, [.. from i in Enumerable.Range(-4, 9) let way = MathF.SinCos(0.3f * i)
                select 1.03f * Skull.Front(0.82f + 0.4f * way.Sin, 0.15f + 0.42f * way.Cos)]);
            side.In(Tear).Egg(1.04f * Skull.Front(1.36f, 0.1f), new(0.17f, 0.26f, 0.17f), segments: 14);
            side.In(Brown).Bolster(22, (new(1.05f, 1.1f, -0.1f), 0.42f), (new(1.95f, 1.35f, -0.1f), 0.52f), (new(2.75f, 0.85f, 0), 0.56f));
        });
    }
}
