using Game.Battlefield.Belongings;
using Game.Devices.Belts;

namespace Game.Battle.Chapters.E5;

/// <summary>
/// A great hippo in a baker's hat lies on its belly, with its chin on the floor, and sticks out its tongue from a wide open mouth. On the hat is a lamp for each tank that is still
/// to come.
/// </summary>
sealed class BakerHippoModel : Model
{
    public const int Lamps = 6;

    /// <summary>Metres: how far behind the middle of the first belt tanks wait, and half the room for them between its cheeks.</summary>
    public const float Throat = 0.8f, Gap = 1.6f;

    /// <summary>How far it reaches from the middle of the first belt, in metres: to both sides with its paws, and back to its shoulders.</summary>
    public const float Paws = 6.2f, Shoulders = 4.5f;

    /// <summary>Where the lower lip is, in metres from the middle of the first belt.</summary>
    const float Lip = -2.9f;

    /// <summary>Degrees by which it throws its head back, so that one sees its face from above, holds it aslant, and turns it to where the viewer is.</summary>
    const float Lean = 38, Tilt = -5, Aside = -12;

    /// <summary>Round which its head nods; and the middle of its muzzle, from that of its head.</summary>
    static readonly Vector3 Neck = new(0, 2, 5), Muzzle = new(0, 0, -1.7f);

    /// <summary>How far the muzzle reaches from the middle of either half, in metres.</summary>
    static readonly Vector3 Snout = new(2, 1.65f, 1.9f);

    static readonly Paint Skin = new(0x2FC4BE, 0.2f, glow: 0.1f), Light = new(0x68E0D0, 0.15f, glow: 0.12f), Pink = new(0xFF8FB4, 0.1f, glow: 0.15f),
        Gullet = new(0x5A1040, 0), Dark = new(0x1C3A4C, 0.3f), Tooth = new(0xFFF6DC, 0.3f, glow: 0.3f), Linen = new(0xFFFDF6, 0.05f, glow: 0.25f),
        Jumper = new(0x8A5CE0, 0.05f, glow: 0.12f), Ribbon = new(0x7A48D8, 0.2f, glow: 0.12f), Lit = new(0xFFE27A, 0.2f, glow: 1), Out = new(0x4A2A8C, 0.2f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Darkest = 0.6f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen.In(Jumper).Egg(new(0, 2, 7.1f), new(4.6f, 2.5f, 3.2f), segments: 40);
        pen.OnBothSides(static side =>
        {
            side.In(Jumper).Bolster(20, (new(3.4f, 1.8f, 6), 1.7f), (new(4.95f, 1.2f, 3), 1.2f));
            side.In(Linen).Along(new(4.95f, 1.1f, 2.7f), new(0.1f, -0.15f, -1)).Lathe(24, (0.9f, -0.4f), (1.35f, -0.3f), (1.4f, 0), (1.35f, 0.3f), (0.9f, 0.4f));
            DrawPaw(side.At(5, 0, 1.4f));
        });
        DrawJaw(pen.Piece("jaw", baking: Baking with { Darkest = 1, Zenith = 0 }));
        DrawHead(pen.Piece("head", at: Neck).At(new(0.75f, 1.4f, -2.1f), turn: new(Lean, Aside, Tilt), scale: 0.9f));
    }

    /// <param name="pen">On the floor. Its toes are towards the viewer.</param>
    static void DrawPaw(Pen pen)
    {
        pen.In(Skin).Egg(new(0, 0.8f, 0), new(1.3f, 0.95f, 1.4f), segments: 24);
        foreach (var toe in new[] { -1, 0, 1 })
            pen.Along(new(0.75f * toe, 0.75f, -1.12f + 0.2f * toe * toe), new(0, 0.4f, -1)).In(Light).Dome(default, 0.46f, latitude: -10, segments: 19);
    }

    /// <summary>A round lip about a dark throat, so flat that one drives over it.</summary>
    static void DrawJaw(Pen pen)
    {
        const float Wide = 4.1f, Back = 4, Thick = 1.05f;
        // from its right corner to the left one
        Vector2[] bow = [.. Enumerable.Range(0, 25).Select(static i => MathF.SinCos(MathF.PI * i / 24) is var way
            ? new Vector2(Wide * way.Cos, -0.2f + (Lip + 0.2f) * MathF.Pow(MathF.Abs(way.Sin), 0.85f)) : default)];
        pen.In(Gullet).Plate([.. bow, new(-Wide, Back), new(Wide, Back)], 0, 0.012f, 0);
        pen.In(Light).Bolster(24, [(new(Wide, 0.6f, 2.4f), Thick),
            .. bow.Select(static point => (new Vector3(point.X, HeightAt(MathF.Abs(point.X)), point.Y), Thick)), (new(-Wide, 0.6f, 2.4f), Thick)]);
        pen.OnBothSides(static side => side.In(Tooth).Bolster(20, (new(2.4f, 0.2f, -1.35f), 0.52f), (new(2.4f, 0.55f, -1.35f), 0.5f)));
        DrawTongue(pen);

        static float HeightAt(float aside) => float.Lerp(-0.9f, -0.4f, Ease.Between(1.2f, 2.3f, aside)); // the tongue presses it down
    }

    /// <summary>It comes out of the dark, hangs over the lip, and becomes a belt there. Tanks ride between its two swellings.</summary>
    static void DrawTongue(Pen pen)
    {
        const float Root = 4, End = -1.5f * BeltModel.Size;
        pen.Shaded(static (place, flesh) => Color.Lerp(flesh, Color.White, 0.2f * Near(Lip, 1, place.Z)) * (1 - 0.22f * Near(Lip - 1.15f, 0.45f, place.Z) - 0.4f * Ease.Between(-1.5f, 1.5f, place.Z)))
            .Lick(24, static share => (new(0, 0.13f * PlumpAt(share) + 0.12f * Near(Lip, 1.3f, ZAt(share)), ZAt(share)),
                Vector3.UnitX * (1 + 0.24f * PlumpAt(share))), static share => 0.6f * PlumpAt(share));

        static float ZAt(float share) => float.Lerp(Root, End, share);
        static float PlumpAt(float share) => Ease.Between(End, Lip - 0.8f, ZAt(share));
        static float Near(float place, float reach, float z) => Ease.Between(reach, 0, MathF.Abs(z - place));
    }

    /// <param name="pen">In the middle of its muzzle's back. It looks along -z.</param>
    static void DrawHead(Pen pen)
    {
        pen.In(Skin).Egg(new(0, 1.9f, 0.2f), new(3.1f, 2.5f, 2.2f), segments: 36);
        pen.At(Matrix4x4.CreateScale(1, Snout.Y / Snout.X, Snout.Z / Snout.X) * Matrix4x4.CreateTranslation(Muzzle)).In(Light)
            .Bolster(32, (new(-2, -0.1f, 0), Snout.X), (new(0, 0.1f, 0), Snout.X - 0.15f), (new(2, -0.1f, 0), Snout.X));
        pen.OnBothSides(static side =>
        {
            var nostril = OnMuzzle(side, 1.05f, new(0, 0.7f, -0.6f));
            nostril.In(Light).Egg(new(0, -0.1f, 0), new(0.8f, 0.42f, 0.7f), segments: 28);
            nostril.At(Matrix4x4.CreateScale(0.46f, 0.12f, 0.38f) * Matrix4x4.CreateTranslation(0, 0.27f, 0)).In(Dark).Dome(default, 1, segments: 32);
            OnMuzzle(side, 2.1f, new(0.4f, 0.25f, -1)).In(Pink).Egg(default, new(0.62f, 0.08f, 0.55f), segments: 28);
            side.In(Skin).Egg(new(1.5f, 3, -0.7f), new(1.45f), segments: 26);
            var ear = side.At(new(2.6f, 3.9f, 0.2f), turn: new(0, 0, -40));
            ear.In(Skin).Egg(new(0, 0.4f, 0), new(0.85f, 1, 0.5f), segments: 20);
            ear.In(Pink).Egg(new(0, 0.45f, -0.28f), new(0.52f, 0.65f, 0.32f), segments: 16);
        });
        foreach (var side in new[] { -1, 1 })
            pen.Along(new(side * 1.5f, 3, -1.05f), new(0.2f, 0.1f, -1)).Eye(1.28f); // on whoever looks
        DrawHat(pen.At(new(0, 3.8f, 0), turn: new(0, 0, -6), scale: 0.8f));
    }

    /// <summary>A pen on the muzzle, whose y leads away from it.</summary>
    /// <param name="x">The middle of the half, from that of the muzzle.</param>
    static Pen OnMuzzle(Pen pen, float x, Vector3 way)
    {
        var place = way / (way / Snout).Length();
        return pen.Along(Muzzle + new Vector3(x, 0, 0) + place, place / (Snout * Snout));
    }

    /// <param name="pen">Where it sits, with its y up the hat.</param>
    static void DrawHat(Pen pen)
    {
        const float Radius = 1.6f, High = 0.95f;
        pen.In(Ribbon).Lathe(36, (Radius, -0.6f), (Radius + 0.1f, High), (Radius - 0.2f, High + 0.1f));
        pen.In(Linen).Egg(new(0, High + 0.75f, 0), new(1.9f, 1.1f, 1.9f), segments: 28);
        for (var i = 0; i < 6; i++)
            if (MathF.SinCos(MathF.Tau * (i + 0.5f) / 6) is var puff)
                pen.In(Linen).Egg(new(1.5f * puff.Cos, High + 0.6f, 1.5f * puff.Sin), new(1.1f, 0.9f, 1.1f), segments: 20);
        for (var i = 0; i < Lamps; i++)
        {
            var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(26 * (i - (Lamps - 1) / 2f)));
            var way = new Vector3(sine, 0, -cosine);
            var lamp = way * Radius + new Vector3(0, 0.35f, 0);
            pen.Piece($"lit {i}", at: lamp).Along(default, way).In(Lit).Dome(default, 0.2f, segments: 20);
            pen.Piece($"out {i}", at: lamp).Along(default, way).In(Out).Dome(default, 0.18f, segments: 20);
        }
    }
}
