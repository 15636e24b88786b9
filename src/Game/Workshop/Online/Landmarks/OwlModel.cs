using Game.Battlefield.Belongings;

namespace Game.Workshop.Online.Landmarks;

/// <summary>The night watchman: of plush, as round as a ball, and asleep but for one eye. It leans back, for one looks down on it, and lights the way for whoever begins beside it.</summary>
sealed class OwlModel : Model
{
    public const string Body = "body", Wing = "wing", Lid = "lid", Snore = "snore", Lantern = "lantern";

    /// <summary>Degrees by which it leans back, and by which its face looks up from there.</summary>
    const float Lean = 46, LookUp = 8;

    /// <summary>Degrees by which it turns to whoever begins beside it.</summary>
    const float Turn = 10;

    /// <summary>Metres from the middle of its belly and of its head to their sides, tops and fronts.</summary>
    static readonly Vector3 Belly = new(2.2f, 1.95f, 1.9f), Skull = new(2.95f, 2.2f, 2);

    /// <summary>From the middle of its head to the eye that is open, and the radius of both.</summary>
    static readonly Vector3 Eye = new(1.2f, 0.1f, 1.45f);
    const float Open = 1.28f, Shut = 0.98f;

    /// <summary>From its shoulder to where it holds whatever it throws.</summary>
    public static readonly Vector3 Tip = new(0.7f, -1.9f, 1.5f);

    /// <summary>Where the lantern shines, from what it hangs on.</summary>
    public static readonly Vector3 Flicker = new(0, -2, 0.8f);

    static readonly Paint Feather = new(0xB8692F, 0, glow: 0.14f), Dark = new(0x7E4222, 0, glow: 0.08f), Cream = new(0xFFE9C4, 0, glow: 0.32f),
        Mark = new(0xE3A565, 0, glow: 0.2f), Line = new(0x3A1F1C, 0.2f),
        Amber = new(0xFFB81F, 0.4f, glow: 0.35f), Orange = new(0xFF8A1E, 0.3f, glow: 0.2f), Felt = new(0x1E63D8, 0.05f, glow: 0.16f),
        Gold = new(0xFFCE3A, 0.4f, glow: 0.25f), Peak = new(0x17264F, 0.5f),
        Tin = new(0x2450C4, 0.3f, glow: 0.16f), Flame = new(0xFFF2A8, 0, glow: 1), Breath = new(0xE8FAFF, 0.2f, glow: 1);

    protected override Baking Baking => Baking.Toy with { Reach = 1, Zenith = 0.05f, Darkest = 0.6f };

    protected override void Draw(Pen pen)
    {
        pen.OnBothSides(static side =>
        {
            foreach (var toe in new[] { 0.65f, 1.2f, 1.75f })
                side.In(Orange).Bolster(12, (new(1.2f, 0.9f, 0.7f), 0.45f), (new(toe, 0.6f, 1.8f), 0.42f));
        });
        var body = pen.At(new(0, 0.3f, 0), turn: new(-Lean, 0, 0)).Piece(Body, turn: new(0, Turn, 0));
        body.In(Feather).Egg(new(0, 2.15f, 0), new(3.05f, 2.4f, 2.1f), segments: 32);
        DrawBelly(body.At(0, 1.8f, 0.45f));
        DrawLight(body);
        var wing = body.Piece(Wing, at: new(-2.7f, 3.1f, 0.4f));
        wing.In(Dark).Bolster(18, (default, 0.72f), (new(-0.3f, -0.8f, 0.4f), 0.8f), (new(0, -1.5f, 0.9f), 0.7f), (Tip, 0.45f));
        DrawHead(body.At(new(0, 4.5f, 0.1f), turn: new(-LookUp, 0, 5)));
    }

    /// <summary>With a few feathers on it.</summary>
    /// <param name="pen">In its middle.</param>
    static void DrawBelly(Pen pen)
    {
        pen.In(Cream).Bump(default, Belly, segments: 36);
        foreach (var (x, y) in new[] { (-0.95f, 0.3f), (0, 0.3f), (0.95f, 0.3f), (-0.48f, -0.45f), (0.48f, -0.45f) })
            pen.In(Mark).Tube(0.1f, [.. from step in Enumerable.Range(-3, 7) let aside = 0.1f * step select Belly.Front(x + aside, y + 2.8f * aside * aside)]);
    }

    /// <summary>The wing on the side of the player, and the lantern that hangs on it.</summary>
    static void DrawLight(Pen pen)
    {
        var tip = new Vector3(4.1f, 3.8f, 1.4f);
        pen.In(Dark).Bolster(16, (new(2.6f, 3, 0.3f), 0.75f), (new(3.5f, 3, 1), 0.68f), (tip, 0.42f));
        var lantern = pen.Piece(Lantern, at: tip);
        lantern.In(Gold).Hoop(new(0, -0.3f, 0), Vector3.UnitZ, 0.55f, 0.1f);
        lantern.In(Tin).Lathe(24, (0, -0.7f), (0.3f, -0.75f), (0.85f, -1.15f), (0.85f, -1.3f), (0, -1.3f));
        lantern.In(Flame).Egg(new(0, -2, 0), new(0.78f, 0.85f, 0.78f), segments: 24);
        lantern.In(Tin).Lathe(24, (0, -3), (0.9f, -3), (0.9f, -2.75f), (0.7f, -2.6f), (0, -2.6f));
        lantern.OnBothSides(static side => side.In(Tin).Tube(0.09f, new(0.8f, -1.2f, 0), new(0.95f, -2, 0), new(0.8f, -2.8f, 0)));
    }

    /// <param name="pen">In its middle.</param>
    static void DrawHead(Pen pen)
    {
        pen.In(Feather).Egg(default, Skull, segments: 36);
        pen.OnBothSides(static side => side.In(Cream).Bump(new(1.12f, -0.05f, 0.65f), new(1.62f, 1.6f, 1.42f), segments: 36));
        pen.In(Dark).Bolster(14, (new(1.7f, 1.2f, 0.2f), 0.75f), (new(2.3f, 2, 0.25f), 0.5f), (new(2.7f, 2.7f, 0.2f), 0.18f)); // its other ear is under the cap
        pen.Along(Eye, new(0.8f, -0.25f, 1)).Eye(Open, iris: Amber, pupil: 57);
        var asleep = new Vector3(-Eye.X, -0.05f, 1.35f);
        pen.Along(asleep, new(0.12f, -0.05f, 1)).Eye(Shut, iris: Amber, pupil: 57, segments: 24);
        DrawLid(pen.Piece(Lid, at: asleep));
        pen.At(0, -0.75f, 2).In(Orange).Bolster(14, (new(0, 0.3f, 0), 0.42f), (new(0, -0.1f, 0.25f), 0.36f), (new(0, -0.55f, 0.1f), 0.1f)); // its beak
        DrawSnore(pen.Piece(Snore, at: new(-2.9f, 0.4f, 0.8f)));
        pen.At(new(-0.5f, 1.8f, 0.1f), turn: new(-12, 0, 14), scale: 1.1f).PeakedCap(Felt, Gold, Peak);
    }

    /// <summary>Shut, with lashes.</summary>
    /// <param name="pen">In the middle of the eye.</param>
    static void DrawLid(Pen pen)
    {
        const float Skin = 1.27f * Shut; // over what shines in it
        pen.In(Mark).Ball(default, Skin, segments: 28);
        pen.In(Line).Tube(0.1f, [.. from step in Enumerable.Range(-5, 11) select On(0.16f * step, 0)]);
        foreach (var lash in new[] { -0.6f, 0, 0.6f })
            pen.In(Line).Tube(0.08f, On(lash, 0), On(1.2f * lash, 0.3f));

        static Vector3 On(float x, float below) => new Vector3(Skin).Front(x, 0.45f * x * x - 0.35f - below);
    }

    /// <summary>Three letters, each larger than the one before.</summary>
    /// <param name="pen">Where the first of them leaves its head.</param>
    static void DrawSnore(Pen pen)
    {
        foreach (var (place, size, turn) in new[] { (new Vector3(-0.4f, 0.2f, 0), 0.3f, 12), (new(-0.5f, 1.2f, 0), 0.4f, -6), (new(-0.35f, 2.5f, 0), 0.53f, 10) })
        {
            var letter = pen.At(place, turn: new(0, 0, turn), scale: size).In(Breath);
            letter.Tube(0.27f, new(0.8f, 1, 0), new(-0.8f, 1, 0));
            letter.Tube(0.27f, new(-0.75f, 0.95f, 0), new(0.75f, -0.95f, 0));
            letter.Tube(0.27f, new(0.8f, -1, 0), new(-0.8f, -1, 0));
        }
    }
}
