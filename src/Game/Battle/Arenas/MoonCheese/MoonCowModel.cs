using Game.Battlefield.Belongings;

namespace Game.Battle.Arenas.MoonCheese;

/// <summary>Of plush, and in a nightcap. She jumps over the moon, which lies there and enjoys it. She leans back, for one looks down on her, and turns her face to whoever looks.</summary>
sealed class MoonCowModel : Model
{
    /// <summary>The piece that leaps.</summary>
    public const string Cow = "cow";

    static readonly Paint Plush = new(0xFFFFFF, 0, glow: 0.47f), Violet = new(0x7A3FE0, 0.05f, glow: 0.25f), Pink = new(0xFF9CC0, 0.05f, glow: 0.4f), Deep = new(0xD8608E, 0.1f, glow: 0.1f), Horn = new(0xFFD77A, 0.3f, glow: 0.25f),
        Hoof = new(0x4A2A86, 0.3f, glow: 0.1f), Trim = new(0xFFF2FF, 0, glow: 0.45f), Gold = new(0xFFC22E, 0.4f, glow: 0.3f), Moon = new(0xFFF6C4, 0, glow: 0.48f), Ink = new(0x4A2A6A, 0.2f);

    static readonly Vector3 Trunk = new(2.4f, 1.85f, 1.7f), Skull = new(1.75f, 1.5f, 1.4f), Muzzle = new(1.45f, 0.92f, 1);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.8f, Zenith = 0 };

    protected override void Draw(Pen pen)
    {
        DrawMoon(pen.At(new(0.2f, 0.8f, 0.4f), turn: new(-58, 180, 0), scale: 0.92f));
        var cow = pen.Piece(Cow, at: new(-0.1f, 4, 3.3f), turn: new(-50, 180, 0)).At(default, scale: 0.93f); // she looks along z, and leaps towards -x
        DrawBody(cow.At(new(0.9f, -0.4f, 0), turn: new(0, 0, -24)));
        DrawHead(cow.At(new(-0.6f, 1.25f, 1.2f), turn: new(0, -12, -10)));
    }

    static void DrawBody(Pen pen)
    {
        pen.In(Plush).Egg(default, Trunk, segments: 28);
        DrawPatch(pen, Trunk, new(0.35f, 0.45f, 0.8f), 57);
        DrawPatch(pen, Trunk, new(0.8f, 0.2f, 0.55f), 60);
        DrawPatch(pen, Trunk, new(0.1f, -0.35f, 0.9f), 72);
        pen.In(Pink).Bump(new(0.7f, -1.35f, 0.7f), new(0.8f, 0.62f, 0.75f), segments: 22);
        foreach (var teat in new[] { 0.35f, 1.05f })
            pen.In(Pink).Bolster(8, (new(teat, -1.7f, 1.1f), 0.17f), (new(teat, -2.1f, 1.15f), 0.14f));
        DrawLeg(pen, new(-1.5f, -0.7f, 0.7f), new(-2.6f, -1.6f, 1.1f), new(-3.3f, -2.35f, 1.3f));
        DrawLeg(pen, new(-1.5f, -0.4f, -0.6f), new(-2.9f, -0.55f, 0), new(-4.15f, -0.25f, 0.2f));
        DrawLeg(pen, new(1.6f, -0.7f, 0.6f), new(2.5f, -1.4f, 0.7f), new(3.1f, -1.9f, 0.7f));
        DrawLeg(pen, new(1.8f, -0.2f, -0.6f), new(2.9f, -0.5f, -0.5f), new(3.6f, -0.9f, -0.4f));
        pen.In(Plush).Bolster(8, (new(2.1f, 0.6f, 0), 0.2f), (new(3.1f, 1.2f, 0), 0.17f), (new(3.3f, 2.2f, 0), 0.15f));
        pen.In(Violet).Egg(new(3.15f, 2.6f, 0), new(0.36f, 0.55f, 0.36f), segments: 16);
    }

    static void DrawLeg(Pen pen, Vector3 hip, Vector3 knee, Vector3 foot)
    {
        pen.In(Plush).Bolster(14, (hip, 0.74f), (knee, 0.6f), (foot, 0.54f));
        pen.Along(foot, foot - knee).In(Hoof).Lathe(18, (0.6f, 0.05f), (0.64f, 0.4f), (0.52f, 0.66f), (0, 0.72f));
    }

    /// <summary>A round one, on an egg around the pen.</summary>
    /// <param name="way">To it, for a ball.</param>
    /// <param name="latitude">Of its edge, in degrees.</param>
    static void DrawPatch(Pen pen, Vector3 egg, Vector3 way, float latitude) =>
        pen.At(Matrix4x4.CreateScale(egg * 1.015f)).Along(default, way).In(Violet).Dome(default, 1, latitude, segments: 26);

    static void DrawHead(Pen pen)
    {
        pen.In(Plush).Egg(default, Skull, segments: 30);
        DrawPatch(pen, Skull, new(0.5f, 0.4f, 0.8f), 55);
        var muzzle = pen.At(0, -0.8f, 0.85f);
        muzzle.In(Pink).Bump(default, Muzzle, segments: 30);
        muzzle.Laugh(Muzzle, 0.95f, 0, 0.6f);
        pen.OnBothSides(static side =>
        {
            side.At(0, -0.8f, 0.85f).OnFront(Muzzle, 0.5f, 0.42f).In(Deep).Egg(default, new(0.2f, 0.08f, 0.15f), segments: 12);
            side.In(Horn).Bolster(10, (new(1.1f, 1.1f, 0), 0.3f), (new(1.5f, 1.55f, 0), 0.24f), (new(1.5f, 1.9f, 0), 0.13f));
            var ear = side.At(new(2.2f, 0.45f, -0.1f), turn: new(0, 0, -14));
            ear.In(Plush).Egg(default, new(0.95f, 0.52f, 0.28f), segments: 20);
            ear.In(Pink).Bump(new(0.05f, -0.02f, 0.14f), new(0.68f, 0.34f, 0.2f));
        });
        foreach (var side in new[] { -1, 1 })
            pen.Along(new(0.7f * side, 0.42f, 0.98f), new(-0.3f, 0, 1)).Eye(0.62f, segments: 24);
        DrawCap(pen.At(0, 1.05f, -0.1f));
        var bell = pen.At(new(0, -2.15f, 1.35f), turn: new(0, 0, 16));
        bell.In(Gold).Lathe(22, (0, -0.4f), (0.62f, -0.4f), (0.5f, -0.15f), (0.44f, 0.15f), (0.26f, 0.4f), (0, 0.45f));
        bell.In(Hoof).Ball(new(0, -0.48f, 0), 0.2f);
    }

    static void DrawCap(Pen pen)
    {
        pen.In(Violet).Taper(1.05f, 0.25f, 24, new(0, 0, 0), new(0, 0.6f, 0), new(0.3f, 1.15f, 0), new(0.9f, 1.5f, 0), new(1.6f, 1.5f, 0));
        pen.In(Trim).Hoop(default, Vector3.UnitY, 1.05f, 0.26f, segments: 28);
        pen.In(Gold).Ball(new(1.85f, 1.4f, 0), 0.4f, segments: 18);
    }

    /// <summary>The pen is in the middle of it. It looks along z.</summary>
    static void DrawMoon(Pen pen)
    {
        const float Outside = 2.5f, Inside = 1.85f, Aside = 1.3f; // metres; so far the circle that is missing lies aside
        const int Parts = 12;
        var crescent = pen.At(default, turn: new(0, 0, 66));
        var tip = (Outside * Outside - Inside * Inside + Aside * Aside) / (2 * Aside); // there the circles meet
        var (start, end) = (MathF.Acos(tip / Outside), MathF.Acos((tip - Aside) / Inside));
        crescent.In(Moon).Bolster(16, [.. from part in Enumerable.Range(0, Parts + 1)
            let share = 0.03f + 0.94f * part / Parts
            let outer = On(float.Lerp(start, MathF.Tau - start, share)) * Outside
            let inner = On(float.Lerp(end, MathF.Tau - end, share)) * Inside + new Vector3(Aside, 0, 0)
            select (Vector3.Lerp(outer, inner, 0.5f), Vector3.Distance(outer, inner) / 2)]);
        var face = crescent.At(new((Aside - Inside - Outside) / 2, 0, 0), turn: new(0, 0, -80));
        face.OnBothSides(static side => side.In(Pink).Egg(new(0.88f, -0.12f, 0.8f), new(0.26f, 0.18f, 0.16f), segments: 12));
        foreach (var eye in new[] { -1, 1 }) // up to her
            face.Along(new(0.5f * eye, 0.3f, 0.72f), new(0.15f, 0.4f, 1)).Eye(0.4f, segments: 16);
        face.In(Ink).Tube(0.08f, [.. from i in Enumerable.Range(-4, 9) select new Vector3(0.11f * i, -0.42f + 0.015f * i * i, 0.95f)]);

        static Vector3 On(float angle) => new(MathF.Cos(angle), MathF.Sin(angle), 0);
    }
}
