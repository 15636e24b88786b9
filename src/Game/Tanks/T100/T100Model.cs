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

    static readonly Paint Sea = new(0x2FA9C9, 0.35f);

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
        hull.In(Plank).Slab(0.012f, (0.62f, 0.84f, -1.66f), (0.62f, 0.84f, 0.72f), (0.06f, 0.84f, 1.62f), (0.62f, 0.885f, -1.66f), (0.62f, 0.885f, 0.72f),
            (0.06f, 0.885f, 1.62f));
        hull.Gun(new(-0.3f, 0.67f, 1.2f), calibre: 0.055f, length: 0.72f, sleeve: 0.5f);
        hull.Gun(new(0.3f, 0.67f, 1.2f), calibre: 0.055f, length: 0.72f, sleeve: 0.5f, name: "gun 2");
        DrawTurret(hull.Piece("lift", at: new(0, 0.885f, 0.2f), turn: new(0, 180, 0)));
        DrawHouses(hull);
        foreach (var (name, z) in new[] { ("funnel 1", -1.28f), ("funnel 2", -1.52f) })
            DrawFunnel(hull, name, z);
        foreach (var (side, right) in new[] { ("left", -1), ("right", 1) })
        {
            hull.Piece($"{side} waves", at: new(right * 0.89f, 0.56f, -0.1f), turn: new(0, 0, right * 12)).Waves(count: 8, side: -right);
            hull.Piece($"{side} bow wave", at: new(right * 0.7f, 0.6f, 1.7f), turn: new(-86, 0, 0)).At(default, turn: new(0, 90, 0)).Waves(count: 1, side: 1);
        }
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
        var house = hull.Piece("deck house", at: new(0, 0.892f, -0.76f), baking: Sunk);
        house.In(Team).Box(0, -0.15f, 0, 0.8f, 0.3f, 0.64f, 0.03f);
        house.OnBothSides(side =>
        {
            for (var i = -1; i <= 1; i++)
                side.In(Brass).Disc(new(0.395f, -0.14f, i * 0.19f), Vector3.UnitX, 0.055f, 0.02f, 10);
        });
        var cabin = house.Piece("cabin", at: new(0, -0.012f, 0.02f));
        cabin.In(Cream).Box(0, -0.13f, 0, 0.62f, 0.26f, 0.48f, 0.03f);
        cabin.OnBothSides(side => side.In(Dark).Box(0.312f, -0.1f, 0, 0.01f, 0.08f, 0.32f, 0.004f));
        var bridge = cabin.Piece("bridge", at: new(0, -0.012f, 0.03f));
        bridge.In(Team).Box(0, -0.12f, 0, 0.52f, 0.24f, 0.36f, 0.025f);
        bridge.In(Glass).Box(0, -0.09f, 0.175f, 0.45f, 0.1f, 0.02f, 0.005f);
        bridge.OnBothSides(side => side.In(Glass).Box(0.255f, -0.09f, 0.02f, 0.02f, 0.1f, 0.26f, 0.005f));
        var mast = bridge.Piece("mast", at: new(0, -0.012f, -0.08f));
        mast.In(Steel).Rod(new(0, -0.6f, 0), new(0, 0, 0), 0.024f);
        mast.In(Steel).Rod(new(-0.22f, -0.1f, 0), new(0.22f, -0.1f, 0), 0.013f);
        mast.In(Brass).Ball(new(0, 0, 0), 0.035f, 8);
        foreach (var (x, y, paint) in new[] { (-0.15f, 0, Yellow), (-0.15f, 1, Sea), (0.15f, 0, Pink), (0.15f, 1, Cream) }) // "Good day" in flags
            mast.In(paint with { Sway = 0.06f }).Box(x, -0.18f - y * 0.13f, 0, 0.12f, 0.11f, 0.012f, 0.004f);
    }

    static void DrawFunnel(Pen hull, string name, float z)
    {
        const float R = 0.125f, Height = 0.58f;
        hull.In(Brass).At(0, 0.88f, z).Lathe(18, (R * 1.35f, 0), (R * 1.3f, 0.014f), (0, 0.014f));
        var funnel = hull.Piece(name, at: new(0, 0.9f, z), baking: Sunk);
        var foot = funnel.At(0, -Height, 0);
        foot.In(Team).Lathe(16, (R * 1.08f, 0), (R, Height));
        foot.In(Cream).Lathe(16, (R * 1.05f, Height * 0.5f), (R * 1.05f, Height * 0.74f));
        foot.In(Dark).Lathe(16, (R * 1.12f, Height * 0.86f), (R * 1.12f, Height), (R * 0.8f, Height));
        foot.In(Black).Disc(new(0, Height - 0.012f, 0), Vector3.UnitY, R * 0.85f, 0.01f);
        funnel.Mark($"{name} top");
    }
}
