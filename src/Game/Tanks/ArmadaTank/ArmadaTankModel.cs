/*
 * Draws the Galleon from the hull upwards: planks, stern, sail, paddle wheels, guillotine, side
 * ports and the deck turret. Whatever moves or is looked up later is a named piece or mark, and
 * ArmadaTankClips, ArmadaTankTemplate and ArmadaRotateAxis rely on those names and on where each
 * piece has its origin. Most heights are counted from Hull.Deck, but some are plain numbers and do
 * not follow it.
 */
using Game.Tanks.Kit;
using static Game.Presentation.Paints;

namespace Game.Tanks.ArmadaTank;

/// <summary>
/// A paddle steamer with a sail. At its bow stands a guillotine, with the parts "lintel" and "blade"; its wheels are "left wheel" and "right wheel". Three guns
/// wait behind "lid 1" to "lid 3" in its left side, each on a carriage "port 1" to "port 3", and "brass turret" is the lowest of the guns on its deck.
/// </summary>
public sealed class ArmadaTankModel : TankModel
{
    static readonly Paint Blade = new(0xD5DBE2, 0.9f);

    public override Hull Hull { get; } = new()
    {
        Length = 3.05f,
        Width = 1.6f,
        Deck = 0.8f,
        Belt = 0.5f,
        Glacis = 0.1f,
        Tail = 0,
        Bow = 0.75f,
        Nose = 0.26f,
        Wheels = 6,
        WheelRadius = 0.16f,
        WheelRise = 0.07f,
        Mood = 16,
        EyePlace = new(0.3f, 0.86f, 1.06f),
        Trim = Brass,
    };

    protected override void DrawOn(Pen hull)
    {
        // These heights are absolute and enclose the deck at 0.8, from 0.78 to 0.825; whoever
        // changes Deck must move them by hand.
        hull.In(Plank).Slab(0.012f, (0.6f, 0.78f, -1.44f), (0.6f, 0.78f, 0.62f), (0.06f, 0.78f, 1.38f), (0.6f, 0.825f, -1.44f), (0.6f, 0.825f, 0.62f),
            (0.06f, 0.825f, 1.38f));
        DrawStern(hull);
        DrawSail(hull);
        DrawWheel(hull, "left", -1);
        DrawWheel(hull, "right", 1);
        DrawGuillotine(hull.Piece("guillotine", at: new(0, Hull.Deck, 0.74f)));
        // Ports count from 1, from front to back, at z 0.58, 0.36 and 0.14; the template fetches
        // their barrels under the same numbers.
        for (var i = 0; i < 3; i++)
            hull.SidePort(i + 1, at: new(-0.69f, 0.66f, 0.58f - i * 0.22f), size: new(0.19f, 0.18f), calibre: 0.045f, length: 0.32f, MuzzleTip.Ring);

        hull.In(Brass).Disc(new(0, Hull.Deck, 0.02f), Vector3.UnitY, 0.5f, 0.1f, 20);
        var turret = Turret(hull, z: 0.02f, ring: 0.44f, height: Hull.Deck + 0.1f);
        // The tank's own gun gets a piece of its own within the turret, because the template puts
        // a BaseTurret on this piece and an ArmadaTurret on the whole.
        var own = turret.Piece("brass turret");
        own.In(Team).Cast(0.42f, 0.3f);
        own.In(Brass).Hoop(new(0, 0.1f, 0), Vector3.UnitY, 0.42f, 0.025f);
        own.Gun(new(0, 0.17f, 0.3f), calibre: 0.07f, length: 0.52f, MuzzleTip.Bell, sleeve: 0.25f, metal: Brass);
    }

    void DrawStern(Pen hull)
    {
        var deck = Hull.Deck;
        hull.In(Team).Slab(0.03f, (0.64f, deck, -1.52f), (0.64f, deck, -1.1f), (0.6f, deck + 0.22f, -1.58f), (0.6f, deck + 0.2f, -1.1f));
        // The boards begin below the top of the coloured block and end about 2 cm above it, so the
        // two surfaces never share a plane.
        hull.In(Plank).Slab(0.02f, (0.57f, deck + 0.19f, -1.52f), (0.57f, deck + 0.18f, -1.13f), (0.57f, deck + 0.235f, -1.52f), (0.57f, deck + 0.222f, -1.13f));
        hull.In(Brass).Slab(0.02f, (0.66f, deck + 0.22f, -1.66f), (0.66f, deck + 0.22f, -1.54f), (0.66f, deck + 0.36f, -1.68f), (0.66f, deck + 0.36f, -1.6f));
        hull.OnBothSides(side => side.In(Lamp).Dome(new(0.5f, deck + 0.24f, -1.46f), 0.08f, squash: 1.6f, segments: 8));
    }

    /// <summary>It leans back, so that one sees it from above.</summary>
    void DrawSail(Pen hull)
    {
        hull.In(Wood).Rod(new(0, Hull.Deck, -0.86f), new(0, Hull.Deck + 1.12f, -0.86f), 0.05f);
        hull.In(Brass).Ball(new(0, Hull.Deck + 1.14f, -0.86f), 0.07f, segments: 10);
        var sail = hull.Piece("sail", at: new(0, Hull.Deck + 0.42f, -0.7f), turn: new(-36, 0, 0));
        sail.In(Wood).Rod(new(-0.7f, 0.7f, 0), new(0.7f, 0.7f, 0), 0.035f);
        for (var i = 0; i < 5; i++)
        {
            // Five strips, 0.26 wide and 0.26 apart, touch edge to edge from -0.65 to 0.65, a
            // little short of the yard's ends at 0.7.
            var x = (i - 2) * 0.26f;
            // Each corner is a height and a depth, not x and y: the cloth bulges furthest, 0.2, at
            // height 0.4.
            sail.In((i % 2 == 0 ? White : Team) with { Sway = 0.04f }).Convex(0.01f, from side in new[] { -0.13f, 0.13f }
                                                                                     from corner in new Vector2[] { new(0.68f, 0), new(0.4f, 0.2f), new(0, 0.12f), new(0.03f, 0.06f) }
                                                                                     select new Vector3(x + side, corner.X, corner.Y));
        }
    }

    static void DrawWheel(Pen hull, string name, int right)
    {
        // The origin is the axle, just outside the hull's half width of 0.8, so that
        // ArmadaRotateAxis can spin the wheel by its local rotation alone.
        var wheel = hull.Piece($"{name} wheel", at: new(right * 0.845f, 0.49f, -0.42f));
        for (var i = 0; i < 8; i++)
            wheel.At(default, turn: new(i * 45, 0, 0)).In(Plank).Box(0, 0.34f, 0, 0.11f, 0.2f, 0.05f, 0.01f);
        wheel.In(Brass).Hoop(new(0.05f, 0, 0), Vector3.UnitX, 0.34f, 0.028f);
        wheel.In(Brass).Hoop(new(-0.05f, 0, 0), Vector3.UnitX, 0.34f, 0.028f);
        wheel.In(Brass).Rod(new(-0.07f, 0, 0), new(0.07f, 0, 0), 0.09f);
        // Four beams are enough for eight spokes, since each runs right through the hub.
        for (var i = 0; i < 4; i++)
            wheel.At(default, turn: new(i * 45, 0, 0)).In(Wood).Box(0, 0, 0, 0.05f, 0.62f, 0.05f, 0.008f);
    }

    static void DrawGuillotine(Pen frame)
    {
        frame.OnBothSides(side =>
        {
            side.In(Wood).Box(0.27f, 0.38f, 0, 0.09f, 0.76f, 0.12f, 0.015f);
            side.In(Brass).Box(0.27f, 0.06f, 0, 0.13f, 0.12f, 0.17f, 0.015f);
        });
        // Its origin is the top of the left post, the hinge for the clips; the beam is drawn 0.27
        // to the side so that it lies centred over both posts when shut.
        var lintel = frame.Piece("lintel", at: new(-0.27f, 0.76f, 0)); // it opens like a barrier
        lintel.In(Wood).Box(0.27f, 0.04f, 0, 0.7f, 0.09f, 0.15f, 0.015f);
        var blade = frame.Piece("blade", at: new(0, 0.5f, 0));
        blade.In(Blade).Convex(0.008f, from thick in new[] { -0.02f, 0.02f }
                                       from corner in new Vector2[] { new(-0.22f, 0.18f), new(0.22f, 0.18f), new(-0.22f, -0.2f), new(0.22f, -0.04f) }
                                       select new Vector3(corner.X, corner.Y, thick));
        blade.In(Wood).Box(0, 0.17f, 0, 0.44f, 0.08f, 0.08f, 0.012f);
        // The mark belongs to the frame and not to the blade: it tilts with the guillotine, but
        // stays in place when the blade flies off.
        frame.Mark("blade muzzle", at: new(0, 0.8f, 0));
    }
}
