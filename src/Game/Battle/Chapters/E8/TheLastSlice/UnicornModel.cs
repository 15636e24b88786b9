using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E8;

/// <summary>A unicorn of plush with a napkin round her neck. She licks her lips, and reaches out with a great fork for what stands beside her. She leans back, for one looks down on her.</summary>
sealed class UnicornModel : Model
{
    /// <summary>In metres.</summary>
    public static readonly Vector3 Size = new(6.2f, 4.5f, 7);

    const float Lean = 52, Large = 0.9f, Back = 0.5f;

    /// <summary>Her hand as she is drawn: towards whoever looks at her.</summary>
    static readonly Vector3 Grip = new(-3.3f, 2.3f, 0.2f);

    /// <summary>Where she holds a fork, in metres.</summary>
    public static readonly Vector3 Hand = Large * Grip * new Vector3(-1, 1, -1) - new Vector3(0, 0, Back);

    /// <summary>How far her muzzle reaches from its middle, and where that is in her head, in metres.</summary>
    static readonly Vector3 Muzzle = new(0, -0.62f, 0.85f), Snout = new(1.4f, 1, 1.05f);

    static readonly Paint Plush = new(0xFFFFFF, 0.02f), Rose = new(0xFFCCE0, 0.05f), Pink = new(0xFF86B4, 0.1f), Lid = new(0xDCC4FF, 0.05f),
        Gold = new(0xFFC830, 0.4f), Hoof = new(0xA06CFF, 0.2f, glow: 0.1f),
        Tongue = new(0xFF5A88, 0.25f), Napkin = new(0x8C6CF0, 0.05f), Hem = new(0xFFF3D6, 0.05f);
    static readonly Paint[] Rainbow = [.. new uint[] { 0xFF5C94, 0xFFD040, 0x5CDC78, 0x3C9CF4, 0x9A5CF0 }.Select(static rgb => new Paint(rgb, 0.05f))];

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Darkest = 0.88f, Zenith = 0 };

    protected override void Draw(Pen pen)
    {
        var unicorn = pen.At(new(0, 0, -Back), turn: new(0, 180, 0), scale: Large);
        unicorn.OnBothSides(static side =>
        {
            side.In(Plush).Bolster(14, (new(1.05f, 0.9f, 0), 0.95f), (new(1.5f, 0.85f, 1.1f), 0.8f));
            DrawHoof(side.Along(new(1.62f, 0.95f, 1.7f), new(0.12f, 0.55f, 0.8f)), 0.95f);
        });
        DrawBody(unicorn.At(new(0, 0.6f, 0), turn: new(-Lean, 0, 0)));
        unicorn.In(Plush).Bolster(14, (new(-1.2f, 2.3f, -1.4f), 0.66f), (new(-2.3f, 2, -0.4f), 0.62f), (Grip, 0.56f));
        unicorn.In(Hoof).Egg(Grip + new Vector3(0, 0.1f, 0.1f), new(0.62f, 0.7f, 0.72f), segments: 22);
    }

    /// <summary>Its soft sole looks along y.</summary>
    static void DrawHoof(Pen pen, float size)
    {
        pen.In(Hoof).Egg(default, new Vector3(1, 0.72f, 1) * size, segments: 22);
        pen.In(Rose).Egg(new(0, 0.4f * size, 0), new Vector3(0.64f, 0.4f, 0.64f) * size, segments: 18);
    }

    static void DrawBody(Pen pen)
    {
        pen.In(Plush).Egg(new(0, 1.3f, 0), new(1.75f, 1.75f, 1.5f), segments: 26);
        DrawNapkin(pen.At(new(0, 1.45f, 1.4f), turn: new(4, 0, 0)));
        pen.In(Plush).Bolster(14, (new(1.2f, 2.2f, 0.4f), 0.62f), (new(2, 1.5f, 1), 0.6f), (new(1.3f, 0.95f, 1.6f), 0.55f));
        DrawHoof(pen.Along(new(1, 0.85f, 1.8f), new(-0.5f, 0.1f, 0.8f)), 0.7f);
        DrawHead(pen.At(new(0, 3.95f, 0.6f), turn: new(-4, -20, 3), scale: 1.18f));
    }

    static void DrawNapkin(Pen pen)
    {
        pen.In(Hem).Egg(default, new(1.36f, 1.34f, 0.32f), segments: 26);
        var cloth = new Vector3(1.16f, 1.14f, 0.42f);
        pen.In(Napkin).Egg(default, cloth, segments: 26);
        foreach (var (x, y) in new[] { (-0.6f, 0), (0, 0), (0.6f, 0), (-0.3f, -0.5f), (0.3f, -0.5f) })
            pen.In(Hem).OnFront(cloth, x, y).Dome(default, 0.15f, squash: 0.3f, segments: 10);
    }

    /// <param name="pen">In the middle of her head, which looks along z.</param>
    static void DrawHead(Pen pen)
    {
        for (var i = 0; i < Rainbow.Length; i++)
            DrawLock(pen.In(Rainbow[i]), 2.75f - 0.42f * i, end: -52 + 2 * i);
        pen.In(Plush).Egg(default, new(1.85f, 1.65f, 1.5f), segments: 36);
        DrawMuzzle(pen);
        DrawHorn(pen.Along(new(0, 1.35f, 0.65f), new(0, 1, 0.25f)));
        pen.OnBothSides(static side =>
        {
            var ear = side.At(new(1.15f, 1.55f, 0.1f), turn: new(0, 0, -36));
            ear.In(Plush).Egg(new(0, 0.3f, 0), new(0.5f, 0.95f, 0.34f), segments: 22);
            ear.In(Pink).Egg(new(0, 0.26f, 0.2f), new(0.3f, 0.64f, 0.2f), segments: 16);
            side.In(Pink).Egg(new(1.42f, -0.42f, 0.88f), new(0.34f, 0.24f, 0.16f), segments: 14);
        });
        foreach (var eye in new[] { -0.78f, 0.78f }) // both on the cake
        {
            pen.In(Lid).Egg(new(eye, 0.54f, 0.98f), new(0.8f, 0.84f, 0.62f), segments: 22);
            pen.Along(new(eye, 0.5f, 1.1f), new(-0.74f, -0.04f, 1)).Eye(0.7f, pupil: 55);
        }
    }

    static void DrawMuzzle(Pen pen)
    {
        pen = pen.At(Muzzle);
        pen.In(Rose).Egg(default, Snout, segments: 32);
        pen.OnBothSides(static side => side.In(Pink).Egg(Snout.Front(0.42f, 0.6f), new(0.15f, 0.12f, 0.1f), segments: 14));
        pen.Laugh(Snout, half: 1.08f, height: 0.02f, deep: 0.74f);
        pen.In(Tongue).Bolster(16, (Snout.Front(-0.1f, -0.45f), 0.26f), (Snout.Front(-0.55f, -0.25f) + new Vector3(0, 0, 0.12f), 0.32f), (Snout.Front(-0.78f, 0.2f) + new Vector3(0, 0, 0.08f), 0.3f));
    }

    /// <summary>A thick one of her mane: from the top of her head round one side, where its tip curls up.</summary>
    static void DrawLock(Pen pen, float radius, float end)
    {
        (float Share, float Out, float Thick)[] way = [(0, -0.7f, 0.3f), (0.2f, 0, 0.46f), (0.45f, 0, 0.52f), (0.7f, 0, 0.52f), (0.88f, 0.12f, 0.46f), (0.98f, 0.65f, 0.34f), (0.93f, 1.1f, 0.2f)];
        pen.Bolster(12, [.. from place in way
            let turn = MathF.SinCos(float.DegreesToRadians(float.Lerp(112, end, place.Share)))
            select (new Vector3(0.4f + (radius + place.Out) * turn.Cos, 0.2f + (radius + place.Out) * turn.Sin, -0.4f), place.Thick)]);
    }

    /// <summary>A band of light winds up around it.</summary>
    static void DrawHorn(Pen pen)
    {
        const int Rings = 14;
        const float Length = 2.1f, Radius = 0.5f;
        pen.In(Gold).Shaded(static (place, gold) => MathF.Sin(MathF.Atan2(place.Z, place.X) + 7 * place.Y) > 0.2f ? Color.Lerp(gold, Color.White, 0.6f) : gold)
            .Lathe(22, [.. Enumerable.Range(0, Rings + 1).Select(static i => (Radius * (1 - (float)i / Rings), Length * i / Rings))]);
    }
}
