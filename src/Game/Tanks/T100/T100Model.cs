using Game.Tanks.Kit;
using static Game.Presentation.Paints;

namespace Game.Tanks.T100;

/// <summary>
/// A battleship that is folded up: its big turret rides backwards, with the barrels over the lids of what is sunk in the deck. All of that are parts:
/// "lift" under the turret, "deck house", "cabin", "bridge" and "mast", "funnel 1" and "funnel 2", and the wooden waves on both sides and at the bow.
/// </summary>
public sealed class T100Model : TankModel
{
    /// <summary>Of the barrels of its big guns at rest, in degrees above the horizon.</summary>
    public const float Rest = 15;

    /// <summary>Comes out of the hull: its light is that of the open deck, and not of where it stands at rest.</summary>
    static readonly Baking Sunk = Baking.Toy with { Reach = 0.06f, Zenith = 0, Darkens = false };

    static readonly Paint Sea = new(0x2FA9C9, 0.35f), Foam = new(0xF4FCFF, 0.2f);

    public override Hull Hull { get; } = new()
    {
        Length = 3.55f,
        Width = 1.72f,
        Deck = 0.86f,
        Belt = 0.54f,
        Glacis = 0.12f,
        Tail = 0.06f,
        Bow = 1,
        Nose = 0.22f,
        Wheels = 7,
        WheelRise = 0.08f,
        Mood = 12,
        EyePlace = new(0.42f, 0.93f, 1.02f),
    };

    protected override bool AimsWithHull => true;

    protected override void DrawOn(Pen hull)
    {
        hull.In(Plank).Slab(0.012f, (0.62f, 0.84f, -1.62f), (0.62f, 0.84f, 0.72f), (0.06f, 0.84f, 1.62f), (0.62f, 0.885f, -1.62f), (0.62f, 0.885f, 0.72f),
            (0.06f, 0.885f, 1.62f));
        hull.Gun(new(-0.3f, 0.67f, 1.2f), calibre: 0.055f, length: 0.72f, sleeve: 0.5f);
        hull.Gun(new(0.3f, 0.67f, 1.2f), calibre: 0.055f, length: 0.72f, sleeve: 0.5f, name: "gun 2");
        DrawTurret(hull.Piece("lift", at: new(0, 0.885f, 0.2f), turn: new(0, 180, 0)));
        DrawHouses(hull);
        foreach (var (name, z) in new[] { ("funnel 1", -1.2f), ("funnel 2", -1.48f) })
            DrawFunnel(hull.Piece(name, at: new(0, 0.89f, z), turn: new(-8, 0, 0), baking: Sunk), name);
        foreach (var (name, right) in new[] { ("left waves", -1), ("right waves", 1) })
            DrawWaves(hull.Piece(name, at: new(right * 0.88f, 0.56f, -0.08f), turn: new(0, 0, right * 12)), right);
    }

    void DrawTurret(Pen lift)
    {
        lift.Piece("shaft", baking: Sunk).In(TeamFitting).At(0, -0.4f, 0).Lathe(20, (0.4f, 0), (0.4f, 0.38f), (0.44f, 0.4f), (0, 0.4f));
        var turret = Turret(lift, z: 0, ring: 0.46f, height: 0);
        turret.In(Team).Welded(length: 1.04f, width: 1.1f, height: 0.36f, front: 0.72f, rear: 0.55f, roof: 0.86f);
        turret.In(TeamFitting).Box(0, 0.36f, -0.26f, 1.24f, 0.1f, 0.13f, 0.03f); // a range finder looks out on both sides
        turret.OnBothSides(side => side.In(Glass).Box(0.57f, 0.36f, -0.19f, 0.08f, 0.06f, 0.02f, 0.005f));
        turret.Hatch(0.2f, 0.35f, 0.06f, 0.11f);
        foreach (var (name, x) in new[] { ("gun left", -0.25f), ("gun middle", 0), ("gun right", 0.25f) })
            turret.Gun(new(x, 0.18f, 0.4f), calibre: 0.075f, length: 1.02f, sleeve: 0.26f, elevation: Rest, name: name);
    }

    /// <summary>Each storey is sunk in the one below it.</summary>
    static void DrawHouses(Pen hull)
    {
        var house = hull.Piece("deck house", at: new(0, 0.892f, -0.72f), baking: Sunk);
        house.In(Team).Box(0, -0.13f, 0, 0.68f, 0.26f, 0.6f, 0.03f);
        house.OnBothSides(side =>
        {
            for (var i = -1; i <= 1; i++)
                side.In(Brass).Disc(new(0.335f, -0.12f, i * 0.17f), Vector3.UnitX, 0.045f, 0.02f, 10);
        });
        var cabin = house.Piece("cabin", at: new(0, -0.012f, 0.02f));
        cabin.In(Cream).Box(0, -0.12f, 0, 0.52f, 0.24f, 0.44f, 0.03f);
        cabin.OnBothSides(side => side.In(Dark).Box(0.262f, -0.1f, 0, 0.01f, 0.07f, 0.3f, 0.004f));
        var bridge = cabin.Piece("bridge", at: new(0, -0.012f, 0.03f));
        bridge.In(Team).Box(0, -0.11f, 0, 0.42f, 0.22f, 0.32f, 0.025f);
        bridge.In(Glass).Box(0, -0.08f, 0.155f, 0.36f, 0.09f, 0.02f, 0.005f);
        bridge.OnBothSides(side => side.In(Glass).Box(0.205f, -0.08f, 0.02f, 0.02f, 0.09f, 0.22f, 0.005f));
        var mast = bridge.Piece("mast", at: new(0, -0.012f, -0.08f));
        mast.In(Steel).Rod(new(0, -0.6f, 0), new(0, 0, 0), 0.022f);
        mast.In(Steel).Rod(new(-0.17f, -0.14f, 0), new(0.17f, -0.14f, 0), 0.012f);
        mast.In(Brass).Ball(new(0, 0, 0), 0.035f, 8);
        mast.In(Yellow with { Sway = 0.15f }).Box(-0.01f, -0.24f, -0.13f, 0.012f, 0.15f, 0.22f, 0.004f);
    }

    static void DrawFunnel(Pen funnel, string name)
    {
        const float R = 0.13f, Height = 0.52f;
        var foot = funnel.At(0, -Height, 0);
        foot.In(Team).Lathe(16, (R * 1.08f, 0), (R, Height));
        foot.In(Cream).Lathe(16, (R * 1.05f, Height * 0.52f), (R * 1.05f, Height * 0.76f));
        foot.In(Dark).Lathe(16, (R * 1.12f, Height * 0.88f), (R * 1.12f, Height), (R * 0.8f, Height));
        foot.In(Black).Disc(new(0, Height - 0.02f, 0), Vector3.UnitY, R * 0.85f, 0.01f);
        funnel.Mark($"{name} top");
    }

    /// <summary>Boards like those of a stage: planks on one side, and the sea on the other.</summary>
    /// <param name="right">1 or -1. The sea looks to the hull.</param>
    static void DrawWaves(Pen boards, int right)
    {
        const float Pitch = 0.37f, R = 0.235f;
        var sea = new Vector3(-right, 0, 0);
        boards.In(Wood).Box(right * 0.01f, 0.1f, 0, 0.02f, 0.2f, Pitch * 8, 0.006f);
        boards.In(Sea).Box(right * -0.01f, 0.1f, 0, 0.02f, 0.2f, Pitch * 8, 0.006f);
        for (var i = 0; i < 8; i++)
        {
            var z = (i - 3.5f) * Pitch;
            boards.In(Wood).Disc(new(0, 0.18f, z), -sea, R, 0.02f, 18);
            boards.In(Foam).Disc(new(0, 0.18f, z), sea, R, 0.026f, 18);
            boards.In(Sea).Disc(new(0, 0.13f, z + 0.02f), sea, R - 0.03f, 0.036f, 18);
        }
    }
}
