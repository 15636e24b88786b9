using Game.Tanks.Kit;
using static Game.Presentation.Paints;

namespace Game.Tanks.TigerTank;

/// <summary>
/// A circus tiger with a cannon in its mouth. On its shoulders lie the hoops "near hoop" and "far hoop", each on a mount that can leave the tank. Its back
/// opens: below "left flap" and "right flap" wait "left launcher" and "right launcher", which look behind it.
/// </summary>
public sealed class TigerTankModel : TankModel
{
    /// <summary>Of a hoop as it lies on the tank, in metres.</summary>
    public const float HoopRadius = 0.38f;

    /// <summary>The fires that the hoops catch.</summary>
    public static readonly Color Violet = Color.Hex(0xB05CFF), Orange = Color.Hex(0xFF8A1E);

    static readonly Vector2[] Skull = [new(0, 0.46f), new(0.14f, 0.46f), new(0.28f, 0.43f), new(0.39f, 0.34f), new(0.45f, 0.2f)];

    public override Hull Hull { get; } = new()
    {
        Length = 2.75f,
        Width = 1.72f,
        Deck = 0.74f,
        Belt = 0.54f,
        Wheels = 6,
        WheelRadius = 0.18f,
        Mood = null,
        Trim = Brass,
    };

    protected override void DrawOn(Pen hull)
    {
        hull.OnBothSides(side =>
        {
            for (var i = 0; i < 6; i++)
            {
                Stripe(side, new(0.87f, Hull.Belt + 0.025f, 0.95f - i * 0.36f), length: 0.27f, width: 0.13f);
                Stripe(side, new(0.71f, Hull.Deck, 0.84f - i * 0.36f), length: i % 2 == 0 ? 0.46f : 0.34f, width: 0.14f);
            }
            side.In(Steel).Rod(new(0.5f, Hull.Belt + 0.06f, 1.2f), new(0.5f, Hull.Belt + 0.12f, 1.36f), 0.09f, segments: 14);
            side.In(Lamp).Disc(new(0.5f, Hull.Belt + 0.12f, 1.36f), new(0, 0.35f, 1), 0.075f, 0.02f);
        });
        var turret = Turret(hull, z: 0, ring: 0.54f);
        DrawBack(turret);
        DrawHead(turret);
        turret.Gun(new(0, 0.18f, 0.62f), calibre: 0.1f, length: 0.6f, MuzzleTip.Double, sleeve: 0.3f); // short, so that its shells begin inside a hoop
        DrawHoop(turret, "near", -1, Violet);
        DrawHoop(turret, "far", 1, Orange);
    }

    static void DrawHead(Pen turret)
    {
        var head = turret.At(new(0, 0, 0.2f), scale: 1.25f);
        head.In(Team).Cast(0.46f, 0.46f);
        head.In(Cream).Ball(new(0, 0.08f, 0.36f), 0.17f);
        head.In(Pink).Dome(new(0, 0.26f, 0.45f), 0.06f, latitude: -60, squash: 0.8f, segments: 10);
        Marking(head, x: 0, from: 0.2f, to: -0.2f, 0.045f);
        head.OnBothSides(static side =>
        {
            side.In(Cream).Ball(new(0.13f, 0.17f, 0.4f), 0.13f);
            side.In(Yellow).Ball(new(0.2f, 0.34f, 0.27f), 0.095f);
            side.In(Black).Ball(new(0.2f, 0.385f, 0.325f), 0.048f, segments: 8);
            side.In(Team).At(new(0.2f, 0.41f, 0.25f), turn: new(-20, 0, 20)).Box(0, 0, 0, 0.22f, 0.06f, 0.15f, 0.02f);
            Marking(side, x: 0.12f, from: 0.1f, to: -0.22f, 0.035f);
            Marking(side, x: 0.25f, from: -0.02f, to: -0.24f, 0.03f);
        });
        foreach (var (name, right) in new[] { ("left ear", -1), ("right ear", 1) })
        {
            var ear = turret.Piece(name, at: new(right * 0.4f, 0.44f, 0.14f), turn: new(-24, 0, right * -26));
            ear.In(Team).Disc(new(0, 0.11f, -0.03f), Vector3.UnitZ, 0.17f, 0.07f, 16);
            ear.In(Pink).Disc(new(0, 0.11f, 0.04f), Vector3.UnitZ, 0.105f, 0.015f, 12);
        }
    }

    /// <summary>A black stroke over the skull, from front to back.</summary>
    static void Marking(Pen head, float x, float from, float to, float width)
    {
        var way = new Vector3[5];
        for (var i = 0; i < way.Length; i++)
        {
            var z = float.Lerp(from, to, i / 4f);
            way[i] = new(x, HeightOfSkull(MathF.Sqrt(x * x + z * z)) + 0.005f, z);
        }
        head.In(Black).Taper(width, 0.01f, 6, way);
    }

    static float HeightOfSkull(float distance)
    {
        for (var i = 1; i < Skull.Length; i++)
            if (distance <= Skull[i].X)
                return float.Lerp(Skull[i - 1].Y, Skull[i].Y, (distance - Skull[i - 1].X) / (Skull[i].X - Skull[i - 1].X));
        return Skull[^1].Y;
    }

    /// <summary>A tray under two flaps. What stands in it must fire level, and as low as a gun: small enemies are no higher than that.</summary>
    static void DrawBack(Pen turret)
    {
        turret.In(Dark).Box(0, 0.03f, -0.24f, 1, 0.05f, 0.84f, 0.01f);
        turret.OnBothSides(static side => side.In(Team).Box(0.52f, 0.18f, -0.24f, 0.08f, 0.33f, 0.86f, 0.02f));
        turret.In(Team with { Sway = 0.12f }).Tube(0.05f, new(0, 0.12f, -0.6f), new(0, 0.2f, -0.86f), new(0.03f, 0.42f, -0.98f));
        turret.In(Black with { Sway = 0.15f }).Tube(0.054f, new(0.03f, 0.42f, -0.98f), new(0.07f, 0.56f, -0.94f));
        foreach (var (name, right) in new[] { ("left", -1), ("right", 1) })
        {
            var flap = turret.Piece($"{name} flap", at: new(right * 0.01f, 0.36f, -0.27f));
            flap.In(Team).Box(right * 0.275f, 0, 0, 0.54f, 0.045f, 0.82f, 0.015f);
            var outside = right > 0 ? flap : flap.Mirrored();
            for (var i = 0; i < 5; i++)
                Stripe(outside, new(0.54f, 0.022f, 0.34f - i * 0.16f), length: i % 2 == 0 ? 0.46f : 0.36f, width: 0.09f);
            turret.Piece($"{name} launcher", at: new(right * 0.25f, 0.17f, 0), turn: new(0, 180, 0))
                .Gun(default, calibre: 0.095f, length: 0.6f, MuzzleTip.Bell, sleeve: 0.4f, name: $"gun {name}", metal: Brass);
        }
    }

    /// <summary>A black wedge on something flat, which points inwards.</summary>
    static void Stripe(Pen side, Vector3 root, float length, float width)
    {
        Vector2[] corners = [new(0, 0), new(0, -width), new(-length, -width * 0.8f)];
        side.In(Black).Convex(0, new[] { -0.01f, 0.006f }.SelectMany(height => corners.Select(corner => root + new Vector3(corner.X, height, corner.Y))));
    }

    static void DrawHoop(Pen turret, string name, int right, Color fire)
    {
        turret.In(Steel).Rod(new(right * 0.42f, 0.28f, -0.2f), new(right * 0.47f, 0.4f, -0.2f), 0.05f);
        var mount = turret.Piece($"{name} mount", at: new(right * 0.81f, 0.54f, -0.2f), turn: new(0, 0, right * 20));
        var hoop = mount.Piece($"{name} place").Piece($"{name} hoop");
        hoop.In(new Paint(fire, 0.3f, Glow: 0.7f)).Hoop(default, Vector3.UnitY, HoopRadius, 0.035f, 32);
        for (var i = 0; i < 8; i++)
            hoop.At(default, turn: new(0, i * 45, 0)).In(Cream).Box(0, 0, HoopRadius, 0.11f, 0.062f, 0.076f, 0.01f);
    }
}
