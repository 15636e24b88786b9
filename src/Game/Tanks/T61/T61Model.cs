/*
 * Draws the Rowing Boat from simple solids: DrawOn makes the hull, then the buoy, mast and oars on
 * it, and last the cabin with its guns, missiles and roof. What is to move by itself becomes a
 * piece, and is drawn from that piece's own origin, so it moves as one. The template, its clips
 * and the oars find pieces and marks by name, so a name changed here must change there too.
 */
using Game.Tanks.Kit;
using static Game.Presentation.Paints;

namespace Game.Tanks.T61;

/// <summary>A rowing boat on tracks: its oars lie on the gunwale, and swing out. Missiles wait under the roof of the cabin.</summary>
public sealed class T61Model : TankModel
{
    /// <summary>Half the width between the oarlocks, and their height.</summary>
    const float Beam = 0.62f, Gunwale = 0.83f;

    /// <summary>Of what only comes out later: what hides it at first is to leave no dirt on it.</summary>
    static readonly Baking Hidden = Baking.Toy with { Reach = 0.05f, ZenithHeight = 0.3f, Darkens = false };

    public override Hull Hull { get; } = new()
    {
        Length = 2.65f,
        Width = 1.62f,
        Deck = 0.74f,
        Belt = 0.46f,
        Glacis = 0.2f,
        Tail = 0,
        Nose = 0.32f,
        Bow = 0.62f,
        WheelRadius = 0.15f,
        WheelRise = 0.06f,
        Mood = -6,
        EyeRadius = 0.085f,
        HasBareTracks = true,
    };

    protected override void DrawOn(Pen hull)
    {
        // A slab takes its lower corners first, then the upper ones. Here the side goes from 0.5
        // at the bottom to 0.65 at the top, so the planking flares outwards.
        hull.In(TeamHull).Slab(0.02f, (0.5f, 0.44f, -1.26f), (0.5f, 0.44f, 0.5f), (0.08f, 0.44f, 1.16f), (0.65f, 0.72f, -1.29f), (0.65f, 0.72f, 0.61f), (0.1f, 0.72f, 1.34f));
        hull.In(Cream).Slab(0.02f, (0.66f, 0.71f, -1.3f), (0.66f, 0.71f, 0.62f), (0.11f, 0.71f, 1.36f),
            (0.68f, 0.79f, -1.32f), (0.68f, 0.79f, 0.62f), (0.12f, 0.82f, 1.42f));
        hull.In(Plank).Slab(0.01f, (0.58f, 0.74f, -1.22f), (0.58f, 0.74f, 0.58f), (0.08f, 0.74f, 1.22f),
            (0.58f, 0.81f, -1.22f), (0.58f, 0.81f, 0.58f), (0.08f, 0.83f, 1.22f));
        hull.In(Team).Slab(0.012f, (0.55f, 0.79f, 0.46f), (0.54f, 0.79f, 0.6f), (0.09f, 0.79f, 1.2f), (0.54f, 0.85f, 0.48f), (0.52f, 0.85f, 0.6f), (0.08f, 0.85f, 1.17f));
        DrawBuoy(hull.At(0, 0.88f, -0.92f));
        // The mast starts 0.2 up and is 0.6 long, so its rod ends at 0.8, just below the gunwale
        // at 0.83, until the clip lifts it.
        DrawMast(hull.Piece("mast", at: new(-0.5f, 0.2f, -0.6f), baking: Hidden));
        DrawOar(hull, "right", 1);
        DrawOar(hull, "left", -1);

        var cabin = Turret(hull, z: 0.05f, ring: 0.4f, height: 0.8f);
        cabin.In(Team).Slab(0.04f, (0.42f, 0.02f, 0.34f), (0.42f, 0.02f, -0.44f), (0.36f, 0.32f, 0.2f), (0.36f, 0.34f, -0.4f));
        cabin.In(Glass).Box(0, 0.22f, 0.27f, 0.56f, 0.1f, 0.06f, 0.012f);
        DrawMissiles(cabin.Piece("launcher", at: new(0, 0.2f, -0.1f), baking: Hidden));
        // A part of its own beside the launcher, not above it in the tree: the clip begins to lift
        // the roof at 0.33 seconds and slides it back, and the launcher comes up from 0.5 on.
        var roof = cabin.Piece("roof", at: new(0, 0.37f, -0.1f));
        roof.In(Team).Box(0, 0, 0, 0.94f, 0.06f, 0.86f, 0.02f);
        roof.In(Cream).Box(0, 0.03f, 0, 0.12f, 0.03f, 0.8f, 0.008f);
        // The left gun has the plain name, because the template puts that one first, and the first
        // one fires first.
        cabin.Gun(new(-0.24f, 0.12f, 0.3f), calibre: 0.055f, length: 0.62f);
        cabin.Gun(new(0.24f, 0.12f, 0.3f), calibre: 0.055f, length: 0.62f, name: "gun 2");
    }

    static void DrawBuoy(Pen pen)
    {
        pen.In(White).Hoop(default, Vector3.UnitY, 0.24f, 0.085f);
        // Four bands, at 45, 135, 225 and 315 degrees around the ring.
        for (var i = 0; i < 4; i++)
            pen.In(Ember with { Glow = 0 }).At(default, turn: new(0, 45 + i * 90, 0)).Box(0, 0, 0.24f, 0.13f, 0.155f, 0.2f, 0.03f);
    }

    /// <summary>It waits in the hull.</summary>
    static void DrawMast(Pen mast)
    {
        mast.In(Wood).Rod(default, new(0, 0.6f, 0), 0.022f);
        mast.In(Brass).Ball(new(0, 0.6f, 0), 0.038f, segments: 8);
        mast.In(Team).Slab(0.004f, (0.008f, 0.56f, -0.02f), (0.008f, 0.24f, -0.02f), (0.008f, 0.4f, -0.58f));
    }

    /// <summary>It points back along the gunwale. The part that swings hangs below the one that unfolds it.</summary>
    static void DrawOar(Pen hull, string name, int side)
    {
        // Two parts, one in the other, because two clips turn them: the change to a boat swings
        // the oarlock out, and a stroke turns only the oar below it. So a stroke starts from
        // wherever the oarlock stands.
        var oarlock = hull.Piece($"{name} oarlock", at: new(side * Beam, Gunwale, -0.08f));
        oarlock.In(Steel).At(0, -0.06f, 0).Lathe(10, (0.06f, 0), (0.06f, 0.08f), (0, 0.08f));
        var oar = oarlock.Piece($"{name} oar");
        // The oar turns about its origin, with 0.32 of the shaft ahead of it and 0.8 behind, so
        // the grip goes the opposite way to the blade.
        oar.In(Wood).Rod(new(0, 0.02f, 0.32f), new(0, 0.02f, -0.8f), 0.03f);
        oar.In(Cream).Box(0, 0.02f, -0.98f, 0.19f, 0.035f, 0.42f, 0.012f);
        oar.In(Team).Box(0, 0.02f, -1.1f, 0.2f, 0.045f, 0.09f, 0.012f);
    }

    static void DrawMissiles(Pen launcher)
    {
        launcher.In(Dark).Box(0, -0.06f, -0.02f, 0.56f, 0.05f, 0.6f, 0.01f);
        launcher.OnBothSides(side => side.LaunchTube(Cream, new(0.15f, 0.02f, -0.34f), new(0, 0.12f, 1), radius: 0.115f, length: 0.62f, Yellow));
        // The marks lean up by 7 degrees to agree with the tubes, which rise 0.12 for each 1
        // ahead, or about 6.8 degrees. A missile leaves along its mark, not along the drawn tube.
        launcher.Mark("missile muzzle", at: new(-0.15f, 0.1f, 0.34f), turn: new(-7, 0, 0));
        launcher.Mark("missile 2 muzzle", at: new(0.15f, 0.1f, 0.34f), turn: new(-7, 0, 0));
    }
}
