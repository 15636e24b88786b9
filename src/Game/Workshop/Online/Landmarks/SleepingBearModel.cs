using Game.Battlefield.Scenery;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Of plush, with a night cap and a price on its wrist. It has sunk back onto two pillows, and its feet look out from under a quilt.</summary>
sealed class SleepingBearModel : Model
{
    public const string Back = "back", Belly = "belly", Head = "head", Arm = "arm", Eyes = "eyes";

    /// <summary>How far it leans back as long as it sleeps, in degrees.</summary>
    public const float Lean = 50;

    static readonly Vector3 Shoulder = new(1.3f, 2.3f, 0);

    static readonly Paint Plush = new(0xC98A4B, 0), Light = new(0xF0D3A0, 0), Dark = new(0x3B2820, 0.4f), Cap = new(0x3FA39A, 0), Stripe = new(0xFFF3DC, 0), Ribbon = new(0xF0A63A, 0.2f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.4f };

    protected override void Draw(Pen pen)
    {
        pen.At(new(0, 0.42f, -2.2f), turn: new(0, -5, 0)).In(Cap).Blob(default, new(2.2f, 0.5f, 1.4f), 4, dents: 0.03f);
        pen.At(new(0, 1.15f, -2.3f), turn: new(0, 7, 0)).In(Stripe).Blob(default, new(2, 0.5f, 1.3f), 4, dents: 0.03f);
        var hip = new Vector3(0, 0.6f, 0);
        var back = pen.Piece(Back, at: hip, turn: new(-Lean, 0, 0)).At(-hip);
        var belly = back.Piece(Belly, at: new(0, 1.5f, -0.2f));
        belly.In(Plush).Blob(default, new(1.55f, 1.6f, 1.3f), 4, dents: 0.03f);
        belly.In(Light).Blob(new(0, -0.1f, 0.45f), new(1.05f, 1.15f, 0.98f), 4, dents: 0.03f);
        pen.OnBothSides(static side =>
        {
            side.In(Plush).Bolster(18, (new(0.85f, 0.6f, 0.2f), 0.62f), (new(1.35f, 0.6f, 1.5f), 0.56f));
            side.At(new(1.4f, 0.72f, 1.95f), turn: new(-10, 12, 0)).In(Plush).Blob(default, new(0.62f, 0.74f, 0.34f), 3, dents: 0.03f);
            side.At(new(1.44f, 0.76f, 2.2f), turn: new(-10, 12, 0)).In(Light).Blob(default, new(0.4f, 0.46f, 0.14f), 3, dents: 0);
        });
        for (var i = 0; i < 5; i++) // a quilt over its legs, in fat folds
        {
            var z = 0.05f + 0.4f * i;
            pen.In(i % 2 == 0 ? Stripe : Cap).Bolster(14, (new(-2.35f, 0.22f, z), 0.2f), (new(-1.7f, 1, z), 0.29f), (new(-0.6f, 1.28f, z), 0.3f), (new(0.6f, 1.28f, z), 0.3f), (new(1.7f, 1, z), 0.29f), (new(2.35f, 0.22f, z), 0.2f));
        }
        DrawArm(back, -1);
        DrawArm(back.Piece(Arm, at: Shoulder).At(-Shoulder), 1);
        back.In(Ribbon).Ball(new(0, 2.72f, 0.62f), 0.2f);
        back.OnBothSides(static side => side.At(new(0.42f, 2.74f, 0.56f), turn: new(0, 0, 8)).In(Ribbon).Blob(default, new(0.36f, 0.26f, 0.14f), 2, dents: 0));
        var price = pen.At(new(-2.9f, 0.1f, 0.5f), turn: new(0, 24, 0));
        price.In(Stripe).Plate([new(-0.75f, -0.42f), new(0.45f, -0.42f), new(0.8f, 0), new(0.45f, 0.42f), new(-0.75f, 0.42f)], 0, 0.06f, 0);
        price.At(-0.2f, 0.075f, 0).In(Cap).Star(0.3f, square: 1);
        price.In(Dark).Tube(0.03f, new(0.6f, 0.08f, 0), new(0.95f, 0.2f, 0.1f), new(1.4f, 0.5f, 0));
        DrawHead(back.Piece(Head, at: new(0, 2.75f, 0)));
    }

    static void DrawArm(Pen pen, int side) =>
        pen.In(Plush).Bolster(16, (Shoulder with { X = side * Shoulder.X }, 0.46f), (new(side * 1.75f, 1.5f, 0.5f), 0.44f), (new(side * 1.5f, 1.15f, 1), 0.42f));

    static void DrawHead(Pen pen)
    {
        const float Rim = 0.1f, Ring = 0.23f;
        pen = pen.At(default(Vector3), turn: new(-24, 0, 9)); // one looks down on it
        pen.In(Plush).Blob(new(0, 0.95f, 0.1f), new(1.3f, 1.12f, 1.1f), 4, dents: 0.03f);
        pen.In(Light).Blob(new(0, 0.66f, 1.02f), new(0.56f, 0.42f, 0.42f), 3, dents: 0);
        pen.In(Dark).Blob(new(0, 0.86f, 1.38f), new(0.24f, 0.17f, 0.12f), 2, dents: 0);
        pen.OnBothSides(static side =>
        {
            side.In(Plush).Blob(new(1.08f, 1.75f, 0), new(0.46f, 0.46f, 0.26f), 3, dents: 0);
            side.In(Light).Blob(new(1.1f, 1.74f, 0.18f), new(0.28f, 0.28f, 0.14f), 2, dents: 0);
            side.In(Dark).Tube(0.05f, [.. Enumerable.Range(0, 7).Select(static i => // an eye that is shut
            {
                var (sine, cosine) = MathF.SinCos(MathF.PI * i / 6);
                return new Vector3(0.5f - 0.22f * cosine, 1.14f - 0.13f * sine, 1.13f - 0.06f * MathF.Abs(cosine));
            })]);
        });
        pen.Piece(Eyes).OnBothSides(static side =>
        {
            side.In(Stripe).Ball(new(0.5f, 1.12f, 0.98f), 0.27f);
            side.In(Dark).Ball(new(0.46f, 1.08f, 1.16f), 0.15f);
        });
        var cap = pen.At(new(-0.15f, 1.66f, -0.28f), turn: new(-16, 0, 10));
        for (var i = 0; i < 6; i++)
            cap.In(i % 2 == 0 ? Cap : Stripe).Lathe(24, (Wide(i), Rim + i * Ring), (Wide(i + 1), Rim + (i + 1) * Ring));
        cap.In(Stripe).Lathe(30, (0.9f, -0.02f), (1.08f, 0.04f), (1.08f, 0.28f), (0.86f, 0.34f));
        cap.In(Cap).Bolster(12, (new(0, 1.42f, 0), 0.3f), (new(0.55f, 1.6f, 0.1f), 0.24f), (new(1.05f, 1.1f, 0.25f), 0.14f));
        cap.In(Stripe).Blob(new(1.15f, 0.85f, 0.3f), new(0.32f), 3, dents: 0.1f);

        static float Wide(int ring) => 0.9f - 0.1f * ring;
    }
}
