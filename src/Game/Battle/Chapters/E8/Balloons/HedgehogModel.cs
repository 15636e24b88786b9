using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E8;

/// <summary>A hedgehog with a paper hat, who wants to hug everybody at the party: balloons, too. It leans back, for one looks down on it.</summary>
sealed class HedgehogModel : Model
{
    /// <summary>Without its arms, in metres.</summary>
    public static readonly Vector3 Size = new(7.5f, 4.5f, 8.5f);

    /// <summary>Below its spines: a balloon that carries somebody there bursts on them.</summary>
    public static readonly Vector3 Sharp = new(-4.1f, 1.3f, 1.6f);

    const float Lean = 44;

    static readonly Paint Skin = new(0x6A3826, 0, glow: 0.05f), Spine = new(0xA86A44, 0.1f, glow: 0.15f), Fur = new(0xFFEED6, 0, glow: 0.38f),
        Limb = new(0xFFA47C, 0, glow: 0.25f), Pink = new(0xFF7F98, 0.1f, glow: 0.2f), Dark = new(0x2C1A20, 0.5f);

    /// <summary>Metres from the middle of its back, of its head and of its face to their sides, their tops and their fronts.</summary>
    static readonly Vector3 Back = new(2.45f, 2.1f, 1.5f), Crown = new(2.3f, 2, 1.5f), Face = new(2.1f, 1.72f, 1.55f);

    /// <summary>On its head, from the middle of that.</summary>
    static readonly Vector3 Hat = new(0.2f, 1.75f, 0.2f), Ear = new(1.5f, 0.8f, 0.8f);

    /// <summary>Where it looks: at whom it wants to hug.</summary>
    static readonly Vector3 Gaze = new(-0.8f, 0, 1.55f);

    protected override Baking Baking => Baking.Toy with { Reach = 1, Zenith = 0.05f, Darkest = 0.6f };

    protected override void Draw(Pen pen)
    {
        var hedgehog = pen.At(Matrix4x4.CreateScale(1, 1, -1)).At(0, 0, 1.4f); // as one sees it: x to the right, z to whoever looks
        hedgehog.OnBothSides(DrawLeg);
        DrawBody(hedgehog.At(new(0, 0.4f, 0), turn: new(-Lean, 0, 0)).At(default, turn: new(0, 0, 10))); // towards whom it wants to hug
    }

    static void DrawBody(Pen pen)
    {
        var back = pen.At(0, 1.5f, -0.3f);
        back.In(Skin).Egg(default, Back, segments: 20);
        DrawSpines(back, Back, count: 150, static place => place.Z > 0 && new Vector2(place.X / 1.6f, place.Y / 1.7f).Length() < 1);
        pen.In(Fur).Bump(new(0, 1.25f, 0.3f), new(1.55f, 1.6f, 1.25f), segments: 28);
        DrawArm(pen, new(-1.2f, 2.2f, 0.5f), new(-3, 2.7f, 1.4f), new(-4.7f, 4.1f, 1.7f), turn: new(80, 0, 40));
        DrawArm(pen, new(1.2f, 2.2f, 0.5f), new(2.7f, 2.1f, 1.2f), new(3.7f, 3.4f, 1.5f), turn: new(84, 0, -20));
        DrawHead(pen.At(new(0, 4.1f, 0), turn: new(0, -20, 7)));
    }

    /// <param name="pen">In its middle.</param>
    static void DrawHead(Pen pen)
    {
        pen.In(Skin).Egg(default, Crown, segments: 22);
        DrawSpines(pen, Crown, count: 190, static place => place.Z > 0 && new Vector2(place.X / 1.75f, (place.Y + 0.3f) / 1.35f).Length() < 1
            || Vector3.Distance(place, Hat) < 0.95f || Vector3.Distance(place with { X = MathF.Abs(place.X) }, Ear) < 0.6f);
        pen.OnBothSides(static side =>
        {
            side.In(Limb).Egg(Ear, new(0.54f, 0.54f, 0.32f), segments: 16);
            side.In(Pink).Bump(Ear + new Vector3(0, 0, 0.17f), new(0.35f, 0.35f, 0.22f));
        });
        DrawFace(pen.At(new(0, -0.3f, 0.4f), scale: 0.89f));
        PaperHatModel.DrawOn(pen.At(Hat, turn: new(6, 0, -10), scale: 1.9f), 0);
    }

    /// <summary>It laughs, and looks along z.</summary>
    static void DrawFace(Pen pen)
    {
        pen.In(Fur).Bump(default, Face, segments: 32);
        pen.Laugh(Face, half: 0.95f, height: -0.55f, deep: 0.8f);
        pen.In(Fur).Bump(new(0, -0.14f, 1.4f), new(0.55f, 0.38f, 0.6f));
        pen.In(Dark).Bump(new(0, 0.02f, 1.92f), new(0.38f, 0.32f, 0.3f));
        pen.OnBothSides(static side => side.OnFront(Face, 1.52f, -0.4f).In(Pink).Egg(default, new(0.34f, 0.08f, 0.24f), segments: 14));
        foreach (var eye in new[] { -0.84f, 0.84f })
            pen.Along(Face.Front(eye, 0.5f) - new Vector3(0, 0, 0.3f), Gaze + new Vector3(eye * 0.1f, 0, 0)).Eye(0.7f, pupil: 51);
    }

    /// <param name="turn">Of its paw, which then shows its pads.</param>
    static void DrawArm(Pen pen, Vector3 shoulder, Vector3 elbow, Vector3 paw, Vector3 turn)
    {
        pen.In(Limb).Bolster(12, (shoulder, 0.5f), (elbow, 0.46f), (paw, 0.42f));
        pen.At(paw, turn).Paw(0.73f, Limb, Pink);
    }

    /// <summary>It is stretched out on the ground, and shows its sole.</summary>
    static void DrawLeg(Pen pen)
    {
        pen.In(Limb).Bolster(12, (new(0.9f, 0.7f, 0.2f), 0.7f), (new(1.4f, 0.63f, 1.28f), 0.6f));
        pen.At(new(1.4f, 0.9f, 1.75f), turn: new(34, 12, 0)).Paw(0.82f, Limb, Pink);
    }

    /// <summary>Short ones, close together.</summary>
    /// <param name="pen">In the middle of the body.</param>
    /// <param name="body">From there to its skin.</param>
    /// <param name="count">As many as there would be all round it.</param>
    /// <param name="isBald">Where none grow.</param>
    static void DrawSpines(Pen pen, Vector3 body, int count, Predicate<Vector3> isBald)
    {
        foreach (var spoke in Skins.Spokes(count))
            if (spoke.Z > -0.4f && !isBald(spoke * body)) // nobody sees those that it leans on
                pen.Along(spoke * body * 0.95f, spoke / body + new Vector3(0, 0.15f, 0)).In(Spine).Lathe(6, (0.25f, 0), (0, 0.62f));
    }
}
