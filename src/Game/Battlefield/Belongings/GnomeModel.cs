/*
 * Builds a sitting gnome from nested pens, so that moving or turning one carries along what is
 * drawn with it. Draw sets his size and direction and draws the legs, then gives DrawBody a pen
 * that leans back; DrawBody adds trunk and arms and gives DrawHead a pen at the neck. He is
 * modelled with his face along z, in measures that the scale of 1.25 enlarges.
 */
namespace Game.Battlefield.Belongings;

/// <summary>Of glazed clay, and as tall as a house beside a toy. He leans back, for one looks down on him.</summary>
sealed class GnomeModel : Model
{
    const float Lean = 44;

    static readonly Paint Hat = new(0xE0402F, 0.35f), Coat = new(0x3F7FC4, 0.3f), Trousers = new(0x4E8A4A, 0.25f), Boot = new(0x6B4128, 0.45f), Skin = new(0xF6C79C, 0.25f), Nose = new(0xEE8F78, 0.4f),
        Beard = new(0xFFFDF6, 0.1f, glow: 0.12f), White = new(0xFFFFFF, 0.5f, glow: 0.3f), Dark = new(0x2B2A2E, 0.6f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Zenith = 0.12f };

    protected override void Draw(Pen pen)
    {
        var gnome = pen.At(new(0, 0, 0.4f), turn: new(0, 180, 0), scale: 1.25f);
        gnome.OnBothSides(static side =>
        {
            side.In(Trousers).Bolster(16, (new(0.6f, 0.65f, 0.2f), 0.62f), (new(0.95f, 0.6f, 1.5f), 0.52f));
            side.At(new(1.05f, 0.85f, 2.05f), turn: new(-14, 14, 0)).In(Boot).Blob(default, new(0.56f, 0.86f, 0.5f), 3, dents: 0);
        });
        // Only this pen leans, so the legs stay on the ground whatever the angle. The tip of the
        // hat, 3.05 + 3.15 = 6.2 up the trunk, ends about 6 m above the ground instead of (0.5 +
        // 6.2) * 1.25 = 8.4.
        DrawBody(gnome.At(new(0, 0.5f, 0), turn: new(-Lean, 0, 0)));
    }

    static void DrawBody(Pen pen)
    {
        pen.In(Coat).Bolster(26, (new(0, 0.7f, 0), 1.3f), (new(0, 1.9f, 0), 1.05f));
        pen.In(Boot).Hoop(new(0, 0.75f, 0), Vector3.UnitY, 1.3f, 0.13f, segments: 32);
        pen.In(Coat).Bolster(14, (new(-1, 2, 0), 0.42f), (new(-1.55f, 1.3f, 0.35f), 0.4f), (new(-1.45f, 0.75f, 1.05f), 0.36f));
        pen.In(Skin).Ball(new(-1.42f, 0.65f, 1.35f), 0.36f, segments: 14);
        pen.In(Coat).Bolster(14, (new(1, 2, 0), 0.42f), (new(1.9f, 2.1f, 0.3f), 0.4f), (new(2.25f, 3, 0.4f), 0.34f));
        pen.In(Skin).Ball(new(2.3f, 3.4f, 0.42f), 0.38f, segments: 14);
        // They fan out from the middle of the hand at -62, -28, 6, 40 and 74 degrees, and start
        // 0.3 from it, inside its ball of 0.38, so that no gap shows.
        for (var finger = 0; finger < 5; finger++)
            pen.At(new(2.3f, 3.4f, 0.42f), turn: new(0, 0, 34 * finger - 62)).In(Skin).Bolster(8, (new(0, 0.3f, 0), 0.15f), (new(0, 0.62f, 0), 0.13f));
        DrawHead(pen.At(new(0, 3.05f, 0), turn: new(0, 22, 0)));
    }

    static void DrawHead(Pen pen)
    {
        pen.In(Skin).Ball(new(0, 0, 0.1f), 1.05f, segments: 26);
        pen.In(Beard).Blob(new(0, -0.85f, 0.75f), new(1.12f, 0.85f, 0.6f), 3, dents: 0.06f);
        pen.In(Beard).Blob(new(0, -1.55f, 0.95f), new(0.72f, 0.9f, 0.45f), 3, dents: 0.06f);
        pen.In(Nose).Ball(new(0, -0.1f, 1.25f), 0.36f, segments: 18);
        pen.In(Hat).Lathe(32, (1.06f, 0.45f), (1.24f, 0.5f), (1.22f, 0.77f), (1.05f, 0.9f));
        // The foot of the cone, 1.1 wide at a height of 0.8, hides in the brim, which still
        // measures about 1.18 there.
        pen.In(Hat).Taper(1.1f, 0.1f, 26, new(0, 0.8f, 0), new(0, 1.45f, -0.02f), new(0.08f, 2.05f, -0.02f), new(0.26f, 2.65f, 0), new(0.6f, 3.15f, 0.05f));
        pen.OnBothSides(static side =>
        {
            // Each ball must reach further forward than the one before, or it would vanish inside
            // it: the white to 1.25, the dark to 1.31, the glint to 1.34.
            side.In(White).Ball(new(0.44f, 0.25f, 0.92f), 0.33f, segments: 18);
            side.In(Dark).Ball(new(0.42f, 0.27f, 1.12f), 0.19f, segments: 14);
            side.In(White).Ball(new(0.5f, 0.37f, 1.28f), 0.06f, segments: 8);
            side.In(Beard).Blob(new(0.45f, -0.43f, 1.18f), new(0.5f, 0.22f, 0.26f), 3, dents: 0);
            side.In(Nose).Blob(new(0.78f, -0.17f, 0.78f), new(0.2f, 0.16f, 0.16f), 2, dents: 0);
            side.In(Skin).Ball(new(1.05f, -0.05f, 0.05f), 0.26f, segments: 12);
        });
    }
}
