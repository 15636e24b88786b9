using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>Of felt, and as tall as a house beside a toy. He sits in his cart, which lies where a wheel is missing, and leans back with it, for one looks down on him.</summary>
sealed class StrandedDonkeyModel : Model
{
    /// <summary>Degrees by which the cart leans back, and by which it lies aslant.</summary>
    const float Lean = 42, Slant = 13;

    static readonly Paint Felt = new(0x94AEF4, 0, glow: 0.2f), Cream = new(0xFFF3DC, 0, glow: 0.32f), Pink = new(0xFF9CB8, 0, glow: 0.2f),
        Mane = new(0x3A3478, 0, glow: 0.1f), Hoof = new(0x3A3478, 0.25f, glow: 0.1f), Tooth = new(0xFFFFFF, 0.3f, glow: 0.5f),
        Wood = new(0x16C2C4, 0.05f, glow: 0.16f), Inside = new(0x0A6A80, 0), Rim = new(0xFFC81C, 0.1f, glow: 0.3f), Petal = new(0xFFFFFF, 0, glow: 0.45f);

    static readonly Vector3 Skull = new(1.5f, 1.55f, 1.35f), Muzzle = new(1.5f, 1.12f, 1.15f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.55f, Zenith = 0.05f };

    /// <summary>On its own pen the cart shows its side along z.</summary>
    protected override void Draw(Pen pen)
    {
        var cart = pen.At(new(0, -0.35f, 0.6f), turn: new(0, 180, 0), scale: 1.05f).At(default, turn: new(-Lean, 0, -Slant));
        DrawCart(cart);
        DrawDonkey(cart.At(new(-0.1f, 1.3f, 0), turn: new(0, 0, Slant - 3)));
        DrawWheel(pen.At(-2.6f, 0.3f, -2.2f), 1.25f); // the one that has come off
    }

    static void DrawCart(Pen pen)
    {
        const float Long = 6, Flare = 1.12f, High = 2.3f, Deep = 2.8f, Bar = 0.42f, Axle = 2.1f;
        pen.In(Wood).Box(0, High / 2, 0, Long, High, Deep, 0.1f, topWidth: Flare);
        pen.In(Inside).Box(0, High, 0, Long * Flare - Bar, 0.06f, Deep - Bar, 0);
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(Rim).Box(0, High, side * Deep / 2, Long * Flare + Bar, Bar, Bar, 0.12f);
            pen.In(Rim).Box(side * Long * Flare / 2, High, 0, Bar, Bar, Deep, 0.12f);
        }
        DrawWheel(pen.At(new(-Axle, 0.25f, Deep / 2 + 0.3f), turn: new(90, 0, 0)), 1.5f);
        pen.In(Inside).Disc(new(Axle, 0.65f, Deep / 2), Vector3.UnitZ, 0.46f, 0.05f, segments: 24);
        pen.In(Rim).Rod(new(Axle, 0.65f, Deep / 2), new(Axle, 0.65f, Deep / 2 + 0.7f), 0.22f, segments: 14);
        DrawDaisy(pen.At(new(0.4f, 1.05f, Deep / 2), scale: 1.15f));
    }

    /// <summary>It turns about y, and has few thick spokes.</summary>
    static void DrawWheel(Pen pen, float radius)
    {
        const int Spokes = 6;
        pen = pen.At(default, scale: radius);
        pen.In(Rim).Hoop(default, Vector3.UnitY, 0.85f, 0.15f, segments: 40);
        for (var spoke = 0; spoke < Spokes / 2; spoke++)
        {
            var (sine, cosine) = MathF.SinCos(MathF.Tau * spoke / Spokes);
            var end = new Vector3(cosine, 0, sine) * 0.8f;
            pen.In(Rim).Rod(end, -end, 0.1f);
        }
        pen.In(Wood).Disc(new(0, -0.16f, 0), Vector3.UnitY, 0.27f, 0.34f, segments: 24);
    }

    /// <summary>It looks along z.</summary>
    static void DrawDaisy(Pen pen)
    {
        const int Petals = 8;
        for (var petal = 0; petal < Petals; petal++)
            pen.At(default, turn: new(0, 0, 360f * petal / Petals)).In(Petal).Bump(new(0, 0.45f, 0), new(0.18f, 0.28f, 0.08f), segments: 14);
        pen.In(Rim).Bump(default, new(0.25f, 0.25f, 0.14f));
    }

    static void DrawDonkey(Pen pen)
    {
        pen.In(Felt).Egg(new(0, 1.1f, 0), new(1.55f, 1.9f, 1.15f), segments: 28);
        pen.In(Cream).Bump(new(0, 1.1f, 0.35f), new(1, 1.5f, 0.92f), segments: 22);
        DrawLeg(pen, new(-1, 2, 0.1f), new(-2.4f, 2, 0.6f), new(-2.75f, 3.4f, 0.9f)); // gee up!
        DrawLeg(pen, new(1, 2, 0.1f), new(2.1f, 1.4f, 0.9f), new(2.7f, 2.1f, 1.6f)); // it holds the rod of the DangledCarrot
        DrawHead(pen.At(new(0, 4.2f, 0.25f), turn: new(0, 22, -4)));
    }

    /// <summary>It ends in a hoof.</summary>
    static void DrawLeg(Pen pen, Vector3 shoulder, Vector3 knee, Vector3 foot)
    {
        pen.In(Felt).Bolster(14, (shoulder, 0.55f), (knee, 0.5f), (foot, 0.46f));
        pen.Along(foot, foot - knee).In(Hoof).Lathe(20, (0.5f, 0), (0.58f, 0.4f), (0.48f, 0.62f), (0, 0.68f));
    }

    /// <param name="pen">In the middle of its skull. It looks along z.</param>
    static void DrawHead(Pen pen)
    {
        pen.In(Felt).Egg(default, Skull, segments: 32);
        var muzzle = pen.At(0, -1.1f, 0.9f);
        muzzle.In(Cream).Egg(default, Muzzle, segments: 30);
        muzzle.Laugh(Muzzle, 1.05f, 0, 0.85f);
        foreach (var tooth in new[] { -0.22f, 0.22f })
            muzzle.At(Muzzle.Front(tooth, -0.2f), turn: new(0, 28 * tooth, 0)).In(Tooth).Box(default, new(0.41f, 0.42f, 0.14f), 0.07f);
        pen.OnBothSides(static side =>
        {
            side.At(0, -1.1f, 0.9f).OnFront(Muzzle, 0.48f, 0.56f).In(Mane).Egg(default, new(0.2f, 0.07f, 0.16f), segments: 14);
            side.At(0, -1.1f, 0.9f).OnFront(Muzzle, 1.2f, 0.42f).In(Pink).Egg(default, new(0.24f, 0.06f, 0.19f), segments: 14);
            side.In(Mane).Bolster(8, (new(0.45f, 1.25f, 1.05f), 0.09f), (new(0.95f, 1.08f, 0.95f), 0.08f)); // brows
        });
        foreach (var side in new[] { -1, 1 })
            pen.Along(new(0.66f * side, 0.42f, 0.98f), new(0.3f, 0.08f, 1)).Eye(0.62f, pupil: 54, segments: 24);
        DrawEar(pen.At(new(0.95f, 0.95f, -0.1f), turn: new(0, 0, -52)));
        DrawEar(pen.At(new(-0.95f, 0.95f, -0.1f), turn: new(0, 0, 33)));
        DrawHat(pen.At(new(-0.08f, 1.36f, 0.1f), turn: new(-6, 0, 9)));
    }

    /// <summary>That of a coachman.</summary>
    static void DrawHat(Pen pen)
    {
        pen.In(Mane).Lathe(28, (0, -0.1f), (1.12f, 0.06f), (1.18f, 0.14f), (1.1f, 0.2f), (0.7f, 0.2f));
        pen.In(Rim).Lathe(28, (0.74f, 0.18f), (0.76f, 0.52f));
        pen.In(Mane).Lathe(28, (0.72f, 0.5f), (0.84f, 1.3f), (0.78f, 1.4f), (0, 1.42f));
    }

    /// <summary>A long one with a dark tip, along y.</summary>
    static void DrawEar(Pen pen)
    {
        Vector3 middle = new(0, 1.3f, 0), size = new(0.56f, 1.65f, 0.34f);
        pen.In(Felt).Egg(middle, size, segments: 24);
        pen.At(Matrix4x4.CreateScale(1.04f * size) * Matrix4x4.CreateTranslation(middle)).In(Mane).Dome(default, 1, latitude: 42, segments: 20);
        pen.In(Pink).Bump(new(0, 1.05f, 0.14f), new(0.33f, 0.95f, 0.26f));
    }
}
